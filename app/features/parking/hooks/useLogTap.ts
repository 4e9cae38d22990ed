/*
 * Returns a function that logs a button press as a `tap` event, so that callers pass just the name
 * and optional parameters.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';

export function useLogTap() {
  const { logButtonClick } = useTrackingHelper();
  return (buttonName: ButtonName, eventParams?: EventParams) =>
    logButtonClick({ buttonName, firebase: { eventType: 'tap', eventParams } });
}
