/*
 * Asks for the location permission, switches the radio on where needed, joins the network from the
 * settings and reports the outcome as a value the caller can branch on.
 */
import { requestLocationPermission } from '@tarvo/core/device/permissionChecks';
import { isAndroid } from '@tarvo/core/device/platform';
import { wifi } from '@tarvo/platform/wifi';
import { settings } from '@tarvo/settings';

type JoinResult = { outcome: 'joined' } | { outcome: 'noPermission' } | { outcome: 'failed'; code?: string };

/**
 * Yields undefined for an error without a code; a numeric code such as 7 becomes '7'.
 */
const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? String(error.code) : undefined;

/** Never rejects. Both systems guard Wi-Fi networks with the location permission. */
export async function joinAirportWifi(): Promise<JoinResult> {
  // A failed permission request counts as a refusal.
  if (!(await requestLocationPermission().catch(() => false))) return { outcome: 'noPermission' };
  try {
    // Must come before join; a failure here also ends as 'failed'.
    if (isAndroid() && !(await wifi.isEnabled())) await wifi.enable();
    await wifi.join({ ...settings.wifi, isWep: false, isHidden: true });
    return { outcome: 'joined' };
  } catch (error) {
    return { outcome: 'failed', code: codeOf(error) };
  }
}
