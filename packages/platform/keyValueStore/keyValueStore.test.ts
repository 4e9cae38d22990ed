import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

const mockStored = new Map<string, string>();
let mockIsFull = false;
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    getString: (key: string) => mockStored.get(key),
    set(key: string, value: string) {
      if (mockIsFull) throw new Error(`Failed to set value for key "${key}"!`);
      mockStored.set(key, value);
    },
    remove: (key: string) => mockStored.delete(key),
  }),
}));

test('what a full phone cannot store lasts until the app ends', () => {
  const { keyValueStore } = loadOnPhone('android', () =>
    jest.requireActual<typeof import('./index')>('./index.ts'),
  );
  keyValueStore.set('a', 'old');
  mockIsFull = true;
  keyValueStore.set('a', 'new');
  expect([keyValueStore.get('a'), mockStored.get('a')]).toEqual(['new', 'old']);

  keyValueStore.remove('a');
  expect(keyValueStore.get('a')).toBeUndefined();

  keyValueStore.set('a', 'new');
  mockIsFull = false;
  keyValueStore.set('a', 'newer');
  expect([keyValueStore.get('a'), mockStored.get('a')]).toEqual(['newer', 'newer']);
});
