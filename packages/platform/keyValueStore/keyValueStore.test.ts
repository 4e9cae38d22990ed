/*
 * Loads the native store on a simulated iPhone or Android phone whose storage file can have a
 * fault, then checks what can be read, what `set` reports and whether the app restarts. The store
 * inspects the file and the app's activity while it loads, so `start` has to arrange both
 * beforehand.
 */
import { loadOnPhone } from '@tarvo/testing/loadOnPhone';
import type { AppActivity } from '../appState/types';

type Library = typeof import('@tarvo/testing/phones/libraries/storage');

/**
 * A file that is merely shut is opened by the `trim` at load; one that is locked as well stays
 * shut after it.
 */
const LOCKED = { isShut: true, isLocked: true };

/** The app starts on a phone that holds one value. */
function start(
  fault: Partial<Library['file']>,
  activity: AppActivity = 'active',
  os: 'android' | 'ios' = 'ios',
) {
  return loadOnPhone(os, () => {
    const restart = jest.fn();
    // Unlike `jest.mock` this is not hoisted, so it can use the `restart` made for this start.
    jest.doMock('expo', () => ({ reloadAppAsync: restart }));
    const { simulatedAppState } =
      jest.requireActual<typeof import('../appState/index.web')>('../appState/index.web.ts');
    simulatedAppState.set(activity);
    const { file } = jest.requireActual<Library>('@tarvo/testing/phones/libraries/storage');
    // The value that the native store reads back as "old". It is written before the fault is
    // applied.
    jest.requireActual<typeof import('./index.web')>('./index.web.ts').keyValueStore.set('kept', 'old');
    Object.assign(file, fault);
    return {
      file,
      restart,
      simulatedAppState,
      ...jest.requireActual<typeof import('./index')>('./index.ts'),
    };
  });
}

// The file exists, so the store does not count as new although nothing in it can be read.
test('what the phone cannot store lasts until the app ends', () => {
  const { file, keyValueStore } = start(LOCKED);
  expect([keyValueStore.isNew(), keyValueStore.get('kept')]).toEqual([false, undefined]);
  expect(keyValueStore.set('kept', 'new')).toBe(false);
  expect(keyValueStore.get('kept')).toBe('new');

  keyValueStore.remove('kept');
  expect(keyValueStore.get('kept')).toBeUndefined();

  // Leaves a copy in memory, which reads prefer to the file. The successful `set` below has to
  // drop it, or "new" would still be read afterwards.
  keyValueStore.set('kept', 'new');
  file.isShut = false;
  expect(keyValueStore.set('kept', 'newer')).toBe(true);
  expect(keyValueStore.get('kept')).toBe('newer');
});

test('an app that a push has started on a locked iPhone starts anew when it is opened, and reads what is stored', () => {
  const { restart, simulatedAppState } = start(LOCKED, 'background');
  // Only "active" counts as opening the app. The second round through the background shows that
  // the store stops listening after the first restart.
  simulatedAppState.set('inactive');
  expect(restart).not.toHaveBeenCalled();
  simulatedAppState.set('active');
  simulatedAppState.set('background');
  simulatedAppState.set('active');
  expect(restart).toHaveBeenCalledTimes(1);

  // Stands for the process after the restart, with the phone unlocked: the file is still shut, but
  // `trim` opens it.
  expect(start({ isShut: true }).keyValueStore.get('kept')).toBe('old');
});

// Each row lacks one of the three conditions for a restart: a shut store, a start outside the
// foreground, an iPhone.
test.each([
  ['whose store is whole', {}, 'background', 'ios'],
  ['that somebody uses already', LOCKED, 'active', 'ios'],
  ['on an Android phone that is too full to store anything', LOCKED, 'background', 'android'],
] as const)('an app %s does not start anew', (_, fault, activity, os) => {
  const { restart, simulatedAppState } = start(fault, activity, os);
  simulatedAppState.set('background');
  simulatedAppState.set('active');
  expect(restart).not.toHaveBeenCalled();
});

// `isNew` needs both a file that was not found and an empty store, so a single value that can be
// read is enough to make it false.
test.each([
  ['damaged', { isDamaged: true }],
  ['shared with widgets', { isShared: true }],
])('a store that is %s is neither emptied nor taken for a new one', (_, fault) => {
  const { keyValueStore } = start(fault);
  expect([keyValueStore.isNew(), keyValueStore.get('kept')]).toEqual([false, 'old']);
});
