/*
 * Runs the flight list in a real navigation stack against canned answers and a fake clock that
 * starts at 10:00. Most tests open the list with openList, wait for the whole day and then compare
 * the flight numbers on the cards. Where the screen cannot tell whether rows were written again,
 * the tests compare the stored row object by identity. Time is moved by hand, so each pause can be
 * checked just before and just after it ends.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { flightSourceAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { syncFlights } from '@tarvo/core/domains/flights/syncFlights';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { pressBackKey } from '@tarvo/platform/backKey/index.web';
import { simulatedPull } from '@tarvo/platform/pullToRefresh/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { FlightListScreen } from './FlightListScreen';

/**
 * The number is also the operating number, by which shownNumbers tells the cards apart. The fields
 * come last and can override the defaults.
 */
const flight = (number: string, displayTime: string, fields?: Partial<OperatingFlightSegment>) =>
  aFlight(number, { operatingAirlineFlightNumber: number, displayTime, ...fields });

/**
 * At 10:00 the first two flights are past and Q7103 is next. Z4202 is the sole arrival, and Z4204
 * has moved from 12:30 to 13:05.
 */
const DAY = [
  flight('Q7101', '08:00'),
  flight('Z4202', '09:30', { arrival: true }),
  flight('Q7103', '10:30', { gate: '23', statusLabel: 'flight_status_estimated_at' }),
  flight('Z4204', '13:05', { previousDisplayDate: '2031-05-10', previousDisplayTime: '12:30' }),
];

function serve(flights: OperatingFlightSegment[], flightSource = 'ASI') {
  // The two times differ by a minute, so a test can tell which of them is on screen.
  const lastUpdatedTime = { departure: '2031-05-10T09:58:00+08:00', arrival: '2031-05-10T09:59:00+08:00' };
  // Earlier answers are dropped first, so a second call replaces the day that is served.
  sandbox.clearFaults();
  sandbox.fault({
    operation: 'operatingFlightSegmentControllerGetFlightListByFilter',
    data: { flights, flightSource, lastUpdatedTime },
  });
}

/**
 * lastSource is on record before the screen opens, while source arrives with the answer, so a test
 * can let the two differ.
 */
async function openList(flights = DAY, source = 'ASI', lastSource = 'ASI') {
  // The clock is set before rendering, because the opening position depends on the time.
  jest.useFakeTimers({ now: new Date('2031-05-10T10:00:00+08:00') });
  globalStore.set(flightSourceAtom, lastSource);
  serve(flights, source);
  await renderInStack('FlightListScreen', FlightListScreen, {
    leadsTo: ['FlightInfoScreen', 'PlaceholderScreen'],
  });
}

/**
 * The query form gives an empty list when there are no cards, which expectShown can compare while
 * it waits.
 */
const shownNumbers = () =>
  screen.queryAllByTestId('transportCard_operatingNumber_text').map((text) => text.props.children);
const expectShown = (...numbers: string[]) => waitFor(() => expect(shownNumbers()).toEqual(numbers));
const expectWholeDay = () => expectShown('Q7101', 'Z4202', 'Q7103', 'Z4204');
const input = () => screen.getByTestId('transportSearch_search_inputText');
const storedRows = () => globalStore.get(getTransportDataAtoms('flight').filteredDataAtom);

async function submit(text: string) {
  await fireEvent.changeText(input(), text);
  await fireEvent(input(), 'submitEditing');
}

test('the day opens at the next flight, and the tabs split it', async () => {
  await openList();
  await expectWholeDay();
  // Item 0 is the next flight at 10:30, not the first of the day. The two earlier ones are in the
  // list as well.
  expect(screen.getByTestId('flightsListing_flightCard_item_0')).toHaveTextContent(
    /Q7103.*Gate 23.*Estimated at 10:30/,
  );
  // The old and the new time stand side by side, and their texts are joined without a space.
  expect(
    within(screen.getByTestId('flightsListing_flightCard_item_1')).getByTestId('transportCard_time_text'),
  ).toHaveTextContent('12:3013:05');

  await fireEvent.press(screen.getByRole('tab', { name: 'Arrivals' }));
  await expectShown('Z4202');
});

