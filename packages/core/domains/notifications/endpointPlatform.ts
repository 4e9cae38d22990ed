import type { EndpointPlatform } from '@tarvo/api/records';
import { device } from '@tarvo/platform/device';
import { isIOS } from '../../device/platform';

const hasGooglePlayServices = () => device.hasGoogleServices().catch(() => false);

/** Which push service reaches this phone. The first two are both cloud messaging. */
export async function getEndpointPlatform(): Promise<EndpointPlatform> {
  if (isIOS()) return 'APNS';
  return (await hasGooglePlayServices()) ? 'FCM' : 'JPUSH';
}
