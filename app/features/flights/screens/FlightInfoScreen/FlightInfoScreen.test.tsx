/*
 * Opens the flight screen inside the general stack against a simulated backend, and checks what is
 * shown, which requests went out and which route is current. Each test starts as a guest with
 * notifications granted and the airports loaded, then changes what it needs through faults, held
 * answers or the simulated network. Such a change must come before the step that it should affect.
 * Where a test expects something to be absent, it usually waits first for a sign that the work in
 * question is done, because a check made too early would pass for the wrong reason.
 */
import { StackActions } from '@react-navigation/native';
import { flightSourceAtom, flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { airportMetaAtom, transformAirport } from '@tarvo/core/domains/flights/metaAtoms';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { openDialogs, simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { airportRecords } from '@tarvo/sandbox/services/flights/airports';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { startAs } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlightInfoScreen } from './FlightInfoScreen';

const IDS = TEST_IDS.flightDetailPage;
const GET_FLIGHT = 'operatingFlightSegmentControllerGetFlightByIdentifier';
const ADD = 'bookmarkControllerAddBookmark';
const DELETE = 'bookmarkControllerDeleteBookmark';
/**
 * The day from which pickFlight takes its flights. The test of the returning flight expects the
 * day after it, so the two dates must change together.
 */
const DATE = '2031-05-10';

/**
 * Takes the first match, so two calls with the same argument give the same flight; tests that need
 * two flights ask for one departure and one arrival. Flights with a previousDisplayTime are passed
 * over.
 */
function pickFlight(arrival = false) {
  const flight = flightsOn(DATE).find(
    (candidate) => candidate.arrival === arrival && !candidate.previousDisplayTime,
  );
  if (!flight) throw new Error('The timetable is empty');
  return flight;
}

const open = (params: RouteParams['FlightInfoScreen'], os?: 'ios') =>
  openInGeneralStack('FlightInfoScreen', FlightInfoScreen, params, { os });

/**
 * Waits for the button to be enabled, because a press on a disabled one is silently ignored and
 * the test would fail much later. The element is looked up again after the wait, as a render may
 * have replaced it.
 */
async function press(testID: string) {
  await waitFor(() => expect(screen.getByTestId(testID)).toBeEnabled());
  await fireEvent.press(screen.getByTestId(testID));
}

/** Opens a flight and tracks it. With no recommendations loaded, that ends in the options sheet. */
async function track(params: RouteParams['FlightInfoScreen'], os?: 'ios') {
  await open(params, os);
  await press(IDS.trackFlight.TRACK_BUTTON);
  await screen.findByText('Untrack this flight');
}

/**
 * Reads the shared store and not the screen. A flight that the store does not hold gives
 * undefined, so an expectation of false also demands that the flight is there.
 */
const isStoredAsTracked = (id: string) => globalStore.get(flightsAtom).idMap?.[id]?.isTracked;

beforeEach(async () => {
  // Without this permission the request for notifications comes before the options sheet, and the
  // tests that wait for the options would stop there.
  simulatedPermissions.notifications.set('granted');
  globalStore.set(airportMetaAtom, { en: transformAirport(airportRecords('en')) });
  await startAs('guest');
});

describe('tracking', () => {
  test('sends the live-activity token, starts monitoring, and presets the list for the flight back', async () => {
    const { id, arrivalAirport } = pickFlight();
    await track({ flightId: id }, 'ios');

    // Matching against an array also checks its length, so this allows exactly one request.
    expect(sandbox.requests(ADD)).toMatchObject([{ body: { startToken: expect.any(String) } }]);
    expect(JSON.stringify(deviceLog('indoorMap.setEnableMonitoring'))).toContain(id);

    await press(IDS.trackFlight.departure.ADD_RETURNING_FLIGHT_BUTTON);
    await waitFor(() =>
      expect(currentRoute()).toMatchObject({ name: 'BottomTab', params: { screen: 'Flights' } }),
    );
    const list = getTransportFilterAtoms('flight');
    // The list is preset to the day after the flight's own, 2031-05-10, and the outbound flight's
    // destination becomes its airport filter.
    expect(globalStore.get(list.selectedDateAtom)).toBe('2031-05-11');
    expect(globalStore.get(list.selectedTabAtom)).toBe(2);
    expect(globalStore.get(flightListFilterSelectedAtom).airports).toEqual([arrivalAirport]);
  });

  test('the options wait behind the request for notifications', async () => {
    simulatedPermissions.notifications.set('blocked');
    await track({ flightId: pickFlight().id });
    // The helper has already seen the flight tracked, so the missing options are being held back
    // and are not merely late.
    expect(screen.queryByText('Add a returning flight')).toBeNull();

    await press(IDS.trackFlight.setting.MAYBE_LATER_BUTTON);
    expect(await screen.findByText('Add a returning flight')).toBeVisible();
  });

  // The last column is how many requests reach the backend. A refusal is not retried, hence 1; an
  // unknown network state is treated like being offline, hence 0.
  test.each([
    ['refused', () => sandbox.fault({ operation: ADD, status: 500 }), 1],
    ['offline', () => simulatedNetwork.set(false), 0],
    ['not known to be online', () => simulatedNetwork.set(null), 0],
  ])('says that it failed when %s', async (_, breakIt, requests) => {
    await open({ flightId: pickFlight().id });
    // The flight has to be loaded before anything breaks, since a network that is already off
    // would keep the button from ever becoming ready.
    await waitFor(() => expect(screen.getByTestId(IDS.trackFlight.TRACK_BUTTON)).toBeEnabled());
    await act(breakIt);
    await press(IDS.trackFlight.TRACK_BUTTON);

    expect(await screen.findByText("We couldn't track this flight. Please try again.")).toBeOnTheScreen();
    expect(sandbox.requests(ADD)).toHaveLength(requests);
  });

  test('reaches the tracked flights although the traveller has left', async () => {
    const answer = sandbox.hold({ operation: ADD });
    await open({ flightId: pickFlight().id });
    await press(IDS.trackFlight.TRACK_BUTTON);
    // Leaves while the answer is still held, so everything that follows runs without the screen.
    await act(() => navigationRef.dispatch(StackActions.pop()));

    answer();
    await waitFor(() => expect(sandbox.requests(ADD)).toMatchObject([{ status: 200 }]));
    // The bookmarks are asked for again after the answer, which is how the tracked flights learn
    // of the new one.
    await waitFor(() => expect(sandbox.requests('bookmarkControllerGetBookmarks')).not.toHaveLength(0));
    expect(currentRoute()?.name).toBe('BottomTab');
  });

  test('offers nothing over another flight, which a link opens in its place', async () => {
    const [first, second] = [pickFlight(), pickFlight(true)];
    const openLink = () => act(() => navigationRef.navigate('FlightInfoScreen', { flightId: second.id }));
    await track({ flightId: first.id });
    // The offer must be on the screen before the link opens, or its absence afterwards would prove
    // nothing.
    await screen.findByText('Add a returning flight');
    await openLink();
    await waitFor(() => expect(screen.queryByText('Add a returning flight')).toBeNull());
  });

  test('an answer that comes when a link has opened another flight offers nothing there', async () => {
    const [first, second] = [pickFlight(), pickFlight(true)];
    const answer = sandbox.hold({ operation: ADD });
    await open({ flightId: first.id });
    await press(IDS.trackFlight.TRACK_BUTTON);
    await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: second.id }));
    answer();
    // Both waits are needed: once the store is updated and the bookmarks are asked for again, the
    // late answer has been dealt with, and an offer would have had its chance to appear.
    await waitFor(() => expect(isStoredAsTracked(first.id)).toBe(true));
    await waitFor(() => expect(sandbox.requests('bookmarkControllerGetBookmarks')).not.toHaveLength(0));
    expect(screen.queryByText('Add a returning flight')).toBeNull();
  });

  test('stops at 35 flights', async () => {
    const bookmarkList = Array.from({ length: 35 }, (_, index) => ({ id: `f${index}`, type: 'FLIGHT' }));
    sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList } });
    // Filling the cache makes the 35 flights known at the first press, and the fault above gives
    // the same list to any later request, so a refetch cannot lower the count.
    testQueryClient().setQueryData(['bookmarkQuery', 'flight', false], { bookmarkList });
    await open({ flightId: pickFlight().id });
    await press(IDS.trackFlight.TRACK_BUTTON);

    expect(
      screen.getByText("You've reached the maximum number of flights that can be tracked"),
    ).toBeOnTheScreen();
    expect(sandbox.requests(ADD)).toHaveLength(0);
  });

  test('a departed flight can be neither tracked nor linked', async () => {
    const flight = aFlight('gone', { arrival: true, statusLabel: 'Flight_Status_Departed' });
    sandbox.fault({ operation: GET_FLIGHT, data: { flight } });
    await open({ flightId: 'gone' });
    // The helper insists on an enabled button, so this also shows that the header's baggage button
    // stays active and explains itself, whereas the track button is disabled.
    await press(IDS.header.LIKE_ICON);

    expect(screen.getByText('Unsuccessful linking')).toBeVisible();
    expect(screen.getByTestId(IDS.trackFlight.TRACK_BUTTON)).toBeDisabled();
    expect(screen.queryByTestId(IDS.trackFlight.TRACK_BUTTON_AND_TRACK_BAG)).toBeNull();
  });

  test('the list can ask for it', async () => {
    await open({ flightId: pickFlight().id, autoTrack: true });
    await screen.findByText('Untrack this flight');
    expect(sandbox.requests(ADD)).toHaveLength(1);
  });

  test("a link's query cannot", async () => {
    // Values from a query are strings, so autoTrack arrives as '1' and not as true. Waiting for
    // the weather below makes sure that the flight has loaded before the requests are counted.
    await open(Object.fromEntries(new URLSearchParams({ flightId: pickFlight().id, autoTrack: '1' })));
    await screen.findByTestId(IDS.travelTips.WEATHER);
    expect(sandbox.requests(ADD)).toHaveLength(0);
  });

  test('a failed untrack leaves the flight tracked, in the lists too', async () => {
    const { id } = pickFlight();
    await track({ flightId: id });
    // Tracking ends with the options sheet open; it is closed first so that the page's own button
    // can be used.
    await press(IDS.trackFlight.CROSS_ICON);
    // Fails one deletion only, so the second attempt below goes through and the total comes to 2.
    sandbox.fault({ operation: DELETE, status: 500, times: 1 });

    await press(IDS.trackFlight.TRACK_BUTTON);
    await press(IDS.trackFlight.UNTRACK_FLIGHT_BUTTON);
    await screen.findByText(/something went wrong/);
    expect(isStoredAsTracked(id)).toBe(true);

    await press(IDS.trackFlight.TRACK_BUTTON);
    await press(IDS.trackFlight.UNTRACK_FLIGHT_BUTTON);
    await waitFor(() => expect(sandbox.requests(DELETE)).toHaveLength(2));
    expect(isStoredAsTracked(id)).toBe(false);
    expect(await screen.findByText('Track this flight')).toBeVisible();
  }, 30_000);

  test('a flight opened by number and time is tracked under its id', async () => {
    const { id, operatingAirlineFlightNumber: flightNO, displayTime } = pickFlight();
    // Joins day and time into one value: a flight at 08:30 gives 2031-05-10T08:30. The route
    // carries no id, so the id in the request must come from the flight that was found.
    await track({ flightNO, flightSchedule: `${DATE}T${displayTime}` });
    expect(JSON.stringify(sandbox.requests(ADD))).toContain(id);
  });
});

