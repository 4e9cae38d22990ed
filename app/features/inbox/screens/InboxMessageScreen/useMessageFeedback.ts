/*
 * Keeps the state of the rating sheet that a feedback link opens. The chosen topic is the only
 * state held here: it makes the sheet visible, supplies its texts and decides the category that is
 * submitted. Whether an answer was given is read from the mutation.
 */
import { FEEDBACK_ITEM_IDS } from '@tarvo/core/domains/content/ids/feedbackItems';
import { FEEDBACK_CATEGORIES } from '@tarvo/core/domains/feedback/categories';
import { useFeedbackSubmission } from '@tarvo/core/domains/feedback/useFeedbackSubmission';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { FeedbackType } from '@tarvo/ui/hooks/useInboxMessageLinksHandler';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:InboxMessageScreen:InboxMessageScreenView');

/**
 * A link opens the sheet only if its type has an entry here.
 */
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
  const feedback = useFeedbackSubmission(FEEDBACK_ITEM_IDS.SPECIAL);
  const isSubmitted = feedback.feedbackSubmitFeedbackMutation.isSuccess;
  const [topic, setTopic] = useState<(typeof FEEDBACK_TOPICS)[number]>();

  // The type comes from a link, so it may be absent or unknown; then the topic stays as it was and
  // only a debug line is written.
  function onFeedbackLinkPress(feedbackType?: string) {
    const known = FEEDBACK_TOPICS.find(({ type }) => type === feedbackType);
    if (known) setTopic(known);
    else debug('Unknown feedback type:', feedbackType);
  }

  function onSubmit(scaleRating: number, message?: string) {
    if (topic) void feedback.submitFeedback({ category: topic.category, scaleRating, message });
  }

  // A sheet dismissed without a successful submission just closes, and `onAnswered` does not run.
  function onDismiss() {
    setTopic(undefined);
    if (isSubmitted) onAnswered();
  }

  return {
    onFeedbackLinkPress,
    feedbackSheet: {
      visible: Boolean(topic),
      title: topic && t(topic.title),
      message: topic && t(topic.message),
      isSubmitting: feedback.isSubmittingFeedback,
      isSubmitted,
      instantFeedback: feedback.instantFeedback,
      onSubmit,
      // Only hides the sheet. Reporting the answer is left to `onDismiss`.
      onClose: () => setTopic(undefined),
      onDismiss,
    },
  };
}
