/*
 * Simulates push messaging in the browser. A push from the feed goes to the foreground listeners
 * when the app is active, and otherwise to the background handler, with a tray entry on Android if
 * it has something to show. Pressing such an entry feeds onOpened, and initialMessage looks up the
 * last one pressed.
 */
import { simulatedAppState } from '../appState/index.web';
import { simulatedDevice } from '../device/index.web';
import { lastPressed, showInTray, trayGestures } from '../localNotifications/tray.web';
import type { NotificationContent } from '../localNotifications/types';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import { arrivingPushes, issueToken, refreshedTokens, usesJPush } from './pushFeed.web';
import { systemAuthorization } from './systemAuthorization';
import type { CloudMessagingPort, RemoteMessage } from './types';

const isRegistered = simulatedValue(false);
const registrations = simulatedValue(0);
const foregroundMessages = simulatedEvent<RemoteMessage>();
let backgroundHandler: ((message: RemoteMessage) => Promise<void>) | undefined;

const messageOf = ({ id, title, body, data }: NotificationContent): RemoteMessage => ({
  id,
  notification: title === undefined && body === undefined ? undefined : { title, body },
  data,
});

arrivingPushes.subscribe((push) => {
  // The feed serves both push services, and on such a phone the other one takes the push.
  if (usesJPush()) return;
  const message = messageOf(push);
  if (simulatedAppState.get() === 'active') return foregroundMessages.emit(message);
  // On iOS the app's handler draws the notification.
  if (message.notification && simulatedDevice.os.get() === 'android') showInTray('cloudMessaging', push);
  // Without a handler the message is dropped here.
  void backgroundHandler?.(message);
});

export const cloudMessaging: CloudMessagingPort = {
  ...systemAuthorization,
  isRegistered: isRegistered.get,
  async register() {
    simulateCall('cloudMessaging.register');
    const registration = registrations.get() + 1;
    registrations.set(registration);
    await Promise.resolve();
    // A later call has raised the count during the wait. Of two calls in one tick, the first holds
    // 1, finds 2 and rejects; the second holds 2 and registers.
    if (registration !== registrations.get()) throw new Error('Another registration has begun');
    isRegistered.set(true);
  },
  async token() {
    simulateCall('cloudMessaging.token');
    return issueToken();
  },
  onTokenRefresh: refreshedTokens.subscribe,
  onMessage: foregroundMessages.subscribe,
  onOpened: (listener) =>
    trayGestures.subscribe(({ type, entry }) => {
      // The tray is shared, so presses on entries from other sources are left out.
      if (type === 'press' && entry.source === 'cloudMessaging') listener(messageOf(entry));
    }),
  setBackgroundHandler(handler) {
    backgroundHandler = handler;
  },
  async initialMessage() {
    simulateCall('cloudMessaging.initialMessage');
    const entry = lastPressed('cloudMessaging');
    return entry && messageOf(entry);
  },
};
