/*
 * Two hooks whose returned functions report a button or an item with the event type fixed to
 * 'tap', both sending through useTrackingHelper.
 */
import type { ButtonName } from './buttons/buttonTable';
import type { ClickName } from './itemClickTable';
import type { EventParams } from './requests';
import { useTrackingHelper } from './useTrackingHelper';

/** Reports taps, each with the parameters that all taps of the caller share. */
export function useLogTap(sharedParams?: EventParams) {
  const { logButtonClick } = useTrackingHelper();
  // A tap's own parameter replaces a shared one of the same name.
  return (buttonName: ButtonName, params?: EventParams) =>
    logButtonClick({
      buttonName,
      firebase: { eventType: 'tap', eventParams: { ...sharedParams, ...params } },
    });
}

export function useLogItemTap() {
  const { logItemClick } = useTrackingHelper();
  // An undefined name is accepted and sends nothing.
  return (clickEventName: ClickName | undefined, eventParams: EventParams) =>
    logItemClick({ firebase: { clickEventName, eventType: 'tap', eventParams } });
}
