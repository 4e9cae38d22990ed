/*
 * Loads the feedback texts and sends a rating, in that order. The config query is lazy, so
 * `instantFeedback` stays undefined until a submission or another reader has loaded it.
 */
import type { FeedbackControllerSubmitFeedbackData } from '@tarvo/api/records';
import { unlessStalled, useIsWorthWaiting } from '../../startup/unlessStalled';
import {
  useMetaFeedbackConfigLazyQuery,
  useMetaFeedbackSubmitFeedbackMutation,
} from '../content/queries/feedback';

/** Sends a rating. `itemId` names the texts of the thank-you that follows. */
export function useFeedbackSubmission(itemId: string) {
  const [config, metaFeedbackConfigLazyQuery] = useMetaFeedbackConfigLazyQuery();
  const [, feedbackSubmitFeedbackMutation] = useMetaFeedbackSubmitFeedbackMutation();
  // Submitting has two phases, the wait for the texts and the mutation. `isSubmittingFeedback`
  // covers both.
  const isConfigAwaited = useIsWorthWaiting(metaFeedbackConfigLazyQuery.isFetching);

  return {
    metaFeedbackConfigLazyQuery,
    feedbackSubmitFeedbackMutation,
    instantFeedback: config?.feedbackList?.find(({ identifier }) => identifier === itemId),
    isSubmittingFeedback: isConfigAwaited || feedbackSubmitFeedbackMutation.isPending,
    async submitFeedback(body: FeedbackControllerSubmitFeedbackData['body']) {
      // First, so that the thank-you finds its texts.
      await unlessStalled(metaFeedbackConfigLazyQuery.refetch());
      // Not awaited: the promise of `submitFeedback` does not tell whether the rating arrived. The
      // mutation object does.
      feedbackSubmitFeedbackMutation.mutate({ body });
    },
  };
}
