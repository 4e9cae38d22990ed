/*
 * Offers the feedback form's configuration in the current language, and the mutation that submits
 * the answers.
 */
import {
  contentfulControllerFindAllFeedbackConfigOptions,
  feedbackControllerSubmitFeedbackMutation,
} from '@tarvo/api/queries';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { useLanguage } from '../../language/useLanguage';

/**
 * With `enabled` false the query does not run at mount, so the caller has to start it.
 */
export function useMetaFeedbackConfigLazyQuery() {
  const lang = useLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindAllFeedbackConfigOptions({ query: { lang } }),
    enabled: false,
  });
}

export function useMetaFeedbackSubmitFeedbackMutation() {
  return usePayloadMutation(feedbackControllerSubmitFeedbackMutation());
}
