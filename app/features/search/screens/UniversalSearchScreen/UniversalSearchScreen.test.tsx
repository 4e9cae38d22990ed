/*
 * Drives the whole search screen through its field, tabs and buttons, and checks what is listed,
 * where a press leads and what the backend is asked. Data comes from two sides: atoms in the
 * global store are filled directly, while the sandbox answers, fails or records backend requests.
 * Most tests open the screen, submit a query and wait for a heading or button, because results
 * arrive asynchronously.
 */
import type { OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import {
  coachCityMetaAtom,
  coachesAtom,
  coachStationMetaAtom,
} from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { ferriesAtom, ferryPortMetaAtom } from '@tarvo/core/domains/schedules/ferries/ferryAtoms';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { homeDayFromToday } from '@tarvo/core/domains/schedules/upcoming';
import { publicBusAtom } from '@tarvo/core/domains/transport/publicBus';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { aBrand, storeShops } from '@tarvo/testing/shops';
import { pressButton } from '@tarvo/testing/steps';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyBy, range } from 'es-toolkit';
import { UniversalSearchScreen } from './UniversalSearchScreen';

/**
 * One name serves both to make this request fail and to read back what was sent.
 */
const TRANSPORT_SEARCH = 'transportControllerSearchCoachAndFerryTransportList';

const open = () => openInGeneralStack('UniversalSearchScreen', UniversalSearchScreen);
/**
 * Returns an empty list when nothing matches, so callers can count the matches.
 */
const buttons = (name: string | RegExp) => screen.queryAllByRole('button', { name });

/**
 * Changes the text before submitting, as a user would. It doesn't wait for results, so callers
 * must wait for something they expect to appear.
 */
async function search(text: string) {
  await fireEvent.changeText(screen.getByTestId('universal-search-input'), text);
  await fireEvent(screen.getByTestId('universal-search-input'), 'submitEditing');
}

test('"View more" opens a category, and back returns to all results before it closes the screen', async () => {
  // Eight matches are more than the "All" tab lists for dining, which is six; the dining tab then
  // shows all eight.
  storeShops(Object.fromEntries(range(8).map((n) => [n, aBrand(`Noodles ${n}`, 'dining', [])])));
  await open();
  await search('noodle');
  await screen.findByRole('heading', { name: 'Dining' });
  expect(buttons(/Noodles/)).toHaveLength(6);

  await pressButton('View more');
  expect(screen.getByRole('tab', { name: 'Dining' })).toBeSelected();
  expect(buttons(/Noodles/)).toHaveLength(8);
  expect(JSON.stringify(deviceLog('analytics'))).toContain('DinesViewMore');

  // The first press only changes the tab; the second leaves the screen.
  await pressButton('Back');
  expect(screen.getByRole('tab', { name: 'All' })).toBeSelected();
  await pressButton('Back');
  expect(currentRoute()?.name).toBe('BottomTab');
});

test("a code-share number shows under today's date, and opens its flight", async () => {
  // The query is the code-share number, so the flight must be found, and its button named, by that
  // number.
  const codeShareFlights = [{ codeShareFlightNumber: 'VB910', iataCodeShareAirline: 'VB' }];
  // An offset of 0 days puts the flight on the current day, which the "Today, " heading depends
  // on.
  const flight = aFlight('shared', { codeShareFlights, displayDate: homeDayFromToday(0) });
  sandbox.fault({
    operation: 'operatingFlightSegmentControllerSearchFlightsList',
    data: { flights: [flight] },
  });
  await open();
  await search('VB910');
  await screen.findByRole('heading', { name: 'Flight Schedule' });
  expect(screen.getByText(/^Today, /)).toBeOnTheScreen();

  await pressButton(/VB910/);
  expect(currentRoute()).toMatchObject({ name: 'FlightInfoScreen', params: { flightId: 'shared' } });
});

test('a terminal opens the flight list filtered to it alone', async () => {
  // Leaves an airline filter behind from earlier use. Opening the terminal must set it back to
  // '__filter_all__', or the list would show only ZQ flights of that terminal.
  globalStore.set(flightListFilterSelectedAtom, (filter) => ({ ...filter, airlines: ['ZQ'] }));
  await open();
  await search('terminal 2');
  await fireEvent.press(await screen.findByTestId('search-terminal-T2'));

  expect(currentRoute()).toMatchObject({ name: 'FlightListScreen', params: { showBackBtn: true } });
  expect(globalStore.get(flightListFilterSelectedAtom)).toMatchObject({
    terminals: ['T2'],
    airlines: ['__filter_all__'],
  });
});

