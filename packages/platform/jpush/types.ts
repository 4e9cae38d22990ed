import type { NotificationData } from '../localNotifications/types';

export interface JPushNotification {
  messageID: string;
  title?: string;
  content?: string;
  extras?: NotificationData;
  notificationEventType: 'notificationArrived' | 'notificationOpened';
}

/** The push service of Android phones without Google services. It draws its notifications itself. */
export interface JPushPort {
  setChannel(channelId: string): void;
  /** Empty while there is none. The first call starts the service, which then reports the push that launched the app. */
  registrationId(): Promise<string>;
  setBadge(count: number): void;
  /** An opening that comes while nobody listens waits for the next listener. */
  subscribe(listener: (event: JPushNotification) => void): () => void;
  addInAppMessageListener(listener: (event: { inappEventType: string; extras?: object }) => void): void;
}
