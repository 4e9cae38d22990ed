import { atom } from 'jotai';
import { inDeviceZone, inZone } from '../dates/zones';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';

const debug = debugLogger('tarvo:core:hooks:useRealTime');

/** Answers under these paths are never served from a cache, so their `Date` is the present. */
export const REAL_TIME_API_PATHS = [
  '/api/profile/user',
  '/api/luggo/luggos',
  '/api/meta/contentful/app-maintenance',
  '/api/meta/recommendation-engine/carousel',
];

/** The header counts whole seconds, so a smaller move is only noise. */
const TOLERANCE_MS = 1000;

/** Server time minus device time, in milliseconds; null until the first sync. */
const offsetAtom = atom<number | null>(null);

export const isRealTimeApi = (url?: string) => REAL_TIME_API_PATHS.some((path) => url?.includes(path));

export const subscribeToServerClock = (listener: () => void) => globalStore.sub(offsetAtom, listener);

export function syncTimeFromResponseHeader(dateHeader?: string) {
  try {
    const serverTime = Date.parse(dateHeader ?? '');
    if (Number.isNaN(serverTime) || serverTime <= 0) return;

    const offset = globalStore.get(offsetAtom);
    const candidate = serverTime - Date.now();
    if (offset !== null && Math.abs(candidate - offset) <= TOLERANCE_MS) return;
    debug('Time synced', `${(candidate / 1000).toFixed(2)}s`);
    globalStore.set(offsetAtom, candidate);
  } catch (error) {
    debug('Failed to sync time:', error);
  }
}

/** The backend's present time. Before the first sync there is none, and callers take the device's. */
export function getRealDate(zone?: string) {
  const offset = globalStore.get(offsetAtom);
  if (offset === null) return undefined;
  const time = Date.now() + offset;
  return zone ? inZone(time, zone) : inDeviceZone(time);
}