test('the first answer of all keeps the day that another screen has chosen', async () => {
  const { selectedDateAtom, isDatePresetAtom } = getTransportFilterAtoms('flight');
  globalStore.set(selectedDateAtom, '2031-05-12');
  globalStore.set(isDatePresetAtom, true);
  await openList(DAY, 'ASI', '');
  // Longer than the 3000 ms for which a change of source hides the list, so a change of day would
  // have shown by now.
  await passTime(4000);
  expect(globalStore.get(flightSourceAtom)).toBe('ASI');
  expect(screen.getByRole('tab', { name: '12 Mon' })).toBeSelected();
});

test('a sync that swaps a flight changes the rows, and one that changes none leaves the list alone', async () => {
  await openList();
  await expectWholeDay();
  const rows = storedRows();
  await act(() => syncFlights());
  await passTime(1000);
  // The same object means that nothing was written, as the new rows equalled the old ones.
  expect(storedRows()).toBe(rows);

  // Q7999 takes the place of Z4204, so the number of rows stays at four.
  serve([...DAY.slice(0, 3), flight('Q7999', '14:00')]);
  await act(() => syncFlights());
  await expectShown('Q7101', 'Z4202', 'Q7103', 'Q7999');
  // Or the list would jump to now while somebody reads it.
  expect(storedRows().occasion).toBe(rows.occasion);
});

test('rows that changed behind a flight detail are shown on the return', async () => {
  await openList();
  await expectWholeDay();
  await fireEvent.press(screen.getByRole('tab', { name: 'Departures' }));
  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: 'Q7103' }));
  // Z4204 is dropped while the detail screen covers the list. Of the three departures two are
  // left, and the chosen tab must still hold on the return.
  serve(DAY.slice(0, 3));
  await act(() => syncFlights());
  await passTime(2000);

  await act(() => navigationRef.goBack());
  await expectShown('Q7101', 'Q7103');
});

test('a return from the scanner moves the list to now, and no later one does', async () => {
  await openList();
  await expectWholeDay();
  async function returnFromFlight() {
    await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: 'Q7103' }));
    await act(() => navigationRef.goBack());
    await passTime(500);
    return storedRows();
  }
  const rows = storedRows();
  // The list is in front here, so the param lands on its own route.
  await act(() => navigationRef.dispatch(CommonActions.setParams({ suspended: true })));
  const writtenAgain = await returnFromFlight();
  // The records are the same, so a new object shows that the return itself caused the write.
  expect(writtenAgain).not.toBe(rows);
  // The first return used up the param, so the second leaves the rows alone.
  expect(await returnFromFlight()).toBe(writtenAgain);
});

test('turning to anything else resets the tab and the search, and so does closing the list', async () => {
  await openList();
  await expectWholeDay();
  await submit('q7103');
  await fireEvent.press(screen.getByRole('tab', { name: 'Departures' }));
  await expectShown('Q7103');

  // A flight detail leaves the tab as it was, but this screen is something else and resets it.
  await act(() => navigationRef.navigate('PlaceholderScreen'));
  await act(() => navigationRef.goBack());
  await expectWholeDay();

  await fireEvent.press(screen.getByRole('tab', { name: 'Arrivals' }));
  await act(() => navigationRef.dispatch(StackActions.replace('PlaceholderScreen')));
  // The list is gone from the screen after the replace, so the atom is read instead.
  expect(globalStore.get(getTransportFilterAtoms('flight').selectedTabAtom)).toBe(0);
});

test('a sole suggestion becomes a chip after a pause, and the search key keeps it as a recent search', async () => {
  await openList();
  await expectWholeDay();
  await fireEvent.changeText(input(), 'z4204');
  // The pause lasts 2000 ms. At 1900 the text is still there, and 100 later it has turned into a
  // chip and left the input empty.
  await passTime(1900);
  expect(input()).toHaveDisplayValue('z4204');
  await passTime(100);
  expect(input()).toHaveDisplayValue('');
  await expectShown('Z4204');

  // Submitting with the chip in place stores it, which is what the recent search at the end relies
  // on.
  await fireEvent(input(), 'submitEditing');
  await fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  await fireEvent(input(), 'focus');
  await expectWholeDay();
  // With neither text nor chip, the search key just closes the landing page.
  await fireEvent(input(), 'submitEditing');
  await waitFor(() => expect(screen.queryByTestId('transportSearch_landingPage_pageView')).toBeNull());
  await fireEvent(input(), 'focus');
  await fireEvent.press(screen.getByTestId(/recentSearchItem_.*Z4204$/));
  await expectShown('Z4204');
});

