import { keyValueStore, storedKeys } from '@tarvo/platform/keyValueStore/index.web';

const store = {
  getString: keyValueStore.get,
  set(key: string, value: unknown) {
    if (key === '') throw new Error('Cannot set a value for an empty key!');
    if (typeof value !== 'string') throw new Error(`${key} cannot hold a ${typeof value}`);
    keyValueStore.set(key, value);
  },
  remove(key: string) {
    const isHeld = keyValueStore.get(key) !== undefined;
    keyValueStore.remove(key);
    return isHeld;
  },
  clearAll: keyValueStore.clear,
  get length() {
    return storedKeys().length;
  },
};

// Under Jest the library puts a store of its own in place of the native one, which no test could read.
jest.doMock('react-native-mmkv', () => ({ createMMKV: () => store }));
