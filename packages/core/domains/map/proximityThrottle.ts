import { HOUR_MS } from '../../dates/units';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';

const QUIET_MS = 3 * HOUR_MS;

export const lastProximityMessageSentAtAtom = persistedAtom<string | null>(
  'lastProximityMessageSentAt',
  null,
);

/** One welcome a day on the phone's own calendar, and never two within three hours across midnight. */
export function canSendProximityMessage(now: Date, lastSentAt: string | null) {
  const last = new Date(lastSentAt ?? Number.NaN);
  if (Number.isNaN(last.getTime())) return true;
  return now.toDateString() !== last.toDateString() && now.getTime() - last.getTime() >= QUIET_MS;
}

export function recordProximityMessageSent(at: Date) {
  globalStore.set(lastProximityMessageSentAtAtom, at.toISOString());
}
