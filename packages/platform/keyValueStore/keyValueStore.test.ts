import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

type Library = typeof import('@tarvo/testing/phones/libraries/storage');

/** The app starts on an iPhone that holds one value. */
function start(fault: Partial<Library['file']> = {}) {
  return loadOnPhone('ios', () => {
    const { file } = jest.requireActual<Library>('@tarvo/testing/phones/libraries/storage');
    jest.requireActual<typeof import('./index.web')>('./index.web.ts').keyValueStore.set('kept', 'old');
    Object.assign(file, fault);
    return { file, ...jest.requireActual<typeof import('./index')>('./index.ts') };
  });
}

test('what the phone cannot store lasts until the app ends', () => {
  const { file, keyValueStore } = start({ isShut: true });
  expect([keyValueStore.isNew(), keyValueStore.get('kept')]).toEqual([false, undefined]);
  expect(keyValueStore.set('kept', 'new')).toBe(false);
  expect(keyValueStore.get('kept')).toBe('new');

  keyValueStore.remove('kept');
  expect(keyValueStore.get('kept')).toBeUndefined();

  keyValueStore.set('kept', 'new');
  file.isShut = false;
  expect(keyValueStore.set('kept', 'newer')).toBe(true);
  expect(keyValueStore.get('kept')).toBe('newer');
});

test.each([
  ['damaged', { isDamaged: true }],
  ['shared with widgets', { isShared: true }],
])('a store that is %s is neither emptied nor taken for a new one', (_, fault) => {
  const { keyValueStore } = start(fault);
  expect([keyValueStore.isNew(), keyValueStore.get('kept')]).toEqual([false, 'old']);
});
