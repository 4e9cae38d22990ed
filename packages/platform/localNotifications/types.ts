/** The data map that travels with a push, and with the notification that shows it. */
export interface NotificationData {
  /** The server's name for the kind of message. */
  type?: string;
  /** Of an inbox message. */
  contentId?: string;
  /** Of an announcement. */
  id?: string;
  deepLink?: string;
  /** The push's own id at the backend. */
  notificationId?: string;
  badge?: string;
}

export interface NotificationContent {
  /** Tells apart what the phone has shown. */
  id?: string;
  title?: string;
  body?: string;
  data?: NotificationData;
}

export interface LocalNotification extends NotificationContent {
  android?: { channelId: string; smallIcon: string; pressAction: { id: string; launchActivity: string } };
  ios?: { foregroundPresentationOptions: { alert: boolean; badge: boolean; sound: boolean } };
}

export interface NotificationEvent {
  type: 'press' | 'dismissed' | 'actionPress' | 'other';
  actionId?: string;
  notification?: NotificationContent;
}

export interface AndroidChannel {
  id: string;
  name: string;
  description: string;
  sound: string;
  importance: 1 | 2 | 3 | 4;
}

export interface LocalNotificationsPort {
  createChannel(channel: AndroidChannel): Promise<void>;
  display(notification: LocalNotification): Promise<void>;
  cancel(id: string): Promise<void>;
  /** Clears the tray of all that it shows for this app, whoever has put it there. */
  cancelAll(): Promise<void>;
  setBadge(count: number): Promise<void>;
  decrementBadge(): Promise<void>;
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
  /** Replaces the one handler, which also runs while no screen is shown. */
  setBackgroundHandler(handler: (event: NotificationEvent) => Promise<void>): void;
  /** The notification pressed last. One may be reported again, also in a later run and after its press event. */
  initialNotification(): Promise<NotificationContent | undefined>;
}
