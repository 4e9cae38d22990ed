/*
 * Plays the push service in the browser, fed by arriving pushes and by gestures in the simulated
 * tray. An arriving push is put into the tray under the source "jpush" and reported; a press on an
 * entry with that source is reported as an opening. `report` gives both the same shape.
 */
import { arrivingPushes, issueToken, usesJPush } from '../cloudMessaging/pushFeed.web';
import { lastPressed, showInTray, trayGestures } from '../localNotifications/tray.web';
import type { NotificationContent } from '../localNotifications/types';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent } from '../simulator/simulatedValue';
import type { JPushNotification, JPushPort } from './types';

const events = simulatedEvent<JPushNotification>();

function report(
  notificationEventType: JPushNotification['notificationEventType'],
  { id = '', title, body, data }: NotificationContent,
) {
  events.emit({ messageID: id, title, content: body, extras: data, notificationEventType });
}

arrivingPushes.subscribe((push) => {
  // Asked for each push, so a change of service counts from the next one.
  if (!usesJPush()) return;
  showInTray('jpush', push);
  report('notificationArrived', push);
});

trayGestures.subscribe(({ type, entry }) => {
  if (type === 'press' && entry.source === 'jpush') report('notificationOpened', entry);
});

export const jpush: JPushPort = {
  setChannel: (channelId) => simulateCall('jpush.setChannel', channelId),
  async registrationId() {
    simulateCall('jpush.registrationId');
    const launch = lastPressed('jpush');
    // The press that launched the app is reported before the token is returned, so whoever wants
    // it should subscribe before asking for the id.
    if (launch) report('notificationOpened', launch);
    return issueToken();
  },
  setBadge: (count) => simulateCall('jpush.setBadge', count),
  subscribe: events.subscribe,
  addInAppMessageListener: () => simulateCall('jpush.addInAppMessageListener'),
};
