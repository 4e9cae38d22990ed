import {
  contentfulControllerFindAllFeedbackConfigOptions,
  feedbackControllerSubmitFeedbackMutation,
} from '@tarvo/api/queries';
import { usePayloadMutation, usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaFeedbackConfigLazyQuery() {
  const lang = useBackendLanguage();
  return usePayloadQuery({
    ...contentfulControllerFindAllFeedbackConfigOptions({ query: { lang } }),
    enabled: false,
    // A rating goes out after it: a retry would wait for the network, and then send what was given up.
    retry: false,
  });
}

export function useMetaFeedbackSubmitFeedbackMutation() {
  return usePayloadMutation(feedbackControllerSubmitFeedbackMutation());
}
