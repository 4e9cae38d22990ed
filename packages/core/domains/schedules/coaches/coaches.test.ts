/*
 * Checks the loading of coaches and of their names against the sandbox. openToday renders the day,
 * the description of shuttle S1 and the loader in one hook, and returns once coaches are there.
 * The first test follows a pull through its wait, its request and the outcome; the second shows
 * that reference data already loaded outlives failed answers.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { getQvxToday } from '../../../dates/homeTexts';
import { globalStore } from '../../../storage/globalStore';
import { coachCityMetaAtom } from './coachAtoms';
import { useCoachMetaUtil } from './useCoachMetaUtil';
import { useIndexedCoachesMapping } from './useIndexedCoachesMapping';
import { useInitializeCoach } from './useInitializeCoach';

const operation = 'coachControllerGetCoachByFilter';

async function openToday() {
  const { result } = await renderHookInApp(() => {
    const day = useIndexedCoachesMapping({ date: getQvxToday() });
    const shuttle = day.coachesForDate?.find((coach) => coach.routeCode === 'S1');
    return { ...day, port: useCoachMetaUtil(shuttle).port, load: useInitializeCoach()[2] };
  });
  await waitFor(() => expect(result.current.coachesForDate?.length).toBeGreaterThan(0));
  return result;
}

// A 404 empties the day just as an empty list does; a 504 says nothing about the day, so its
// coaches stay.
test.each([
  [{ status: 504 }, true],
  [{ status: 404 }, false],
  [{ data: { coaches: [] } }, false],
])('two pulls send one request; answered with %j, the day is kept: %s', async (fault, isKept) => {
  const result = await openToday();
  jest.useFakeTimers();
  sandbox.fault({ operation, ...fault });
  await act(() => result.current.refetch());
  await passTime(1500);
  await act(() => result.current.refetch());
  // The second pull restarts a wait of two seconds: 1999 ms after it, the only request is still
  // the one that opened the day.
  await passTime(1999);
  expect(result.current).toMatchObject({ isLoading: false, isRefreshing: true });
  expect(sandbox.requests(operation)).toHaveLength(1);

  await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  expect(sandbox.requests(operation)).toHaveLength(2);
  await waitFor(() => expect(Boolean(result.current.coachesForDate?.length)).toBe(isKept));
});

test('places are named once loaded, and an outage wipes no language', async () => {
  const result = await openToday();
  // Empty and not undefined: the coach is there, but its station has no name yet.
  expect(result.current.port).toBe('');
  await act(() => result.current.load(true));
  expect(result.current.port).toBe('Bridge Plaza (Shuttle Routes)');

  const loaded = globalStore.get(coachCityMetaAtom);
  // Makes sure that Korean was filled, or the comparison at the end could pass with nothing to
  // lose.
  expect(loaded?.ko?.YUNHAI?.name).toBe('윈하이');
  sandbox.fault({ operation: 'contentfulControllerFindAllCoaches', query: { lang: 'en' }, data: {} });
  sandbox.fault({ operation: 'contentfulControllerFindAllCoaches', query: { lang: 'ko' }, status: 503 });
  await act(() => result.current.load(true));
  expect(globalStore.get(coachCityMetaAtom)).toEqual(loaded);
});
