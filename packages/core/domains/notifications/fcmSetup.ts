import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import type { RemoteMessage } from '@tarvo/platform/cloudMessaging/types';
import { debug, logFailure } from './debug';
import { sendNotification, setSystemBadge } from './display';
import { registerEndpoint, reportNotificationStatus } from './endpoints';
import { getToken } from './fcmService';
import { openNotification } from './opening';
import type { PushSession } from './PushSession';

function onMessage(session: PushSession, { notification, data }: RemoteMessage) {
  if (notification?.title === '' && notification.body === '')
    return debug('Empty notification received, skipping...');

  void sendNotification({ title: notification?.title ?? '', body: notification?.body ?? '', data });
  session.dispatch({ type: 'INCREMENT_BADGE' });
  session.backend.fetchNews(data?.type);
  void reportNotificationStatus(session, data?.notificationId, 'RECEIVED');
  session.backend.logButtonClick({
    buttonName: 'notificationReceived',
    firebase: { eventType: 'received', eventParams: { type: data?.type ?? '' } },
  });
}

function onOpened(session: PushSession, message: RemoteMessage) {
  openNotification(session, message, { updateBadge: () => setSystemBadge(0) }).catch((error) =>
    logFailure('Error processing FCM notification:', error),
  );
}

function onTokenRefresh(session: PushSession, token: string) {
  // An iPhone reports its token at each start.
  if (token === session.state.fcmToken) return;
  registerEndpoint(session, token).catch((error) => logFailure('Failed to register the new token:', error));
  session.dispatch({ type: 'SET_FCM_TOKEN', payload: token });
}

function installFcmHandlers(session: PushSession) {
  session.unsubscribeFcmHandlers?.();
  const removals = [
    cloudMessaging.onMessage((message) => onMessage(session, message)),
    cloudMessaging.onOpened((message) => onOpened(session, message)),
    cloudMessaging.onTokenRefresh((token) => onTokenRefresh(session, token)),
  ];
  session.unsubscribeFcmHandlers = () => {
    for (const remove of removals.splice(0)) remove();
  };
}

async function registerAndListen(session: PushSession) {
  const token = await getToken();
  // First, so that a login meanwhile knows what to move.
  if (token) session.dispatch({ type: 'SET_FCM_TOKEN', payload: token });
  // An earlier end point delivers while the registration waits for the keychain or the line, and also when it fails.
  if (!session.isClosed) installFcmHandlers(session);
  try {
    if (token) await registerEndpoint(session, token);
  } catch (error) {
    session.storeError(error, 'Failed to setup FCM notifications');
  }
  // Also after a failure: a missing end point is repaired later.
  if (!session.isClosed) session.handlersSetUp.current = true;
  session.setupInProgress = false;
}

/** Answers as soon as the permission is known; the set-up stays in progress until the phone is registered. */
export async function setupFcmNotifications(session: PushSession, skipIfDeniedOrBlocked: boolean) {
  const isGranted = await session.requestPermission(skipIfDeniedOrBlocked);
  if (isGranted) {
    void registerAndListen(session);
  } else {
    debug('FCM permissions not granted');
    session.setupInProgress = false;
  }
  return isGranted;
}
