import { flightLiveActivityBridge } from '../../device/flightLiveActivityBridge';
import { isIOS } from '../../device/platform';

/** Never rejects: a flight is tracked without a live activity rather than not at all. */
const getPushToStartToken = async () =>
  isIOS() ? flightLiveActivityBridge.getPushToStartToken().catch(() => null) : null;

export const useFlightLiveActivity = () => ({ getPushToStartToken });
