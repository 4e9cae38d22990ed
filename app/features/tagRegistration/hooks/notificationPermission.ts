import { permissions } from '@tarvo/platform/permissions';

/** Nothing when the system cannot say. */
export async function readNotificationPermission() {
  try {
    return (await permissions.check('notifications')) === 'granted';
  } catch (error) {
    console.warn('Error checking notification permissions:', error);
    return undefined;
  }
}
