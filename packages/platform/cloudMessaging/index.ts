/*
 * Picks the push messaging for the build once, on import: Firebase where the settings have it,
 * otherwise a version that accepts the same calls and never delivers anything. Both take their
 * authorisation calls from systemAuthorization. With Firebase, each incoming message goes through
 * messageOf, so the app sees one shape whether it arrives in the foreground, in the background or
 * by being opened.
 */
import { settings } from '@tarvo/settings';
import { toNotificationData } from '../localNotifications/notificationData';
import { systemAuthorization } from './systemAuthorization';
import type { CloudMessagingPort, RemoteMessage } from './types';

type ServiceMessage = Pick<RemoteMessage, 'notification'> & {
  messageId?: string;
  data?: Record<string, unknown>;
};

const messageOf = ({ messageId, notification, data }: ServiceMessage) => ({
  id: messageId,
  notification,
  data: toNotificationData(data),
});

function serviceMessaging(): CloudMessagingPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const service = sdk.getMessaging();
  return {
    ...systemAuthorization,
    isRegistered: () => sdk.isDeviceRegisteredForRemoteMessages(service),
    register: () => sdk.registerDeviceForRemoteMessages(service),
    token: () => sdk.getToken(service),
    onTokenRefresh: (listener) => sdk.onTokenRefresh(service, listener),
    onMessage: (listener) => sdk.onMessage(service, (message) => listener(messageOf(message))),
    onOpened: (listener) => sdk.onNotificationOpenedApp(service, (message) => listener(messageOf(message))),
    setBackgroundHandler: (handler) =>
      sdk.setBackgroundMessageHandler(service, (message) => handler(messageOf(message))),
    async initialMessage() {
      const message = await sdk.getInitialNotification(service);
      // The library gives null when no notification opened the app; the port promises undefined.
      return message ? messageOf(message) : undefined;
    },
  };
}

/**
 * Subscribing still returns a function, so callers can clean up as usual.
 */
const neverFires = () => () => {};

const withoutService: CloudMessagingPort = {
  ...systemAuthorization,
  // True although there is no token, so a caller that registers only when needed has nothing to
  // do.
  isRegistered: () => true,
  async register() {},
  token: async () => null,
  onTokenRefresh: neverFires,
  onMessage: neverFires,
  onOpened: neverFires,
  setBackgroundHandler() {},
  initialMessage: async () => undefined,
};

export const cloudMessaging = settings.optional.hasFirebase ? serviceMessaging() : withoutService;
