/*
 * Checks the flight start-up hook together with the bookmark list and the flight store, against
 * the sandbox backend. The first two tests begin with a guest who tracks one flight; the third
 * seeds the storage itself and watches when it is read.
 */
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { bookmarksAtom } from '@tarvo/core/domains/bookmarks/bookmarkAtoms';
import { useFlightBookmarks } from '@tarvo/core/domains/bookmarks/useFlightBookmarks';
import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { mmkvStorage } from '@tarvo/core/storage/mmkvStorage';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useFlightStartup } from './useFlightStartup';

const LIST = 'bookmarkControllerGetBookmarks';

/**
 * Waits for the empty list before tracking, so that the flight seen afterwards can only come from
 * addBookmark. Both hooks run in one component, as two holders of the same list.
 */
async function startAndTrack() {
  await startAs('guest');
  const { result } = await renderHookInApp(() => {
    useFlightStartup(true);
    return useFlightBookmarks({ autoRefetchOnFocus: false });
  });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, bookmarkedFlightList: [] }));

  const id = flightsOn(getQvxToday())[0]?.id ?? '';
  await act(() => result.current.addBookmark(id, result.current.refetch, undefined, 'start-token'));
  await waitFor(() =>
    expect(result.current.bookmarkedFlightList).toMatchObject([{ flight: { id, isTracked: true } }]),
  );
  return { result, id };
}

test('a tracked flight reaches the list, and leaves it only when the server has let it go', async () => {
  const { result, id } = await startAndTrack();
  expect(sandbox.requests('bookmarkControllerAddBookmark')).toMatchObject([
    { body: { startToken: 'start-token', lang: 'en' } },
  ]);
  expect(result.current.lastFetchedAt).not.toBeNull();

  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  // The server refuses the first deletion, so the bookmark must still be in the atom after
  // onFailure has run.
  sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 500 });
  await act(() => result.current.deleteBookMark(id, onSuccess, onFailure));
  await waitFor(() => expect(onFailure).toHaveBeenCalled());
  expect(globalStore.get(bookmarksAtom)).toHaveLength(1);

  sandbox.clearFaults();
  await act(() => result.current.deleteBookMark(id, onSuccess, onFailure));
  await waitFor(() => expect(result.current.bookmarkedFlightList).toEqual([]));
  // The same mock served both attempts, so a single call also proves that the refused one did not
  // report success.
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('a reconnection fetches the list once, however many hold the hook', async () => {
  const { result, id } = await startAndTrack();
  // Tracking changed the number of bookmarks, which forces one more sync.
  await waitFor(() => expect(sandbox.requests(LIST)).toHaveLength(3));
  // The three earlier requests have to be in before the line goes, or a late one would be counted
  // as the reconnection's.
  await act(() => simulatedNetwork.set(false));
  // Changed while the app is offline, so the new status can reach the list only through a fetch
  // after the reconnection.
  await sandbox.control('flights/change', { id, statusLabel: 'flight_status_plane_returned_to_gate' });
  await act(() => simulatedNetwork.set(true));
  await waitFor(() =>
    expect(result.current.bookmarkedFlightList?.[0]?.flight.statusLabel).toBe(
      'flight_status_plane_returned_to_gate',
    ),
  );
  // Three before and four now: the reconnection added one request, although several hooks use the
  // list.
  expect(sandbox.requests(LIST)).toHaveLength(4);
});

test('no stored day of flights is read before the first screen is due', async () => {
  const date = getQvxToday();
  const records = { a: aFlight('a', { displayDate: date }) };
  // The index of days and the records of each day lie under separate keys. Both are written before
  // the app starts, so that there is a stored day to read.
  mmkvStorage.setItem('flightsAtom', JSON.stringify({ byDate: { [date]: ['a'] }, recordDays: [date] }));
  mmkvStorage.setItem(`flightsAtom/${date}`, JSON.stringify(records));
  // With all requests dropped, the flights cannot come from the network.
  sandbox.fault({ operation: '*', drop: true });
  await startAs('guest');
  // Set up after startAs, so reads made while signing in are not counted, but before the hooks
  // first render.
  const get = jest.spyOn(keyValueStore, 'get');
  const { rerender } = await renderHookInApp(
    (isDataReady: boolean) => {
      useFlightStartup(isDataReady);
      useIndexedFlightsMapping({ date, windowedPrefetch: true });
    },
    { initialProps: false },
  );
  // Gives a read that comes too early 100 ms to show itself; checking at once could miss it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(get).not.toHaveBeenCalledWith(`flightsAtom/${date}`);

  // The same key must be read now, which shows that the check above was watching the right one.
  await rerender(true);
  await waitFor(() => expect(get).toHaveBeenCalledWith(`flightsAtom/${date}`));
});
