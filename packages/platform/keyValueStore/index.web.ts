/*
 * Keeps the app's values in the browser: small ones in `storage` under a prefix, the rest in
 * `largeValues`. A key should lie in one place only, so `set` clears the other: reads ask
 * `storage` first, and an old small value would hide a new large one.
 */
import { browserStorage } from '../simulator/browserStorage';
import { onSimulatorReset } from '../simulator/simulatedValue';
import { largeValues } from './largeValues.web';
import type { KeyValueStorePort } from './types';

const PREFIX = 'app-storage:';
/** Keeps the flight store and its like out of `localStorage`, which holds only about 5 MB. */
const LARGE = 32_000;

const { storage } = browserStorage;

function storeIfSmall(key: string, value: string) {
  if (value.length > LARGE) return false;
  // Writing throws when the browser's quota is used up; the value then goes to `largeValues`,
  // whatever its length.
  try {
    storage.setItem(PREFIX + key, value);
    return true;
  } catch {
    return false;
  }
}

export function storedKeys() {
  const small = browserStorage.keys().filter((key) => key.startsWith(PREFIX));
  return [...small.map((key) => key.slice(PREFIX.length)), ...largeValues.keys()];
}

export const keyValueStore: KeyValueStorePort = {
  get: (key) => storage.getItem(PREFIX + key) ?? largeValues.get(key),
  set(key, value) {
    if (storeIfSmall(key, value)) {
      largeValues.remove(key);
    } else {
      largeValues.set(key, value);
      storage.removeItem(PREFIX + key);
    }
    return true;
  },
  remove(key) {
    storage.removeItem(PREFIX + key);
    largeValues.remove(key);
  },
  clear() {
    // Goes key by key, since entries without the prefix belong to others and must stay.
    for (const key of storedKeys()) keyValueStore.remove(key);
  },
  isNew: () => storedKeys().length === 0,
};

onSimulatorReset(keyValueStore.clear);
