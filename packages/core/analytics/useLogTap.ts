import type { ButtonName } from './buttons/buttonTable';
import type { ClickName } from './itemClickTable';
import type { EventParams } from './requests';
import { useTrackingHelper } from './useTrackingHelper';

export function useLogTap() {
  const { logButtonClick } = useTrackingHelper();
  return (buttonName: ButtonName, eventParams?: EventParams) =>
    logButtonClick({ buttonName, firebase: { eventType: 'tap', eventParams } });
}

export function useLogItemTap() {
  const { logItemClick } = useTrackingHelper();
  return (clickEventName: ClickName | undefined, eventParams: EventParams) =>
    logItemClick({ firebase: { clickEventName, eventType: 'tap', eventParams } });
}
