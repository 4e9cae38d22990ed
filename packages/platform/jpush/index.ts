import { settings } from '@tarvo/settings';
import { Platform } from 'react-native';
import { toNotificationData } from '../localNotifications/notificationData';
import { permissions } from '../permissions';
import type { JPushPort } from './types';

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

  function start() {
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
    isNotificationEnabled: () => new Promise((resolve) => sdk.isNotificationEnabled(resolve)),
    setChannel: (channel) => sdk.setChannel({ channel }),
    async registrationId() {
      // Not before: a phone with Google services never needs to contact this service.
      connection ??= start();
      // The first run has none until it has reached the service.
      return (await readId()) || connection.then(readId);
    },
    setBadge: (count) => sdk.setBadge({ badge: count, appBadge: count }),
    addNotificationListener: (listener) =>
      sdk.addNotificationListener((event) =>
        listener({ ...event, extras: toNotificationData(event.extras) }),
      ),
    addInAppMessageListener: (listener) => sdk.addInappMessageListener(listener),
  };
}

const withoutService: JPushPort = {
  isNotificationEnabled: async () => (await permissions.check('notifications')) === 'granted',
  setChannel() {},
  registrationId: async () => '',
  setBadge() {},
  addNotificationListener() {},
  addInAppMessageListener() {},
};

const { jpushKey } = settings.optional;

export const jpush = jpushKey && Platform.OS === 'android' ? serviceJPush(jpushKey) : withoutService;
