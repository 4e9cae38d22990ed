/*
 * Shows local notifications and sets the icon's number for foreground, background and set-up code
 * alike. Failures of the platform's display and badge calls are logged here, so callers may ignore
 * the results.
 */
import { localNotifications } from '@tarvo/platform/localNotifications';
import type { NotificationContent } from '@tarvo/platform/localNotifications/types';
import { rememberAppLink } from '../../links/appLinks';
import { logFailure } from './debug';

/**
 * The channel, each notification shown here and JPush's set-up must agree on this id, because
 * Android drops a notification whose channel doesn't exist.
 */
export const ANDROID_CHANNEL_ID = 'default_channel';
const ANDROID_SMALL_ICON = 'ic_notification_prod';
const HIGH_IMPORTANCE = 4;

/**
 * Android keeps the importance and sound of an existing channel, so changing them here has no
 * effect on phones that already have it.
 */
export const createAndroidChannel = () =>
  localNotifications.createChannel({
    id: ANDROID_CHANNEL_ID,
    name: 'Default Channel',
    description: 'A default channel',
    sound: 'default',
    importance: HIGH_IMPORTANCE,
  });

export async function sendNotification({ title, body, data }: NotificationContent) {
  if (data?.deepLink) rememberAppLink(data.deepLink);
  try {
    await localNotifications.display({
      title,
      body,
      data,
      android: {
        channelId: ANDROID_CHANNEL_ID,
        smallIcon: ANDROID_SMALL_ICON,
        pressAction: { id: 'default', launchActivity: 'default' },
      },
      ios: { foregroundPresentationOptions: { alert: true, badge: true, sound: true } },
    });
  } catch (error) {
    logFailure('Error sending notification:', error);
  }
}

/** The number on the app's icon. */
export function setSystemBadge(count: number) {
  localNotifications.setBadge(count).catch((error) => logFailure('Error setting the badge:', error));
}