describe('coaches and ferries', () => {
  // Tomorrow, so that the runs are still upcoming at whatever hour the tests run.
  const displayDate = homeDayFromToday(1);
  const run = { arrival: false, displayDate, displayTime: '10:00', scheduledTimestamp: 0 };
  // Refers to its cities and station by code; the names a user sees and searches for come from the
  // meta atoms filled below.
  const aCoach = (n: number): OperatingCoach => ({
    ...run,
    id: `coach${n}`,
    operatingAgent: 'HBL',
    routeCode: 'K5',
    departureCity: 'VELMORA',
    arrivalCity: 'YUNHAI',
    stations: { district: 'WHARF' },
    borderControlPort: '',
    durationMinutes: 60,
  });
  const aFerry = (n: number): OperatingFerry => ({
    ...run,
    id: `ferry${n}`,
    operatingAgent: '3P',
    operatingAgentFerryNumber: `3P10${n}`,
    departurePort: 'QVX',
    arrivalPort: 'YHS',
  });
  // Builds the two halves of a schedule store: the ids listed by day, and the runs looked up by
  // id. Both come from the same runs, so no listed id lacks its run.
  const storeOf = <Run extends { id: string }>(runs: Run[]) => ({
    byDate: { [displayDate]: runs.map(({ id }) => id) },
    idMap: keyBy(runs, ({ id }) => id),
  });

  beforeEach(() => {
    // Spreading the held value keeps the atom's other fields; only the day list and the runs are
    // replaced.
    globalStore.set(coachesAtom, (held) => ({ ...held, ...storeOf(range(9).map(aCoach)) }));
    globalStore.set(ferriesAtom, (held) => ({ ...held, ...storeOf(range(6).map(aFerry)) }));
    globalStore.set(coachCityMetaAtom, { en: { YUNHAI: { code: 'YUNHAI', name: 'Yunhai' } } });
    globalStore.set(coachStationMetaAtom, { en: { WHARF: { code: 'WHARF', name: 'Old Wharf' } } });
    // The port is named "Yunhai Quay" in the city "Yunhai", so one query reaches ferries by port
    // as well as coaches by city.
    globalStore.set(ferryPortMetaAtom, { en: { YHS: { code: 'YHS', name: 'Yunhai Quay', city: 'Yunhai' } } });
  });

  // Both cases take the backend answer away in a different manner and must end in the same
  // results.
  test.each([
    ['offline', () => simulatedNetwork.set(false)],
    ['when the backend fails', () => sandbox.fault({ operation: TRANSPORT_SEARCH, status: 500 })],
  ])('come from the stored schedules %s', async (_case, breakBackend) => {
    // Silences console.error for these failure cases.
    jest.spyOn(console, 'error').mockImplementation();
    breakBackend();
    await open();
    await search('Yunhai');
    await screen.findByRole('heading', { name: 'Ferry Schedule' });
    // Both sections are cut short: four of the six ferries and six of the nine coaches.
    expect([buttons(/^3P10/).length, buttons(/^Old Wharf/).length]).toEqual([4, 6]);

    await pressButton('View more');
    expect(currentRoute()?.name).toBe('CoachListScreen');
    // The query travels to the coach list in lower case, so that list opens already searched.
    expect(globalStore.get(getTransportFilterAtoms('coach').searchValueAtom)).toBe('yunhai');
  });

  // "Yunhai " loses its trailing space and capital, and is translated into a coach city code and a
  // ferry port code. A span of times stays as the keyword and is also sent as a range without
  // spaces.
  test.each([
    ['Yunhai ', { keyword: 'yunhai', coaches: { cities: ['YUNHAI'] }, ferries: { ports: ['YHS'] } }],
    ['10:00 - 11:00', { keyword: '10:00 - 11:00', scheduledRange: '10:00-11:00' }],
  ])('are asked for by what "%s" suggests', async (text, body) => {
    await open();
    await search(text);
    await screen.findByRole('heading', { name: 'Coach Schedule' });
    // Compares the complete list of bodies, so typing and then submitting must lead to exactly one
    // request.
    expect(sandbox.requests(TRANSPORT_SEARCH).map((request) => request.body)).toEqual([body]);
  });
});

test("a transport page is found by another language's title", async () => {
  await open();
  // The query is Chinese, while the page is listed under its English title, "Taxis".
  await search('的士');
  await pressButton('Taxis');
  expect(currentRoute()).toMatchObject({ name: 'ContentfulPageScreen', params: { pageId: 'taxis' } });
});

test("buses are found by another language's terminus, in the order of their numbers", async () => {
  // Builds seven routes from B7 down to B1, the reverse of the expected order. Only B1 has a
  // website; for the others the spread of false adds nothing.
  const routesTo = (fromAirportTerminus: string) => ({
    districtGroups: [],
    busRoutes: range(7, 0, -1).map((n) => ({
      routeNumber: `B${n}`,
      operator: { name: 'Harbourline' },
      isNightBus: false,
      isFromAirport: true,
      isToAirport: false,
      fromAirportTerminus,
      ...(n === 1 && { website: 'https://buses.example/1' }),
    })),
  });
  // Only the zh-Hans copy contains the query, yet the rows must show the English terminus.
  globalStore.set(publicBusAtom, { en: routesTo('Mint Square'), 'zh-Hans': routesTo('薄荷广场') });
  await open();
  await search('薄荷');
  await pressButton(/^B1/);
  // Six of the seven routes are shown. Had they been cut in stored order, B7 would be among them
  // and B1 missing.
  expect(buttons(/^B[1-6].*Mint Square/)).toHaveLength(6);
  // The opening of the website is read from the device log, which may be written after the press
  // has returned.
  await waitFor(() =>
    expect(JSON.stringify(deviceLog('urlOpener.open'))).toContain('https://buses.example/1'),
  );

  await pressButton('View more');
  expect(currentRoute()?.name).toBe('PublicBusScreen');
});

test('without a configuration nothing is found, and the fallback flight source hides the scanner', async () => {
  // An empty configuration leaves a single tab and no page for "taxi" to match.
  globalStore.set(initConfigAtom, {});
  await sandbox.control('flights/set', { source: 'VOTA' });
  await open();
  await search('taxi');
  await screen.findByText('No results found');
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  // Waited for, because the changed flight source can reach the screen after it has opened.
  await waitFor(() => expect(screen.queryByTestId('universal-search-scan-button')).toBeNull());
});
