/*
 * Checks a persisted atom against the raw text in storage: updating, resetting, unusable texts,
 * and what a new subscription reads.
 */
import { createStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { globalStore } from './globalStore';
import { mmkvStorage } from './mmkvStorage';
import { persistedAtom } from './persistedAtom';

const listAtom = persistedAtom('list', ['initial']);

test('an updater starts from the stored value, and its result survives a restart', () => {
  mmkvStorage.setItem('list', '["stored"]');
  globalStore.set(listAtom, (list) => [...list, 'added']);
  // A new store has no value in memory, so this one must come from the stored text.
  expect(createStore().get(listAtom)).toEqual(['stored', 'added']);

  globalStore.set(listAtom, RESET);
  expect([globalStore.get(listAtom), mmkvStorage.getItem('list')]).toEqual([['initial'], null]);
});

// In order: an empty text, JSON cut short, and three valid JSON values that are not lists.
test.each(['', '["cut', 'null', '{}', '7'])('the stored text %j reads as the initial value', (text) => {
  mmkvStorage.setItem('list', text);
  expect(globalStore.get(listAtom)).toEqual(['initial']);
});

test('a first subscriber reads the store again, and an unchanged value keeps its identity', () => {
  const written = ['written'];
  globalStore.set(listAtom, written);
  globalStore.sub(listAtom, () => {})();
  // A newly parsed copy would be equal but fail toBe.
  expect(globalStore.get(listAtom)).toBe(written);

  mmkvStorage.setItem('list', '["direct"]');
  globalStore.sub(listAtom, () => {})();
  expect(globalStore.get(listAtom)).toEqual(['direct']);
});
