/*
 * Follows up a notification that was opened: routes it to its target, then sees to the badge, then
 * reports it as opened. A launch is handled apart from a press while the app runs, and catches its
 * own failures. `openNotification` can reject, so its caller must catch, as the local event
 * handler does.
 */
import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import { localNotifications } from '@tarvo/platform/localNotifications';
import type { NotificationContent, NotificationEvent } from '@tarvo/platform/localNotifications/types';
import { debug, logFailure } from './debug';
import { setSystemBadge } from './display';
import { getEndpointPlatform } from './endpointPlatform';
import { reportNotificationStatus } from './endpoints';
import type { PushSession } from './PushSession';
import { processNotification } from './routing';

/** Each way of opening has its own effect on the badge. */
export async function openNotification(
  session: PushSession,
  { data }: NotificationContent,
  updateBadge?: () => void,
) {
  // Awaited first: if routing rejects, the badge stays untouched and no opening is reported.
  await processNotification({ data });
  updateBadge?.();
  await reportNotificationStatus(session, data?.notificationId, 'OPENED');
  session.backend.logButtonClick({
    buttonName: 'notificationOpened',
    firebase: { eventType: 'tap', eventParams: { type: data?.type ?? '', screen: data?.deepLink ?? '' } },
  });
}

export async function checkInitialNotification(session: PushSession) {
  try {
    // JPush reports a launch through its listener.
    if ((await getEndpointPlatform()) === 'JPUSH') return;
    // Local notifications are asked only when cloud messaging has none, so at most one launch is
    // handled.
    const launch =
      (await cloudMessaging.initialMessage()) ?? (await localNotifications.initialNotification());
    if (!launch) return;
    await processNotification(launch);
    setSystemBadge(0);
    await reportNotificationStatus(session, launch.data?.notificationId, 'OPENED');
  } catch (error) {
    logFailure('Error checking the initial notification:', error);
  }
}

export function onLocalNotificationEvent(session: PushSession, { type, notification }: NotificationEvent) {
  if (type === 'dismissed') debug('Notification dismissed:', notification?.id);
  // No `updateBadge` is passed, so that step is skipped for a press.
  if (type === 'press' && notification)
    openNotification(session, notification).catch((error) =>
      logFailure('Error processing local notification:', error),
    );
}
