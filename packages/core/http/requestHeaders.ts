/*
 * Collects the headers common to backend requests: the two that have to be looked up are awaited
 * first, the rest is computed on the spot.
 */
import { settings } from '@tarvo/settings';
import { v4 as uuid } from 'uuid';
import { getRequestHeaderClientId } from '../device/clientId';
import { getDeviceAppVersion } from '../device/deviceInfo';
import { isIOS } from '../device/platform';
import { getUserAgent } from './userAgent';

export const REQUEST_HEADER_PLATFORM_PREFIX = 'tarvo@';

export const getRequestHeaderPlatform = () => REQUEST_HEADER_PLATFORM_PREFIX + (isIOS() ? 'ios' : 'android');

/**
 * Version 2.1.0 with build 345 gives `2.1.0 (345)`.
 */
export function getRequestHeaderAppVersion() {
  const [version, buildNumber] = getDeviceAppVersion();
  return `${version} (${buildNumber})`;
}

export async function getCommonRequestHeaders() {
  // Both lookups run side by side, and if either rejects there are no headers at all.
  const [clientId, userAgent] = await Promise.all([getRequestHeaderClientId(), getUserAgent()]);
  return {
    'Ocp-Apim-Subscription-Key': settings.backend.gatewayKey,
    'X-Trace-ID': uuid(),
    'Client-ID': clientId,
    'User-Agent': userAgent,
    Platform: getRequestHeaderPlatform(),
    'App-Version': getRequestHeaderAppVersion(),
  };
}
