import type { NotificationData } from '../localNotifications/types';

export interface RemoteMessage {
  id?: string;
  notification?: { title?: string; body?: string };
  data?: NotificationData;
}

export type Authorization = 'authorized' | 'provisional' | 'denied' | 'notDetermined';

export interface CloudMessagingPort {
  isRegistered(): boolean;
  /** Rejects when another call overtakes it. */
  register(): Promise<void>;
  /** Null in a build without the service. */
  token(): Promise<string | null>;
  /** iOS only, as is the next. */
  authorization(): Promise<Authorization>;
  requestAuthorization(): Promise<Authorization>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** A push arrives in the foreground, where the system does not show it. */
  onMessage(listener: (message: RemoteMessage) => void): () => void;
  /** The user opens a push that the system showed. */
  onOpened(listener: (message: RemoteMessage) => void): () => void;
  /** Replaces the one handler, which also runs while no screen is shown. */
  setBackgroundHandler(handler: (message: RemoteMessage) => Promise<void>): void;
  /** The push opened last. One may be reported again, also in a later run and after `onOpened`. */
  initialMessage(): Promise<RemoteMessage | undefined>;
}
