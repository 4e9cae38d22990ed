import { settings } from '@tarvo/settings';
import { Platform } from 'react-native';
import { toNotificationData } from '../localNotifications/notificationData';
import { permissions } from '../permissions';
import type { JPushPort } from './types';

function serviceJPush(appKey: string): JPushPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('jpush-react-native').default = require('jpush-react-native').default;
  let isStarted = false;
  return {
    isNotificationEnabled: () => new Promise((resolve) => sdk.isNotificationEnabled(resolve)),
    setChannel: (channel) => sdk.setChannel({ channel }),
    registrationId() {
      // Not before: a phone with Google services never needs to contact this service.
      if (!isStarted) sdk.init({ appKey, channel: 'default', production: settings.isRelease });
      isStarted = true;
      return new Promise((resolve) => sdk.getRegistrationID(({ registerID }) => resolve(registerID)));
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
