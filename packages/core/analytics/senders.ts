/*
 * Sends page views, button clicks and item clicks through one function, which adds device, user,
 * member and language to each event. Pages arrive as name parts and are joined first.
 */
import { analytics } from '@tarvo/platform/analytics';
import { getRequestHeaderClientId } from '../device/clientId';
import { getDeviceUniqueId } from '../device/deviceInfo';
import { i18n } from '../language/engine';
import { type EventType, eventNameOf } from './eventNames';
import { logAnalyticsFailure } from './logAnalyticsFailure';
import type { EventParams } from './requests';

export const NOT_AVAILABLE = 'N/A';

/** Never rejects: an event that cannot be sent is logged and lost. */
async function sendEvent(
  base: string,
  eventType: EventType,
  params: EventParams | undefined,
  memberId: string,
) {
  try {
    // The caller's params are spread last, so a member_id among them replaces the standard one.
    // Both id lookups sit inside the try, so their failure is logged too.
    await analytics.logEvent(eventNameOf(base, eventType), {
      device_id: (await getDeviceUniqueId()) || NOT_AVAILABLE,
      user_id: (await getRequestHeaderClientId()) || NOT_AVAILABLE,
      member_id: memberId,
      preferred_language: i18n.language,
      ...params,
    });
  } catch (error) {
    logAnalyticsFailure(error);
  }
}

export function logPageTagging(
  parts: string[],
  eventType: EventType,
  params: EventParams | undefined,
  memberId: string,
) {
  // Dropping empty parts avoids doubled underscores.
  return sendEvent(parts.filter(Boolean).join('_'), eventType, params, memberId);
}

export const logButtonClickTagging = sendEvent;

export const logItemClickTagging = sendEvent;
