/*
 * Runs the day hook inside the app against the sandbox, and checks what a flight list relies on:
 * when the loading flag drops, which failures keep the stored day, how often a return to the
 * screen fetches, and when a day counts as incomplete. Most cases start from openToday, which
 * waits for a loaded day and also hands over a log of the renders so far.
 */
import { StackActions } from '@react-navigation/native';
import { findFlight } from '@tarvo/sandbox/services/flights/timetable';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { getQvxToday } from '../../dates/homeTexts';
import { MINUTE_MS } from '../../dates/units';
import { useTypedNavigation } from '../../navigation/useTypedNavigation';
import { useIndexedFlightsMapping } from './useIndexedFlightsMapping';

const operation = 'operatingFlightSegmentControllerGetFlightListByFilter';

async function openToday() {
  // Logs each render, because a state that lasts for a single one would be gone by the time
  // waitFor looks.
  const renders: { isLoading: boolean; count?: number }[] = [];
  const { result } = await renderHookInApp(() => {
    const day = useIndexedFlightsMapping({ date: getQvxToday() });
    renders.push({ isLoading: day.isLoading, count: day.flightsForDate?.length });
    return { ...day, navigation: useTypedNavigation() };
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return { result, renders };
}

test('the day is loading until its flights are in the store', async () => {
  const { result, renders } = await openToday();
  expect(result.current.flightsForDate?.length).toBeGreaterThanOrEqual(600);
  // No render may have claimed to be done while it had no flights, which a screen would show as an
  // empty day.
  expect(renders.filter(({ isLoading, count }) => !isLoading && !count)).toEqual([]);
});

// A 404 counts as an answer, namely that the day has no flights: onFailure stays silent and the
// stored day goes. A 500 says nothing about the day, so the flights stay and the caller is told.
test.each([
  [500, true],
  [404, false],
])('after a refresh answered with %i the day is kept: %s', async (status, isKept) => {
  const { result } = await openToday();
  sandbox.fault({ operation, status });
  const onFailure = jest.fn();
  await act(() => result.current.refetch(onFailure));
  expect(onFailure).toHaveBeenCalledTimes(isKept ? 1 : 0);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  await waitFor(() => expect(Boolean(result.current.flightsForDate?.length)).toBe(isKept));
});

test('a return to the screen refreshes the day once, and without the loading flag', async () => {
  const { result, renders } = await openToday();
  const id = result.current.flightsForDate?.[300]?.id ?? '';
  await act(() => result.current.navigation.dispatch(StackActions.push('Test')));
  // Waits for running fetches before the count is taken, or one of them could pass for the
  // refresh.
  await waitFor(() => expect(result.current.query.isFetching).toBe(false));
  const { length } = sandbox.requests(operation);
  // Changes the flight in the sandbox alone, so the store can learn of it only through a new
  // fetch.
  await sandbox.control('flights/change', { id, statusLabel: 'flight_status_plane_returned_to_gate' });
  // Forgets the first load, during which isLoading was rightly true.
  renders.length = 0;

  // Ages the held answer by two minutes. The argument still reads the real clock, since a new spy
  // calls through until its return value is set. From then on the time stands still.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * MINUTE_MS);
  await act(() => result.current.navigation.dispatch(StackActions.popToTop()));
  await waitFor(() =>
    expect(result.current.flightState.idMap?.[id]?.statusLabel).toBe(findFlight(id)?.statusLabel),
  );
  expect(renders.some(({ isLoading }) => isLoading)).toBe(false);
  // Exactly one more request: the hook's own refresh on focus must join the general renewal
  // instead of adding a second fetch.
  expect(sandbox.requests(operation)).toHaveLength(length + 1);
});

test('the list is incomplete while it shows only the window around now', async () => {
  const date = getQvxToday();
  const { result, rerender } = await renderHookInApp(
    (isListOpen: boolean) => {
      // Plays the screen that fetches ahead, with 50 flights on either side of now. The second use
      // plays the list, which has no date until it is opened.
      useIndexedFlightsMapping({ date, windowedPrefetch: true });
      return useIndexedFlightsMapping({ date: isListOpen ? date : undefined, isFlightListScreen: true });
    },
    { initialProps: false },
  );
  await waitFor(() => expect(result.current.flightState.byDate).not.toBeNull());
  // Holds back the full day, so that the list has only the window to show: about 100 flights,
  // under the limit of 150 below, against 600 or more in the whole day.
  const answer = sandbox.hold({ operation });
  await rerender(true);
  expect(result.current).toMatchObject({ isDayIncomplete: true, isLoading: false });
  expect(result.current.flightsForDate?.length).toBeLessThan(150);
  answer();
  await waitFor(() => expect(result.current.flightsForDate?.length).toBeGreaterThanOrEqual(600));
  expect(result.current.isDayIncomplete).toBe(false);
});
