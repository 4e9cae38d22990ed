/*
 * Runs the schedule search hook against a simulated backend and a store filled with flights around
 * a fixed moment. The `search` helper sets the clock and the store, then runs one search and
 * returns ids with the "view more" flag. Faults given to the sandbox beforehand decide whether the
 * backend answers, is late or fails; the recorded requests show what was really sent.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { keyBy } from 'es-toolkit';
import { globalStore } from '../../../../storage/globalStore';
import { flightsAtom } from '../../../flights/flightAtoms';
import type { SearchKeyMap } from '../../suggestions';
import { useFlightScheduleSearch } from './useFlightScheduleSearch';

const operation = 'operatingFlightSegmentControllerSearchFlightsList';
const KEY_MAP: SearchKeyMap = {
  airports: [],
  airlines: [{ id: 'Q7', type: 'airline', display: 'Q7', airline: { iata: 'Q7' } }],
};

/**
 * Each flight tests one rule of the stored search. `other` has another airline, `later` counts by
 * its new time 10:01 although 09:30 has passed, and `inAWeek` lies on the last day searched, seven
 * days ahead, while `tooFar` is one day beyond it.
 */
const STORED = [
  aFlight('now'),
  aFlight('other', { iataOperatingAirline: 'Z4', displayTime: '10:30' }),
  aFlight('later', { previousDisplayDate: '2031-05-10', previousDisplayTime: '09:30', displayTime: '10:01' }),
  aFlight('overnight', {
    previousDisplayDate: '2031-05-10',
    previousDisplayTime: '23:50',
    displayDate: '2031-05-11',
    displayTime: '00:20',
  }),
  aFlight('inAWeek', { displayDate: '2031-05-17' }),
  aFlight('tooFar', { displayDate: '2031-05-18' }),
];

async function search(maxResults: number) {
  // The fake clock also moves along with real time, so awaited timers still fire without being
  // advanced by hand.
  jest.useFakeTimers({ now: new Date('2031-05-10T10:00+08:00'), advanceTimers: true });
  globalStore.set(flightsAtom, (store) => ({
    ...store,
    idMap: keyBy(STORED, ({ id }) => id),
    byDate: {
      '2031-05-10': ['now', 'other', 'later', 'missing', 'overnight'],
      '2031-05-11': ['overnight'],
      '2031-05-17': ['inAWeek'],
      '2031-05-18': ['tooFar'],
    },
  }));
  const { result } = await renderHookInApp(useFlightScheduleSearch);
  const { flights, showViewMore } = await result.current.searchFlightSchedules(KEY_MAP, maxResults, ' q7 ');
  return [flights.map(({ id }) => id), showViewMore];
}

test("online, the backend's answer is cut to the limit", async () => {
  sandbox.fault({ operation, data: { flights: [aFlight('A'), aFlight('B')], viewMore: true } });
  expect(await search(1)).toEqual([['A'], true]);
  // The typed text goes out trimmed, and the empty airport list is left out of the body
  // altogether.
  expect(sandbox.requests(operation).map(({ body }) => body)).toEqual([{ keyword: 'q7', airlines: ['Q7'] }]);
});

test('an answer that takes five seconds is kept for the next try', async () => {
  jest.useFakeTimers();
  sandbox.fault({ operation, data: { flights: [aFlight('A')] }, delayMs: 5000 });
  const { result } = await renderHookInApp(useFlightScheduleSearch);
  const search = () => result.current.searchFlightSchedules(KEY_MAP, 1, 'q7');

  const first = search();
  // After four of the five seconds the search has already returned without the backend; one more
  // second lets `late` finish.
  await passTime(4000);
  const { late, isUnanswered } = await first;
  expect(isUnanswered).toBe(true);
  await passTime(1000);
  await late;
  expect(await search()).toMatchObject({ flights: [{ id: 'A' }] });
  // The second search got flight A without a second request.
  expect(sandbox.requests(operation)).toHaveLength(1);
});

test('a whole flight number is asked for as its airline writes it', async () => {
  const flightNumbers = [{ id: 'ZQ051', type: 'flight' as const, display: 'ZQ051' }];
  const { result } = await renderHookInApp(useFlightScheduleSearch);
  await result.current.searchFlightSchedules({ flightNumbers }, 1, 'zq 51');
  expect(sandbox.requests(operation).map(({ body }) => body)).toEqual([{ keyword: 'zq051' }]);
});

// Three flights match. A limit of 3 leaves nothing over, while a limit of 2 reports more.
// `overnight` is listed under two days but comes once, and the id `missing`, which has no record,
// is skipped.
test.each([
  [3, ['later', 'overnight', 'inAWeek'], false],
  [2, ['later', 'overnight'], true],
])('offline, up to %d flights of the coming week are found, each once', async (maxResults, ids, hasMore) => {
  simulatedNetwork.set(false);
  expect(await search(maxResults)).toEqual([ids, hasMore]);
});

test.each([{ status: 500 }, { drop: true }])(
  'a search that fails with %j falls back to the stored days',
  async (fault) => {
    jest.spyOn(console, 'warn').mockImplementation();
    sandbox.fault({ operation, ...fault });
    expect(await search(1)).toEqual([['later'], true]);
  },
);
