import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStorePort } from './types';

const store = createMMKV({ id: 'app-storage' });

export const keyValueStore: KeyValueStorePort = {
  get: (key) => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove: (key) => void store.remove(key),
  clear: () => store.clearAll(),
};