describe('baggage tags', () => {
  test('offers that arrive while a tag is chosen are shown after it', async () => {
    const operation = 'recommendationEngineControllerGetCarouselRecommendations';
    // The delay keeps the recommendations under way while the traveller goes on to the tag screen.
    sandbox.fault({ operation, delayMs: 800 });
    await open({ flightId: pickFlight(true).id });
    await press(IDS.trackFlight.TRACK_BUTTON_AND_TRACK_BAG);
    await press(IDS.trackFlight.luggoModal.PROCEED_BUTTON);
    await waitFor(() => expect(testQueryClient().isFetching({ queryKey: [operation] })).toBe(0));
    // The screen hears of the answer in the next task.
    await act(() => new Promise<void>((resolve) => setTimeout(resolve)));

    // The tag screen gets its callback as a route parameter, and calling it stands for finishing
    // there. If the parameter were missing, the call would throw and fail the test.
    await act(() => Reflect.get(currentRoute()?.params ?? {}, 'onTrackBaggageSuccess')(false));
    expect(currentRoute()?.name).toBe('FlightBookmarkSuccessScreen');
  });

  test('tracking with a bag leads through the tag screen and back to the options', async () => {
    // With the recommendations failing there are no offers to show, so the way back leads to the
    // options instead.
    sandbox.fault({ operation: 'recommendationEngineControllerGetCarouselRecommendations', status: 500 });
    await open({ flightId: pickFlight(true).id });
    await press(IDS.trackFlight.TRACK_BUTTON_AND_TRACK_BAG);
    await press(IDS.trackFlight.luggoModal.PROCEED_BUTTON);
    expect(currentRoute()?.name).toBe('LuggoTrackBaggageScreen');
    expect(screen.queryByText('Add a connecting flight')).toBeNull();

    await act(() => Reflect.get(currentRoute()?.params ?? {}, 'onTrackBaggageSuccess')(false));
    expect(currentRoute()?.name).toBe('FlightInfoScreen');
    expect(await screen.findByText('Add a connecting flight')).toBeVisible();
  });

  test.each([
    [200, 'Your Luggo has been unlinked from this flight.'],
    [500, /went wrong/],
  ])('unlinking that is answered %d is reported', async (status, message) => {
    const { id } = pickFlight(true);
    const linkedFlight = { flightIdentifier: id, linkStatus: 'ASSOCIATION_SUCCESS' };
    // The flight's own page links to the airport here, and the search to where the flight comes from.
    const tags = ['QVX', 'XVN'].map((viaAirport) => ({
      id: `followed-to-${viaAirport}`,
      style: 'RFID',
      linkedFlight: { ...linkedFlight, viaAirport },
    }));
    // Both tags belong to the same flight but differ in viaAirport, so unlinking has to cover each
    // with its own airport.
    sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', data: { tags } });
    sandbox.fault({ operation: 'luggoControllerDeleteFlightLink', status });
    await open({ flightId: id });
    await screen.findByText('Bag tracked');
    await press(IDS.header.LIKE_ICON);
    await fireEvent.press(screen.getByText('Unlink'));

    await screen.findByText(message);
    // Expects one request per tag, in order, such as followed-to-QVX/flight-links/, the flight's
    // id and /QVX. This holds for status 500 too, so a first failure must not stop the second
    // request.
    expect(sandbox.requests('luggoControllerDeleteFlightLink').map(({ path }) => path)).toEqual(
      tags.map((tag) =>
        expect.stringMatching(`${tag.id}/flight-links/${id}/${tag.linkedFlight.viaAirport}$`),
      ),
    );
  });
});

