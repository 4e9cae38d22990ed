import { simulatedAppState } from '../appState/index.web';
import { simulatedPermissions } from '../permissions/index.web';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import type { NotificationContent } from './types';

/** Who drew a notification, and so who hears what the user does with it. */
type Source = 'local' | 'cloudMessaging' | 'jpush';

export interface TrayEntry extends NotificationContent {
  id: string;
  source: Source;
}

type Gesture = { type: 'press' | 'dismissed' } | { type: 'actionPress'; actionId: string };

const entries = simulatedValue<TrayEntry[]>([], 'notificationTray');
const pressedEntry = simulatedValue<TrayEntry | null>(null, 'pressedNotification');
export const headsUp = simulatedValue<TrayEntry | null>(null);
export const trayGestures = simulatedEvent<Gesture & { entry: TrayEntry }>();

const areNotificationsAllowed = () =>
  ['granted', 'limited'].includes(simulatedPermissions.notifications.get());

export function showInTray(source: Source, { title, body, data }: NotificationContent) {
  if (!areNotificationsAllowed()) return;
  const entry = { id: crypto.randomUUID(), source, title, body, data };
  entries.set([entry, ...entries.get()]);
  headsUp.set(entry);
}

export function removeFromTray(id: string) {
  entries.set(entries.get().filter((entry) => entry.id !== id));
  if (headsUp.get()?.id === id) headsUp.set(null);
}

/** Phones go on naming it to an app that asks what launched it, so this does too. */
export function lastPressed(source: Source) {
  const entry = pressedEntry.get();
  return entry?.source === source ? entry : undefined;
}

function find(id?: string) {
  const entry = entries.get().find((candidate) => !id || candidate.id === id);
  if (!entry) throw new Error('The tray holds no such notification');
  return entry;
}

function take(id?: string) {
  const entry = find(id);
  removeFromTray(entry.id);
  return entry;
}

/** Each gesture takes an entry's id, and means the newest entry without one. */
export const simulatedTray = {
  entries,
  badge: simulatedValue(0, 'badge'),
  press(id?: string) {
    const entry = take(id);
    pressedEntry.set(entry);
    trayGestures.emit({ type: 'press', entry });
    simulatedAppState.set('active');
  },
  dismiss: (id?: string) => trayGestures.emit({ type: 'dismissed', entry: take(id) }),
  pressAction: (actionId: string, id?: string) =>
    trayGestures.emit({ type: 'actionPress', actionId, entry: find(id) }),
  /** A press while the app is closed: its next start finds the notification. */
  pressWhileClosed: (id?: string) => pressedEntry.set(take(id)),
};
