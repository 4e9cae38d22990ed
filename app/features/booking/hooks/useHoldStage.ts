import { type HoldEvent, stageAfter } from '@tarvo/core/domains/booking/holdStage';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';

/** Follows a hold through its stages, and asks for the space again when it is to be renewed. */
export function useHoldStage(renew: () => Promise<HoldEvent>) {
  const { t } = useSprintfTranslation();
  const [stage, report] = useReducer(stageAfter, 'counting');
  const isSending = useRef(false);
  const [offerToAskAgain] = useGenericErrorAlert({
    message: t('generic_error_occurred_try_again'),
    buttons: [
      { text: t('generic_ok'), style: 'cancel' },
      { text: t('generic_try_again'), onPress: () => report('resumed') },
    ],
  });

  const startRenewal = useEffectEvent(async () => {
    const event = await renew().catch((failure) => (refusalOf(failure) ? 'refused' : 'unanswered'));
    report(event);
    if (event === 'unanswered') offerToAskAgain();
  });

  useEffect(() => {
    if (stage === 'renewing') void startRenewal();
  }, [stage]);

  /** The work tells whether the details are stored. A second press can come before the button is drawn as busy. */
  async function send(work: () => Promise<unknown>) {
    if (isSending.current) return;
    isSending.current = true;
    report('sent');
    const isStored = await work().finally(() => {
      isSending.current = false;
    });
    report(isStored ? 'stored' : 'answered');
  }

  return [stage, report, send] as const;
}
