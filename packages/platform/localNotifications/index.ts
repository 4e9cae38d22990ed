/*
 * Shows and cancels notifications through the library, and turns what it reports into the port's
 * own form. Foreground and background events both pass through `eventOf`, so their listeners get
 * the same shape. Data is reduced to texts on the way out and again on the way back.
 */
import notifications, { type Event, EventType, type Notification } from 'react-native-notify-kit';
import { toNotificationData } from './notificationData';
import type { LocalNotificationsPort, NotificationEvent } from './types';

/**
 * Partial, because the library has more event types than the app tells apart; the rest become
 * `other`.
 */
const EVENT_TYPES: Partial<Record<EventType, NotificationEvent['type']>> = {
  [EventType.PRESS]: 'press',
  [EventType.DISMISSED]: 'dismissed',
  [EventType.ACTION_PRESS]: 'actionPress',
};

const contentOf = ({ id, title, body, data }: Notification) => ({
  id,
  title,
  body,
  data: toNotificationData(data),
});

const eventOf = ({ type, detail }: Event): NotificationEvent => ({
  type: EVENT_TYPES[type] ?? 'other',
  actionId: detail.pressAction?.id,
  notification: detail.notification && contentOf(detail.notification),
});

export const localNotifications: LocalNotificationsPort = {
  async createChannel(channel) {
    await notifications.createChannel(channel);
  },
  // Data of `{ id: '12', gate: undefined }` goes out as `{ id: '12' }`, and missing data as an
  // empty object.
  async display({ data, ...notification }) {
    // The library refuses a key without a value.
    await notifications.displayNotification({
      ...notification,
      data: { ...toNotificationData({ ...data }) },
    });
  },
  cancel: (id) => notifications.cancelNotification(id),
  // Clears what is on display, and leaves notifications scheduled for later.
  cancelAll: () => notifications.cancelDisplayedNotifications(),
  setBadge: (count) => notifications.setBadgeCount(count),
  decrementBadge: () => notifications.decrementBadgeCount(),
  onForegroundEvent: (listener) => notifications.onForegroundEvent((event) => listener(eventOf(event))),
  setBackgroundHandler: (handler) => notifications.onBackgroundEvent((event) => handler(eventOf(event))),
  // Gives undefined when no notification launched the app.
  async initialNotification() {
    const initial = await notifications.getInitialNotification();
    return initial ? contentOf(initial.notification) : undefined;
  },
};
