/*
 * Runs the bookmark hooks in the app against a sandbox whose answers can fail, be held back or get
 * lost. The tests cover what must hold when answers come late or never: lists stay right,
 * callbacks are called once, and a mark does not pass from one user to the next.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { useAuth } from '../../auth/authContext';
import { globalStore } from '../../storage/globalStore';
import { flightsAtom } from '../flights/flightAtoms';
import { logoutUser } from '../member/login/logoutUser';
import { bookmarksAtom } from './bookmarkAtoms';
import { useBookmarkApi } from './useBookmarkApi';
import { useFlightBookmarks } from './useFlightBookmarks';

test('an untracked flight is gone although the list cannot be fetched again', async () => {
  const list = { operation: 'bookmarkControllerGetBookmarks', times: 1 };
  // The fault that counts for one time serves the first fetch with both flights. The fetches after
  // it meet the 500.
  sandbox.fault({ operation: list.operation, status: 500 });
  sandbox.fault({ ...list, data: { bookmarkList: [{ id: 'a' }, { id: 'b' }] } });
  sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 200 });
  // A bookmark without its flight in this map would not be listed at all.
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { a: aFlight('a'), b: aFlight('b') } }));
  const { result } = await renderHookInApp(() => useFlightBookmarks());
  const shown = () => result.current.bookmarkedFlightList?.map(({ flight }) => flight.id);
  await act(() => result.current.refetch());
  await waitFor(() => expect(shown()).toEqual(['a', 'b']));

  await act(() => result.current.deleteBookMark('a', result.current.refetch));
  // The check below only means something once the second fetch has been asked for: it brings no
  // list, so "a" must have been dropped from the held one.
  await waitFor(() => expect(sandbox.requests(list.operation).length).toBeGreaterThan(1));
  expect(shown()).toEqual(['b']);
  expect(globalStore.get(bookmarksAtom)).toMatchObject([{ id: 'b' }]);
  await drawAnswers();
});

test('a list that was fetched before the member’s profile arrived stays', async () => {
  await startAs('mira');
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList: [{ id: 'a' }] } });
  const answer = sandbox.hold({ operation: 'userControllerGetProfile' });
  const { result } = await renderHookInApp(() => ({ ...useBookmarkApi('shop'), ...useAuth() }));
  // The profile is still held back here. If the key changed on its arrival, the hook would turn to
  // an entry without data and the last check would fail.
  await act(() => result.current.bookmarkQuery.refetch());
  expect(result.current.isLoggedIn).toBe(false);
  answer();
  await waitFor(() => expect(result.current.isLoggedIn).toBe(true));
  expect(result.current.bookmarkRes?.bookmarkList).toMatchObject([{ id: 'a' }]);
});

test('what was done counts although its answer gets lost', async () => {
  const { result } = await renderHookInApp(() => useBookmarkApi('shop'));
  // The order matters: the deletion removes the bookmark that the addition has just made.
  for (const [operation, change] of [
    ['bookmarkControllerAddBookmark', 'addBookmark'],
    ['bookmarkControllerDeleteBookmark', 'deleteBookMark'],
  ] as const) {
    sandbox.fault({ operation, loseAnswer: true });
    const onSuccess = jest.fn();
    const onFailure = jest.fn();
    await act(() => result.current[change]('tidepool', onSuccess, onFailure));
    // One success call without arguments, and no failure call. The hook has to find the outcome in
    // the list, as the change itself brings no answer.
    await waitFor(() => expect([onSuccess.mock.calls, onFailure.mock.calls]).toEqual([[[]], []]));
  }
});

test('the map stops following an untracked flight once whoever untracks it has started the map', async () => {
  sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 200 });
  const { result } = await renderHookInApp(() => useBookmarkApi('flight'));
  let startMap = () => {};
  // Stays pending until startMap is called, which leaves time to see that monitoring has not been
  // touched yet.
  const onSuccess = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        startMap = resolve;
      }),
  );
  await act(() => result.current.deleteBookMark('a', onSuccess));
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  expect(deviceLog('indoorMap.setEnableMonitoring')).toEqual([]);
  startMap();
  await waitFor(() => expect(deviceLog('indoorMap.setEnableMonitoring')).toHaveLength(1));
});

// Each row would set the mark in its own way: a successful addition marks the flight, and a failed
// deletion restores the mark that it took away.
test.each([
  ['tracked', 'bookmarkControllerAddBookmark', 200, 'addBookmark'],
  ['could not untrack', 'bookmarkControllerDeleteBookmark', 500, 'deleteBookMark'],
] as const)(
  'a guest sees no mark on a flight that a member %s just before the logout',
  async (_, operation, status, change) => {
    await startAs('mira');
    const answer = sandbox.hold({ operation, status });
    globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { a: aFlight('a', { isTracked: false }) } }));
    const { result } = await renderHookInApp(() => useBookmarkApi('flight'));
    const onAnswer = jest.fn();
    // The same callback serves both ends, since one row succeeds and the other fails.
    await act(() => result.current[change]('a', onAnswer, onAnswer));
    // The logout falls between request and answer, so the sender no longer matches the present
    // identity.
    await act(logoutUser);
    answer();
    await waitFor(() => expect(onAnswer).toHaveBeenCalled());
    expect(globalStore.get(flightsAtom).idMap?.a?.isTracked).toBe(false);
  },
);
