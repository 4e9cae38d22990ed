import { FEEDBACK_ITEM_IDS } from '@tarvo/core/domains/content/ids/feedbackItems';
import {
  useMetaFeedbackConfigLazyQuery,
  useMetaFeedbackSubmitFeedbackMutation,
} from '@tarvo/core/domains/content/queries/feedback';
import { FEEDBACK_CATEGORIES } from '@tarvo/core/domains/feedback/categories';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { FeedbackType } from '@tarvo/ui/hooks/useInboxMessageLinksHandler';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:InboxMessageScreen:InboxMessageScreenView');

const FEEDBACK_TOPICS = [
  {
    type: FeedbackType.Luggo,
    title: 'feedback_luggo_title',
    message: 'feedback_luggo_body',
    category: FEEDBACK_CATEGORIES.LUGGO,
  },
] as const;

/** The rating sheet behind a feedback link. `onAnswered` runs when it goes away after a submission. */
export function useMessageFeedback(onAnswered: () => void) {
  const { t } = useSprintfTranslation();
  const [config, { refetch: fetchConfig, isFetching }] = useMetaFeedbackConfigLazyQuery();
  const isPreparing = useIsWorthWaiting(isFetching);
  const [, submission] = useMetaFeedbackSubmitFeedbackMutation();
  const [topic, setTopic] = useState<(typeof FEEDBACK_TOPICS)[number]>();

  function onFeedbackLinkPress(feedbackType?: string) {
    const known = FEEDBACK_TOPICS.find(({ type }) => type === feedbackType);
    if (known) setTopic(known);
    else debug('Unknown feedback type:', feedbackType);
  }

  async function onSubmit(scaleRating: number, message?: string) {
    if (!topic) return;
    // It only words the thanks.
    await unlessStalled(fetchConfig());
    submission.mutate({ body: { category: topic.category, scaleRating, message } });
  }

  function onDismiss() {
    setTopic(undefined);
    if (submission.isSuccess) onAnswered();
  }

  return {
    onFeedbackLinkPress,
    feedbackSheet: {
      visible: Boolean(topic),
      title: topic && t(topic.title),
      message: topic && t(topic.message),
      isSubmitting: isPreparing || submission.isPending,
      isSubmitted: submission.isSuccess,
      instantFeedback: config?.feedbackList?.find(
        ({ identifier }) => identifier === FEEDBACK_ITEM_IDS.SPECIAL,
      ),
      onSubmit,
      onClose: () => setTopic(undefined),
      onDismiss,
    },
  };
}
