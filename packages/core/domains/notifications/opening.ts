import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import { localNotifications } from '@tarvo/platform/localNotifications';
import type { NotificationContent, NotificationEvent } from '@tarvo/platform/localNotifications/types';
import { isIOS } from '../../device/platform';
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

/** Another Android app can feign a press on a notification of our own, though not on one that a push service shows. */
const areOwnGenuine = isIOS;

/** Each way of opening has its own effect on the badge. */
export async function openNotification(
  session: PushSession,
  notification: NotificationContent,
  { updateBadge, isGenuine }: { updateBadge?(): void; isGenuine?: boolean } = {},
) {
  if (!isNewOpening(notification)) return;
  const { data } = notification;
  await processNotification({ data }, isGenuine);
  updateBadge?.();
  await reportNotificationStatus(session, data?.notificationId, 'OPENED');
  session.backend.logButtonClick({
    buttonName: 'notificationOpened',
    firebase: { eventType: 'tap', eventParams: { type: data?.type ?? '', screen: data?.deepLink ?? '' } },
  });
}

async function readLaunch() {
  const message = await cloudMessaging.initialMessage();
  if (message && isNewOpening(message)) return { launch: message, isGenuine: true };
  const launch = await localNotifications.initialNotification();
  return launch && isNewOpening(launch) ? { launch, isGenuine: areOwnGenuine() } : undefined;
}

export async function checkInitialNotification(session: PushSession) {
  try {
    // JPush reports a launch through its listener.
    if ((await getEndpointPlatform()) === 'JPUSH') return;
    const opened = await readLaunch();
    if (!opened) return;
    const { launch, isGenuine } = opened;
    await processNotification(launch, isGenuine);
    setSystemBadge(0);
    await reportNotificationStatus(session, launch.data?.notificationId, 'OPENED');
  } catch (error) {
    logFailure('Error checking the initial notification:', error);
  }
}

export function onLocalNotificationEvent(session: PushSession, { type, notification }: NotificationEvent) {
  if (type === 'dismissed') debug('Notification dismissed:', notification?.id);
  if (type === 'press' && notification)
    openNotification(session, notification, { isGenuine: areOwnGenuine() }).catch((error) =>
      logFailure('Error processing local notification:', error),
    );
}
