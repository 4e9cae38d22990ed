/*
 * Handles pushes and notification actions that arrive while the app is in the background. Both
 * handlers work without a PushSession, since no provider need be mounted, so the badge count in
 * React state isn't touched here.
 */
import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import type { RemoteMessage } from '@tarvo/platform/cloudMessaging/types';
import { localNotifications } from '@tarvo/platform/localNotifications';
import type { NotificationEvent } from '@tarvo/platform/localNotifications/types';
import { isIOS } from '../../device/platform';
import { debug } from './debug';
import { sendNotification } from './display';

async function onBackgroundMessage(message: RemoteMessage) {
  debug('Background message received:', message);
  if (isIOS()) await sendNotification({ ...message.notification, data: message.data });
}

async function onBackgroundEvent({ type, actionId, notification }: NotificationEvent) {
  // Other events end here, including a plain press.
  if (type !== 'actionPress' || actionId !== 'mark-as-read') return;
  debug('Mark as read action pressed:', notification);
  await localNotifications.decrementBadge();
  // The badge goes down even when the event carries no notification id; only the cancelling needs
  // one.
  if (notification?.id) await localNotifications.cancel(notification.id);
}

/** Call at load: the system may run the bundle only to deliver one of these, and mount no root. */
export function registerBackgroundHandlers() {
  cloudMessaging.setBackgroundHandler(onBackgroundMessage);
  localNotifications.setBackgroundHandler(onBackgroundEvent);
}
