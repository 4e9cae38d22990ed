import type { NotificationData } from './types';

/** The push libraries hand over whatever the sender put in; the app reads only texts. */
export function toNotificationData(data: Record<string, unknown> = {}): NotificationData {
  return Object.fromEntries(
    Object.entries(data).flatMap(([key, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[key, String(value)]] : [],
    ),
  );
}
