import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import { localNotifications } from '@tarvo/platform/localNotifications';
import type { NotificationContent, NotificationEvent } from '@tarvo/platform/localNotifications/types';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import { debug, logFailure } from './debug';
import { setSystemBadge } from './display';
import { getEndpointPlatform } from './endpointPlatform';
import { reportNotificationStatus } from './endpoints';
import type { PushSession } from './PushSession';
import { processNotification } from './routing';

const REMEMBERED_OPENINGS = 20;
const openedIdsAtom = persistedAtom<string[]>('openedNotificationIds', []);

/**
 * Phones report one opening several times: as it happens, again to whoever asks what launched the app, and on Android
 * even after a restart.
 */
function isNewOpening({ id }: NotificationContent) {
  if (!id) return true;
  const openedIds = globalStore.get(openedIdsAtom);
  if (openedIds.includes(id)) return false;
  globalStore.set(openedIdsAtom, [...openedIds, id].slice(-REMEMBERED_OPENINGS));
  return true;
}

/** Each way of opening has its own effect on the badge. */
export async function openNotification(
  session: PushSession,
  notification: NotificationContent,
  updateBadge?: () => void,
) {
  if (!isNewOpening(notification)) return;
  const { data } = notification;
  await processNotification({ data });
  updateBadge?.();
  await reportNotificationStatus(session, data?.notificationId, 'OPENED');
  session.backend.logButtonClick({
    buttonName: 'notificationOpened',
    firebase: { eventType: 'tap', eventParams: { type: data?.type ?? '', screen: data?.deepLink ?? '' } },
  });
}

async function readLaunch() {
  for (const service of [cloudMessaging.initialMessage, localNotifications.initialNotification]) {
    const launch = await service();
    if (launch && isNewOpening(launch)) return launch;
  }
  return undefined;
}

export async function checkInitialNotification(session: PushSession) {
  try {
    // JPush reports a launch through its listener.
    if ((await getEndpointPlatform()) === 'JPUSH') return;
    const launch = await readLaunch();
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
  if (type === 'press' && notification)
    openNotification(session, notification).catch((error) =>
      logFailure('Error processing local notification:', error),
    );
}
