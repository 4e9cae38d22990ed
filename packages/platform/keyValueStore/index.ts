import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStorePort } from './types';

const store = createMMKV({ id: 'app-storage' });

/** What a full phone had no room for. */
const unstored = new Map<string, string>();

export const keyValueStore: KeyValueStorePort = {
  get: (key) => unstored.get(key) ?? store.getString(key),
  set(key, value) {
    try {
      store.set(key, value);
      unstored.delete(key);
    } catch {
      unstored.set(key, value);
    }
  },
  remove(key) {
    unstored.delete(key);
    store.remove(key);
  },
  clear() {
    unstored.clear();
    store.clearAll();
  },
  isEmpty: () => store.length === 0,
};
