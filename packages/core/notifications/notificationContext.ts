import { createContext, useContext } from 'react';

export interface NotificationContextValue {
  /** Detaches the phone's push end point from whoever the stored credentials name. Never rejects. */
  clearEndPoints(): Promise<void>;
  /** Attaches it to them, and gives a new identity its first subscription settings. Never rejects. */
  linkEndPoints(): Promise<void>;
}

export const NotificationContext = createContext<NotificationContextValue | undefined>(undefined);

export function useNotification() {
  const notification = useContext(NotificationContext);
  if (!notification) throw new Error('useNotification must be used within a NotificationProvider');
  return notification;
}
