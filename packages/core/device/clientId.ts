import { getDeviceUniqueId } from './deviceInfo';

export const REQUEST_HEADER_CLIENT_ID_PREFIX = '';

/** What requests, analytics and the crash log call this phone. */
export const getRequestHeaderClientId = async () =>
  REQUEST_HEADER_CLIENT_ID_PREFIX + (await getDeviceUniqueId());
