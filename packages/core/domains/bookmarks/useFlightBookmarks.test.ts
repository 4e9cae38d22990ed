import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useAuth } from '../../auth/authContext';
import { globalStore } from '../../storage/globalStore';
import { flightsAtom } from '../flights/flightAtoms';
import { bookmarksAtom } from './bookmarkAtoms';
import { useBookmarkApi } from './useBookmarkApi';
import { useFlightBookmarks } from './useFlightBookmarks';

test('an untracked flight is gone although the list cannot be fetched again', async () => {
  const list = { operation: 'bookmarkControllerGetBookmarks', times: 1 };
  sandbox.fault({ operation: list.operation, status: 500 });
  sandbox.fault({ ...list, data: { bookmarkList: [{ id: 'a' }, { id: 'b' }] } });
  sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 200 });
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { a: aFlight('a'), b: aFlight('b') } }));
  const { result } = await renderHookInApp(() => useFlightBookmarks());
  const shown = () => result.current.bookmarkedFlightList?.map(({ flight }) => flight.id);
  await act(() => result.current.refetch());
  await waitFor(() => expect(shown()).toEqual(['a', 'b']));

  await act(() => result.current.deleteBookMark('a', result.current.refetch));
  await waitFor(() => expect(sandbox.requests(list.operation).length).toBeGreaterThan(1));
  expect(shown()).toEqual(['b']);
  expect(globalStore.get(bookmarksAtom)).toMatchObject([{ id: 'b' }]);
});

test('a list that was fetched before the member’s profile arrived stays', async () => {
  await startAs('mira');
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList: [{ id: 'a' }] } });
  sandbox.fault({ operation: 'userControllerGetProfile', delayMs: 200 });
  const { result } = await renderHookInApp(() => ({ ...useBookmarkApi('shop'), ...useAuth() }));
  await act(() => result.current.bookmarkQuery.refetch());
  expect(result.current.isLoggedIn).toBe(false);
  await waitFor(() => expect(result.current.isLoggedIn).toBe(true));
  expect(result.current.bookmarkRes?.bookmarkList).toMatchObject([{ id: 'a' }]);
});
