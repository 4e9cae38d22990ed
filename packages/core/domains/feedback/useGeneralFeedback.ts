/*
 * Decides when to ask for a rating of the app, and passes on the means to send it. The prompt
 * needs more screen changes than the configured trigger and a last request over two months old.
 * With a trigger of 10, the eleventh change is the first that counts. Without a configuration the
 * trigger is infinite, so nothing is asked.
 */
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';
import { CONFIG_IDS } from '../content/ids/configs';
import { FEEDBACK_ITEM_IDS } from '../content/ids/feedbackItems';
import { useMetaContentfulConfigQuery } from '../content/queries/configs';
import {
  isLastGeneralFeedbackRequestDateOutdate,
  lastGeneralFeedbackRequestDateAtom,
} from './lastRequestDate';
import { resetScreensShownCount, screensShownCountAtom } from './screensShownCount';
import { useFeedbackSubmission } from './useFeedbackSubmission';

const debug = debugLogger('tarvo:core:hooks:useFeedback');

/**
 * To be called when the sheet opens. It closes both conditions at once: the date starts a new two
 * months, and the count starts again from 0.
 */
function updateLastGeneralFeedbackRequestDate() {
  debug('Asking for general feedback');
  globalStore.set(lastGeneralFeedbackRequestDateAtom, Date.now());
  resetScreensShownCount();
}

/** When to ask for a rating of the app, and how to send it. */
export function useGeneralFeedback() {
  const count = useAtomValue(screensShownCountAtom);
  const [config] = useMetaContentfulConfigQuery(CONFIG_IDS.GENERAL_FEEDBACK);
  // Only the texts are taken out, to be returned under another name. The rest goes to the caller
  // unchanged.
  const { instantFeedback, ...submission } = useFeedbackSubmission(FEEDBACK_ITEM_IDS.GENERAL);
  const trigger = config?.json?.screenViewCountTrigger ?? Number.POSITIVE_INFINITY;

  // A new function tells its caller to ask again.
  const shouldTriggerGeneralFeedbackPopup = useCallback(
    () => count > trigger && isLastGeneralFeedbackRequestDateOutdate(),
    [count, trigger],
  );

  return {
    shouldTriggerGeneralFeedbackPopup,
    updateLastGeneralFeedbackRequestDate,
    generalInstantFeedback: instantFeedback,
    ...submission,
  };
}
