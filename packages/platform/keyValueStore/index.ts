import { reloadAppAsync } from 'expo';
import { Platform } from 'react-native';
import { createMMKV, existsMMKV } from 'react-native-mmkv';
import { appState } from '../appState';
import type { KeyValueStorePort } from './types';

const id = 'app-storage';

// Asked first, since opening the store creates it.
const isFound = existsMMKV(id);
// By default a damaged store would be emptied.
const store = createMMKV({ id, recoveryStrategy: 'recover-on-error' });
// Once the app shares a group with its widgets, an iPhone's store lies there, where the library does not look for it.
const isNew = !isFound && store.length === 0;

// Android starts no app before the phone is unlocked. An empty store there is one that the phone has no room for, and
// still would be after each new start.
const isShut = () => Platform.OS === 'ios' && isFound && store.length === 0;

// After a restart in the same process, only this opens the file anew.
if (isShut()) store.trim();

// A push may start the app on an iPhone that has not been unlocked since it was switched on. What has read the store as
// empty by then must never write to it, so the app starts anew when somebody opens it.
if (isShut() && appState.current() !== 'active') {
  const stopListening = appState.subscribe((activity) => {
    if (activity !== 'active') return;
    stopListening();
    void reloadAppAsync();
  });
}

/** What a full phone had no room for, or a store that could not be opened. */
const unstored = new Map<string, string>();

export const keyValueStore: KeyValueStorePort = {
  get: (key) => unstored.get(key) ?? store.getString(key),
  set(key, value) {
    try {
      store.set(key, value);
      unstored.delete(key);
      return true;
    } catch {
      unstored.set(key, value);
      return false;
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
  isNew: () => isNew,
};
