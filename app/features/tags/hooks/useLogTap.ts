import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';

/** Reports taps, each with the parameters that all taps of the caller share. */
export function useLogTap(sharedParams?: EventParams) {
  const { logButtonClick } = useTrackingHelper();
  return (buttonName: ButtonName, params?: EventParams) =>
    logButtonClick({
      buttonName,
      firebase: { eventType: 'tap', eventParams: { ...sharedParams, ...params } },
    });
}
