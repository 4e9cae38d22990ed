import { flightLiveActivityBridge } from '../../device/flightLiveActivityBridge';
import { patiently } from '../../device/patiently';
import { isIOS } from '../../device/platform';

const askForToken = patiently(flightLiveActivityBridge.getPushToStartToken);

/** Never rejects, nor waits for long: a flight is tracked without a live activity rather than not at all. */
const getPushToStartToken = async () => (isIOS() ? askForToken().catch(() => null) : null);

export const useFlightLiveActivity = () => ({ getPushToStartToken });
