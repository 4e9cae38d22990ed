import { type HoldEvent, stageAfter } from '@tarvo/core/domains/booking/holdStage';
import { useEffect, useEffectEvent, useReducer } from 'react';

/** Follows a hold through its stages, and asks for the space again when it is to be renewed. */
export function useHoldStage(renew: () => Promise<HoldEvent>) {
  const [stage, report] = useReducer(stageAfter, 'counting');
  const startRenewal = useEffectEvent(() => renew().then(report));

  useEffect(() => {
    if (stage === 'renewing') void startRenewal();
  }, [stage]);

  return [stage, report] as const;
}
