import { keyValueStore } from '@tarvo/platform/keyValueStore';

/** Not encrypted: secrets belong in the keychain. */
export const mmkvStorage = {
  /** An empty text counts as absent. */
  getItem: (key: string) => keyValueStore.get(key) || null,
  setItem: (key: string, text: string) => keyValueStore.set(key, text),
  removeItem: (key: string) => keyValueStore.remove(key),
  clearAll: () => keyValueStore.clear(),
};
