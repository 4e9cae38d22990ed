import { settings } from '@tarvo/settings';
import { Platform } from 'react-native';
import { toNotificationData } from '../localNotifications/notificationData';
import type { JPushNotification, JPushPort } from './types';

const FIRST_CONNECTION_MS = 10_000;

/** Unless told otherwise, the service gathers all of this. */
const NO_DEVICE_DATA = {
  bssid: false,
  cell: false,
  imei: false,
  imsi: false,
  mac: false,
  ssid: false,
  wifi: false,
};

function serviceJPush(appKey: string): JPushPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('jpush-react-native').default = require('jpush-react-native').default;
  let connection: Promise<unknown> | undefined;
  const listeners = new Set<(event: JPushNotification) => void>();
  let missedOpening: JPushNotification | undefined;

  function report(event: JPushNotification) {
    if (listeners.size === 0 && event.notificationEventType === 'notificationOpened') missedOpening = event;
    for (const listener of [...listeners]) listener(event);
  }

  function start() {
    sdk.addNotificationListener((event) => report({ ...event, extras: toNotificationData(event.extras) }));
    const isConnected = new Promise<void>((resolve) =>
      sdk.addConnectEventListener(({ connectEnable }) => connectEnable && resolve()),
    );
    sdk.setCollectControl(NO_DEVICE_DATA);
    sdk.init({ appKey, channel: 'default', production: settings.isRelease });
    return Promise.race([isConnected, new Promise((resolve) => setTimeout(resolve, FIRST_CONNECTION_MS))]);
  }

  const readId = () =>
    new Promise<string>((resolve) => sdk.getRegistrationID(({ registerID }) => resolve(registerID)));

  return {
    setChannel: (channel) => sdk.setChannel({ channel }),
    async registrationId() {
      // Not before: a phone with Google services never needs to contact this service.
      connection ??= start();
      // The first run has none until it has reached the service.
      return (await readId()) || connection.then(readId);
    },
    setBadge: (count) => sdk.setBadge({ badge: count, appBadge: count }),
    subscribe(listener) {
      listeners.add(listener);
      if (missedOpening) listener(missedOpening);
      missedOpening = undefined;
      return () => void listeners.delete(listener);
    },
    addInAppMessageListener: (listener) => sdk.addInappMessageListener(listener),
  };
}

const withoutService: JPushPort = {
  setChannel() {},
  registrationId: async () => '',
  setBadge() {},
  subscribe: () => () => {},
  addInAppMessageListener() {},
};

const { jpushKey } = settings.optional;

// The platform first: where that is folded away, as on iOS, the bundle does not ask for the library.
export const jpush = Platform.OS === 'android' && jpushKey ? serviceJPush(jpushKey) : withoutService;
