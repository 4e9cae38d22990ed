/*
 * Sets up JPush in a fixed order: permission, listeners, channel, registration id, then the
 * backend's end point. Arriving and opened pushes come through one subscription and are split by
 * event type. A failure to get the id or register is both stored in the session for the UI and
 * thrown to the caller.
 */
import { jpush } from '@tarvo/platform/jpush';
import type { JPushNotification } from '@tarvo/platform/jpush/types';
import { setBadge } from './badge';
import { debug, logFailure } from './debug';
import { ANDROID_CHANNEL_ID } from './display';
import { registerEndpoint, reportNotificationStatus } from './endpoints';
import { checkNotificationPermissionStatus } from './fcmService';
import { openNotification } from './opening';
import type { PushSession } from './PushSession';

function onArrived(session: PushSession, { extras }: JPushNotification) {
  // A badge of "5" sets 5. A missing one parses to NaN, which fails the comparison just as "-1"
  // does, and the undefined passed on makes setBadge add one to the present count.
  const badge = Number.parseInt(extras?.badge ?? '', 10);
  setBadge(session, badge >= 0 ? badge : undefined);
  session.backend.fetchNews(extras?.type);
  void reportNotificationStatus(session, extras?.notificationId, 'RECEIVED');
}

function onOpened(session: PushSession, { messageID, title, content, extras }: JPushNotification) {
  // Runs only after the notification has been routed, and not for an opening already handled, so
  // one push lowers the count once. It stops at 0.
  const updateBadge = () => setBadge(session, Math.max(0, session.state.badgeCount - 1));
  openNotification(session, { id: messageID, title, body: content, data: extras }, { updateBadge }).catch(
    (error) => logFailure('Error processing JPush notification:', error),
  );
}

function addListeners(session: PushSession) {
  // The provider may have unmounted while the permission was awaited, and a repeated set-up must
  // not subscribe twice, or each push would count double. Closing the session clears the field, so
  // a reopened one can subscribe again.
  if (session.isClosed || session.unsubscribeJPush) return;
  jpush.addInAppMessageListener(({ inappEventType, extras }) =>
    debug('JPush in-app message:', inappEventType, extras),
  );
  session.unsubscribeJPush = jpush.subscribe((event) => {
    if (event.notificationEventType === 'notificationArrived') onArrived(session, event);
    if (event.notificationEventType === 'notificationOpened') onOpened(session, event);
  });
}

async function ensurePermission(session: PushSession, skipIfDeniedOrBlocked: boolean) {
  // Already allowed phones go on without a prompt.
  if ((await checkNotificationPermissionStatus()).isGranted) return;
  debug('JPush notifications not enabled');
  if (!(await session.requestPermission(skipIfDeniedOrBlocked)))
    throw new Error('JPush permissions not granted');
}

/** Rejects unless the phone ends up allowed and registered. */
export async function setupJPushNotifications(session: PushSession, skipIfDeniedOrBlocked: boolean) {
  await ensurePermission(session, skipIfDeniedOrBlocked);
  // First, since the service reports the push that launched the app while it starts.
  addListeners(session);
  jpush.setChannel(ANDROID_CHANNEL_ID);
  debug('JPush start init');

  try {
    const registrationId = await jpush.registrationId();
    if (!registrationId) throw new Error('Failed to get JPush registration ID');
    // Stored before registering, so that a login or logout meanwhile finds the token, and it stays
    // known if registering fails.
    session.dispatch({ type: 'SET_JPUSH_TOKEN', payload: registrationId });
    await registerEndpoint(session, registrationId);
  } catch (error) {
    session.storeError(error, 'Failed to setup JPush notifications');
    throw error;
  } finally {
    // Also after a failure: an earlier end point may still deliver, and a missing one is repaired later.
    session.handlersSetUp.current = true;
  }
}
