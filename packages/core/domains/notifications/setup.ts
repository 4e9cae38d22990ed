/*
 * Sets up the push handlers for the service that this phone's end point uses, JPush or FCM, and
 * keeps one session from doing so twice. The session carries the flags that tell whether a setup
 * runs or is done. setupNotificationManually asks for permission first and forces a new setup only
 * when the list of end points comes back empty.
 */
import { isAndroid } from '../../device/platform';
import { debug, logFailure } from './debug';
import { createAndroidChannel } from './display';
import { getEndpointPlatform } from './endpointPlatform';
import { readEndpoints } from './endpoints';
import { setupFcmNotifications } from './fcmSetup';
import { setupJPushNotifications } from './jpushSetup';
import type { PushSession } from './PushSession';

export async function setupNotificationHandlers(
  session: PushSession,
  skipIfDeniedOrBlocked = true,
  force = false,
) {
  // Undefined means skipped, which callers can tell from false, a setup that failed.
  if (!force && (session.setupInProgress || session.handlersSetUp.current)) {
    debug('Not forced to run, and setup already in progress or completed, skipping...');
    return undefined;
  }
  // Set before the first await, so that a second call made meanwhile already finds it.
  session.setupInProgress = true;
  try {
    const platform = await getEndpointPlatform();
    if (isAndroid()) await createAndroidChannel();
    // Awaited here so that a rejection lands in the catch below and becomes false.
    if (platform !== 'JPUSH') return await setupFcmNotifications(session, skipIfDeniedOrBlocked);

    debug('Google Play Services is not available');
    await setupJPushNotifications(session, skipIfDeniedOrBlocked);
    session.setupInProgress = false;
    return true;
  } catch (error) {
    logFailure('Error setting up notification handlers:', error);
    // Cleared after a failure too, or each later call that is not forced would be skipped.
    session.setupInProgress = false;
    return false;
  }
}

export async function setupNotificationManually(session: PushSession, skipIfDeniedOrBlocked = true) {
  const isGranted = await session.requestPermission(skipIfDeniedOrBlocked);
  // Undefined end points are no proof that one got lost, so only a list of length 0 leads to a
  // setup.
  const endpoints = await readEndpoints(session, await getEndpointPlatform());
  debug('setupNotificationManually', { endpoints: endpoints?.length });
  // Forced, since the handlers are in place by the time that an end point can get lost.
  if (isGranted && endpoints?.length === 0)
    await setupNotificationHandlers(session, skipIfDeniedOrBlocked, true);
}
