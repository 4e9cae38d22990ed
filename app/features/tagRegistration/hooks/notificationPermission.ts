import { logError } from '@tarvo/core/logging/crashLog';
import { permissions } from '@tarvo/platform/permissions';
import { systemSettings } from '@tarvo/platform/systemSettings';

/** Nothing when the system cannot say. */
export async function readNotificationPermission() {
  try {
    return (await permissions.check('notifications')) === 'granted';
  } catch (error) {
    console.warn('Error checking notification permissions:', error);
    return undefined;
  }
}

export const openSystemSettings = () => void systemSettings.open().catch(logError);