test('a flight opens although the last list came from the fallback source, once the main one is back', async () => {
  // Only the app's memory of the source is changed; the backend still answers from the main one,
  // which the screen has to find out for itself.
  globalStore.set(flightSourceAtom, 'VOTA');
  await open({ flightId: pickFlight().id });
  await waitFor(() => expect(globalStore.get(flightSourceAtom)).toBe('ASI'));
  expect(openDialogs.get()).toEqual([]);
});

/**
 * Changes both the remembered source and the backend, so that asking again does not lead back to
 * the main one.
 */
async function fallBack() {
  globalStore.set(flightSourceAtom, 'VOTA');
  await sandbox.control('flights/set', { source: 'VOTA' });
}

test.each([
  ['the fallback source', fallBack, /technical reasons/],
  ['a conflict', () => sandbox.fault({ operation: GET_FLIGHT, status: 409 }), /technical reasons/],
  ['a missing flight', () => sandbox.fault({ operation: GET_FLIGHT, status: 404 }), /can't show this flight/],
])('%s gives one alert, which goes back', async (_, breakIt, message) => {
  const { id } = pickFlight();
  await breakIt();
  await open({ flightId: id });
  await waitFor(() => expect(simulatedDialogs.front()?.message).toMatch(message));
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
  // Dropping and restoring the network, once all requests have settled, invites the queries to run
  // again. The alert must not be doubled by a second failure.
  await act(() => simulatedNetwork.set(false));
  await act(() => simulatedNetwork.set(true));
  expect(openDialogs.get()).toHaveLength(1);

  await act(() => simulatedDialogs.press('OK'));
  expect([currentRoute()?.name, openDialogs.get()]).toEqual(['BottomTab', []]);
});

test.each([
  ['XVN', 1],
  ['QVS', 0],
])('a departure to %s asks for %d exchange rates', async (arrivalAirport, count) => {
  sandbox.fault({ operation: GET_FLIGHT, data: { flight: aFlight('out', { arrivalAirport }) } });
  await open({ flightId: 'out' });
  // The rate's request is counted only after the page has its content; for QVS the expected 0
  // would otherwise hold before anything was loaded.
  await screen.findByTestId(IDS.travelTips.WEATHER);
  expect(sandbox.requests('exchangeRateControllerGetExchangeRate')).toHaveLength(count);
});

test('a flight opened offline comes once online, and no alert covers it', async () => {
  simulatedNetwork.set(false);
  await open({ flightId: pickFlight().id });
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
  // Slows the flight's answer, so there is a stretch of being online without a flight in which a
  // premature alert would show itself.
  sandbox.fault({ operation: GET_FLIGHT, delayMs: 300 });
  await act(() => simulatedNetwork.set(true));
  await screen.findByTestId(IDS.travelTips.WEATHER);
  expect(openDialogs.get()).toEqual([]);
});

test('a flight opened by number and time is asked for each minute, like any other', async () => {
  // Must come before the screen opens, so that its timers are created on the simulated clock.
  jest.useFakeTimers();
  const { operatingAirlineFlightNumber: flightNO, displayTime } = pickFlight();
  await open({ flightNO, flightSchedule: `${DATE}T${displayTime}` });
  await passTime(1000);
  const countRequests = () =>
    sandbox.requests('operatingFlightSegmentControllerGetFlightListByFilter').length;
  // Counted after the first second, when the opening requests are over. One further minute may
  // then add exactly one.
  const before = countRequests();
  await passTime(60_000);
  expect(countRequests()).toBe(before + 1);
});

test('a link without its time finds no flight, and asks for none', async () => {
  await open({ flightNO: 'Q7101' });
  await waitFor(() => expect(simulatedDialogs.front()?.message).toMatch(/can't show this flight/));
  // Returning to the foreground is a usual moment for refetching, so this checks that the
  // incomplete link stays without requests then too.
  await act(() => simulatedAppState.set('background'));
  await act(() => simulatedAppState.set('active'));
  expect(JSON.stringify(sandbox.requests())).not.toContain('operatingFlightSegment');
});

test('a link to "constructor" finds no flight, and its alert closes none that another link opens', async () => {
  // A plain object inherits constructor from its prototype, so looking up that id in the empty map
  // yields a function and not undefined. The screen must not take it for a flight.
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: {} }));
  await open({ flightId: 'constructor' });
  await waitFor(() => expect(simulatedDialogs.front()?.message).toMatch(/can't show this flight/));

  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: pickFlight().id }));
  await screen.findByTestId(IDS.travelTips.WEATHER);
  // This alert belongs to the failed link. Its OK button normally goes back, but here that would
  // close the flight opened since.
  await act(() => simulatedDialogs.press('OK'));
  expect(screen.getByTestId(IDS.travelTips.WEATHER)).toBeOnTheScreen();
  expect(currentRoute()?.name).toBe('FlightInfoScreen');
});

