/*
 * Turns the device's answer about notifications into true or false, and a check that throws into
 * `undefined`.
 */
import { checkPermission } from '@tarvo/core/device/permissionChecks';

/** Nothing when the system cannot say. */
export async function readNotificationPermission() {
  try {
    return (await checkPermission('notifications')) === 'granted';
  } catch (error) {
    console.warn('Error checking notification permissions:', error);
    return undefined;
  }
}
