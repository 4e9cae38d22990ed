/*
 * Plays local notifications on top of the simulated tray, which other sources share. `display`
 * adds an entry, and what the user does with it comes back through `trayGestures`, to be passed on
 * as an event. The badge is the tray's own value, so the panel shows each change.
 */
import { simulatedAppState } from '../appState/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent } from '../simulator/simulatedValue';
import { lastPressed, removeFromTray, showInTray, simulatedTray, trayGestures } from './tray.web';
import type { LocalNotificationsPort, NotificationEvent } from './types';

const foregroundEvents = simulatedEvent<NotificationEvent>();
let backgroundHandler: ((event: NotificationEvent) => Promise<void>) | undefined;

// The tray emits a press before it makes the app active, so a press in the background goes to the
// background handler and not to the foreground listeners. Without a handler it is dropped.
trayGestures.subscribe(({ entry, ...gesture }) => {
  if (entry.source !== 'local') return;
  const event = { ...gesture, notification: entry };
  if (simulatedAppState.get() === 'active') foregroundEvents.emit(event);
  else void backgroundHandler?.(event);
});

const { badge } = simulatedTray;

export const localNotifications: LocalNotificationsPort = {
  createChannel: async (channel) => simulateCall('localNotifications.createChannel', channel),
  // Logged even when notifications are not allowed and the tray takes nothing.
  async display(notification) {
    simulateCall('localNotifications.display', notification);
    showInTray('local', notification);
  },
  async cancel(id) {
    simulateCall('localNotifications.cancel', id);
    removeFromTray(id);
  },
  async cancelAll() {
    simulateCall('localNotifications.cancelAll');
    // Clears entries of every source. Each removal sets a new list, so the loop keeps running over
    // the one it started with.
    for (const { id } of simulatedTray.entries.get()) removeFromTray(id);
  },
  async setBadge(count) {
    simulateCall('localNotifications.setBadge', count);
    badge.set(count);
  },
  async decrementBadge() {
    simulateCall('localNotifications.decrementBadge');
    // Stops at zero: 1 becomes 0, and 0 stays 0.
    badge.set(Math.max(0, badge.get() - 1));
  },
  onForegroundEvent: foregroundEvents.subscribe,
  // Holds one handler; a later one replaces it.
  setBackgroundHandler(handler) {
    backgroundHandler = handler;
  },
  async initialNotification() {
    simulateCall('localNotifications.initialNotification');
    return lastPressed('local');
  },
};
