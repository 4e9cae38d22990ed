import { arrivingPushes, issueToken, usesJPush } from '../cloudMessaging/pushFeed.web';
import {
  areNotificationsAllowed,
  lastPressed,
  showInTray,
  trayGestures,
} from '../localNotifications/tray.web';
import type { NotificationContent } from '../localNotifications/types';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { JPushNotification, JPushPort } from './types';

const listeners = simulatedValue<((event: JPushNotification) => void)[]>([]);

function report(
  notificationEventType: JPushNotification['notificationEventType'],
  { id = '', title, body, data }: NotificationContent,
) {
  for (const listener of listeners.get())
    listener({ messageID: id, title, content: body, extras: data, notificationEventType });
}

arrivingPushes.subscribe((push) => {
  if (!usesJPush()) return;
  showInTray('jpush', push);
  report('notificationArrived', push);
});

trayGestures.subscribe(({ type, entry }) => {
  if (type === 'press' && entry.source === 'jpush') report('notificationOpened', entry);
});

export const jpush: JPushPort = {
  isNotificationEnabled: async () => areNotificationsAllowed(),
  setChannel: (channelId) => simulateCall('jpush.setChannel', channelId),
  async registrationId() {
    simulateCall('jpush.registrationId');
    const launch = lastPressed('jpush');
    if (launch) report('notificationOpened', launch);
    return issueToken();
  },
  setBadge: (count) => simulateCall('jpush.setBadge', count),
  addNotificationListener: (listener) => listeners.set([...listeners.get(), listener]),
  addInAppMessageListener: () => simulateCall('jpush.addInAppMessageListener'),
};