test('a recent search for a status finds the same flights again', async () => {
  await openList();
  await expectWholeDay();
  // The trailing blank does not spoil the match, and the search is kept as Active. Z4204 is the
  // one flight left out.
  await submit('active ');
  await expectShown('Q7101', 'Z4202', 'Q7103');

  await fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  await expectWholeDay();
  await fireEvent(input(), 'focus');
  await fireEvent.press(screen.getByTestId(/recentSearchItem_.*Active$/));
  await expectShown('Q7101', 'Z4202', 'Q7103');
});

test('a second time range replaces the first with a reminder, and the back key undoes what came after', async () => {
  await openList();
  await expectWholeDay();
  // Z4204 is found by its earlier time of 12:30, as 13:05 lies outside the range.
  await submit('12:00 - 12:45');
  expect(screen.queryByText(/Only one time range/)).toBeNull();
  await expectShown('Z4204');

  // Hours of one digit and a dash without blanks are read too. The range holds just Q7101 at
  // 08:00.
  await submit('8:00-9:00');
  expect(screen.getByText(/Only one time range/)).toBeOnTheScreen();
  await passTime(4000);
  expect(screen.queryByText(/Only one time range/)).toBeNull();
  await expectShown('Q7101');

  // The focus opens the overlay with the 8:00-9:00 range in force. Clearing happens inside it, so
  // going back brings that range back.
  await fireEvent(input(), 'focus');
  await fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  await expectWholeDay();
  await act(() => expect(pressBackKey()).toBe(true));
  await expectShown('Q7101');
});

test('a search covers the list once there is something to show, and says only after a pause that it found nothing', async () => {
  await openList();
  await expectWholeDay();
  // With no text and no recent searches there is nothing to show, so the focus alone opens no
  // overlay.
  await fireEvent(input(), 'focus');
  expect(screen.queryByTestId('transportSearch_landingPage_pageView')).toBeNull();
  await fireEvent(input(), 'blur');
  // With the overlay closed, the list does not claim the key.
  expect(pressBackKey()).toBe(false);
  await submit('zzzz');
  // The notice is due after 1000 ms, so it is absent at 900 and present 100 later.
  await passTime(900);
  expect(screen.queryByTestId('flightSearch_noResultFound_pageView')).toBeNull();
  await passTime(100);
  expect(screen.getByTestId('flightSearch_noResultFound_pageView')).toBeOnTheScreen();
  expect(JSON.stringify(deviceLog('analytics'))).toMatch(/flight_search_query_result.*"term":"zzzz"/);
});

test('the fallback list keeps its tabs with flights in one direction only, heeds no filter, and stays during a pull', async () => {
  // In the ordinary list this filter would hide Z4202, whose airline is another one.
  globalStore.set(flightListFilterSelectedAtom, (filter) => ({ ...filter, airlines: ['Q7'] }));
  await openList([flight('Z4202', '11:30', { id: '', arrival: true, votaStatusLabel: 'On time' })], 'VOTA');
  await screen.findByText(/Flight updates are unavailable/);
  // This is the departure time of the answer. The arrival time, one minute later, shows once the
  // tab is changed.
  expect(screen.getByText('Last updated: May 10, 2031, 09:58')).toBeOnTheScreen();

  await act(() => navigationRef.navigate('PlaceholderScreen'));
  await act(() => navigationRef.goBack());
  // The tab is there and selected although the sole flight is an arrival.
  expect(screen.getByRole('tab', { name: 'Departures' })).toBeSelected();
  await fireEvent.press(screen.getByRole('tab', { name: 'Arrivals' }));
  await expectShown('Z4202');
  expect(screen.getByText('Last updated: May 10, 2031, 09:59')).toBeOnTheScreen();
  expect(screen.getByText('May 10, 2031, 11:30')).toBeOnTheScreen();
  // A fallback card cannot be pressed, so no button bears the flight's number.
  expect(screen.queryByRole('button', { name: /Z4202/ })).toBeNull();

  // The answer takes 20 seconds, so the check after two falls within the refresh. The flight must
  // stay, as a list with items does not count as loading.
  sandbox.fault({ operation: 'operatingFlightSegmentControllerGetFlightListByFilter', delayMs: 20_000 });
  await act(() => simulatedPull.emit(undefined));
  await passTime(2000);
  expect(shownNumbers()).toEqual(['Z4202']);
  // Lets the delayed answer arrive before the test ends.
  await passTime(20_000);
});
