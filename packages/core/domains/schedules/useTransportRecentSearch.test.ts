/*
 * Runs the hook through adding, repeating, removing and clearing, and reads the storage to see
 * that the list is persisted.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { useTransportRecentSearch } from './useTransportRecentSearch';

test('keeps the ten newest distinct searches, and stores them', async () => {
  const { result } = await renderHookInApp(useTransportRecentSearch);
  const queries = () => result.current.recentSearches.map(({ query }) => query).join('');
  const add = (texts: string[]) =>
    act(() => {
      for (const text of texts) result.current.addRecentSearch(text);
    });

  // Eleven letters push out "a", the oldest, and the blank text is not added.
  await add([...'abcdefghijk', '  ']);
  expect(queries()).toBe('kjihgfedcb');
  // "K" leaves the newest entry "k" as it is, while "É" replaces "e" and moves to the front.
  await add([' K ', ' É ']);
  expect(queries()).toBe('Ékjihgfdcb');

  await act(() => result.current.removeRecentSearch(result.current.recentSearches[1]?.id ?? ''));
  expect(queries()).toBe('Éjihgfdcb');
  expect(createJSONStorage().getItem('transportRecentSearchAtom', [])).toEqual(result.current.recentSearches);

  await act(() => result.current.clearAllRecentSearches());
  expect(queries()).toBe('');
});