test('the airlines can be contacted only once the flight is known', async () => {
  sandbox.fault({ operation: GET_FLIGHT, status: 404 });
  await open({ flightId: pickFlight().id });
  await waitFor(() => expect(simulatedDialogs.front()).toBeDefined());

  // The alert is already up, so the button is disabled because the flight is missing and not
  // because it is still loading.
  expect(screen.getByTestId(IDS.underFlightCard.CONTACT_AIRLINE_TAP)).toBeDisabled();
});

test('a link to the flight that is already open shows its new gate', async () => {
  const { id } = pickFlight();
  await open({ flightId: id });
  await screen.findByTestId(IDS.travelTips.WEATHER);

  // Changes the gate behind the open page's back; navigating to the same id must then fetch the
  // flight again.
  await sandbox.control('flights/change', { id, gate: 'G523' });
  await act(() =>
    navigationRef.navigate('GeneralStack', { screen: 'FlightInfoScreen', params: { flightId: id } }),
  );

  expect(await screen.findByText('G523')).toBeOnTheScreen();
});

test('the back gesture returns to the list that the flight was opened from', async () => {
  await open({ flightId: pickFlight().id, isFromFlightList: true });
  await screen.findByTestId(IDS.travelTips.WEATHER);
  // Popping the route skips the header's back button, so the way back to the list cannot depend on
  // that button's handler.
  await act(() => navigationRef.dispatch(StackActions.pop()));

  expect(currentRoute()?.params).toEqual({
    screen: 'Flights',
    params: { type: 'flight', refetchOnFocus: false },
  });
});

test('an arrival shows its belts on the map, and hides stand and hall while offline', async () => {
  // The belts come as one text and are split and padded to two digits for the map, so 5,12 becomes
  // baggage_05 and baggage_12. The hall is shown in capitals.
  const flight = aFlight('in', { arrival: true, baggageBelt: '5,12', baggageHall: 'a', parkingStand: 'S43' });
  sandbox.fault({ operation: GET_FLIGHT, data: { flight } });
  await open({ flightId: 'in' });
  await screen.findByText('Hall A');

  await act(() => simulatedNetwork.set(false));
  expect(screen.queryByText(/Hall A|S43/)).toBeNull();

  // Still offline at this point: the belts stay available on the map although stand and hall are
  // hidden.
  await press(IDS.flightCard.GATE_OR_BAGGAGE_MAP_ICON);
  expect(currentRoute()?.params).toEqual({
    screen: 'MapScreen',
    params: { poiIds: ['baggage_05', 'baggage_12'] },
  });
});
