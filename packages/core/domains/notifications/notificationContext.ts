import type { NotificationContent } from '@tarvo/platform/localNotifications/types';
import { createContext, useContext } from 'react';
import type { UserCredentials } from '../../auth/credentials';
import type { NotificationState } from './notificationState';

/** They keep their identity for the provider's life, and none of them rejects. */
export interface NotificationOperations {
  /** Tells whether notifications are allowed; nothing when an earlier set-up made this one needless. */
  setupNotificationHandlers(skipIfDeniedOrBlocked?: boolean, force?: boolean): Promise<boolean | undefined>;
  /** Registers the phone again if the backend has no end point for it. */
  setupNotificationManually(skipIfDeniedOrBlocked?: boolean): Promise<void>;
  isNotificationHandlersSetupRef: { readonly current: boolean };
  /** Opens the notification that launched the app, if one did. */
  checkInitialNotification(): Promise<void>;
  sendNotification(notification: NotificationContent): Promise<void>;
  /** Detaches the phone's push end point from the given user, else from whoever the stored credentials name. */
  clearEndPoints(sender?: UserCredentials): Promise<void>;
  /** Attaches it to whoever they name, and gives a new phone its first subscription settings. */
  linkEndPoints(): Promise<void>;
  /** One more than now, without a count. */
  setBadge(count?: number): void;
  clearBadge(): void;
  clearError(): void;
  clearLastMessage(): void;
  setPayload(payload: unknown): void;
  addMessage(message: unknown): void;
  clearMessages(): void;
}

export const NotificationContext = createContext<(NotificationState & NotificationOperations) | undefined>(
  undefined,
);

export function useNotification() {
  const notification = useContext(NotificationContext);
  if (!notification) throw new Error('useNotification must be used within a NotificationProvider');
  return notification;
}
