/*
 * Drives the whole screen against the sandbox, both with a search for a flight and with a flight
 * given in the route's params. Faults set the answers to requests, simulated dialogs and
 * permissions play the phone, and the requests that the sandbox received show what was linked.
 * openSearch brings a test to the loaded flights, after which it chooses one and presses tags. A
 * fault has to be set before the step that sends its request.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { MINUTE_MS } from '@tarvo/core/dates/units';
import { inDeviceZone, inHomeZone } from '@tarvo/core/dates/zones';
import { turnSimulatedPicker } from '@tarvo/platform/dateTimePicker/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { startAs } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';
import { beAway, press } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { range } from 'es-toolkit';
import { LuggoTrackBaggageScreen } from './LuggoTrackBaggageScreen';

const FLIGHTS = 'operatingFlightSegmentControllerGetFlightListByFilter';
const LINK = 'luggoControllerPostFlightLinks';
const backpack = SAMPLE_TAGS.unlinked.id;
const dayIn = (days: number) => inHomeZone().add(days, 'day').format('YYYY-MM-DD');

/** In the sandbox XVN reads both models, XSK only Pro tags, XJA only basic ones, and XYU neither. */
const departure = (number: string, fields?: Partial<OperatingFlightSegment>) =>
  aFlight(number, { operatingAirlineFlightNumber: number, displayDate: dayIn(1), ...fields });
/**
 * Tests pick from this list by position: ZZ1 has to stay first and ZZ4, the one with four stops,
 * last.
 */
const flights = [
  departure('ZZ1'),
  departure('ZZ2', { arrivalAirport: 'XSK' }),
  departure('ZZ3', { statusLabel: 'flight_status_departed' }),
  departure('ZZ5', { statusLabel: 'flight_status_canceled' }),
  departure('ZZ4', {
    ports: ['XYU', 'XSK', 'XJA', 'XVN'].map((viaAirport, index) => ({
      viaAirport,
      viaSequencePosition: index + 1,
    })),
  }),
];

const done = () => screen.getByTestId(/trackBaggage_button/);
const expectErrorAlert = () => waitFor(() => expect(simulatedDialogs.front()?.message).toBe('Unknown Error'));

/**
 * The picker works with a moment in the device's zone, so the home-zone day is read again there.
 * It has to be open before it is turned, and turned before OK confirms the day.
 */
async function pickDay(days: number) {
  await fireEvent.press(await screen.findByRole('button', { name: /Arrival flight date/ }));
  await act(async () => {
    turnSimulatedPicker(inDeviceZone(dayIn(days)).toDate());
    simulatedDialogs.press('OK');
  });
}

async function choose(number: string) {
  await fireEvent.changeText(screen.getByTestId(/flightSearch_input/), number);
  await press(number);
}

/**
 * Opens the screen without params, which leads to the search, and returns once tomorrow's flights
 * have loaded. The answer names no day, so picking another one brings the same list until a test
 * sets a new fault.
 */
async function openSearch(day = flights) {
  const data = { flights: day };
  sandbox.fault({ operation: FLIGHTS, data });
  await startAs('mira');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen);
  await pickDay(1);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
}

// Backpack is a basic tag and Trunk a Pro one. ZZ1 takes both, but XSK, where ZZ2 lands, reads Pro
// tags alone, so a single link request is left of the two tags pressed.
test('a change of flight drops the tags that cannot go on it', async () => {
  // The sandbox would refuse a flight that is not in its timetable.
  sandbox.fault({ operation: LINK, data: {} });
  await openSearch();
  await choose('ZZ1');
  await press('backpack');
  await press('Trunk');
  await choose('ZZ2');
  await press('Done');
  await press('Maybe later');

  await screen.findByText(/^Trunk is now linked to flight ZZ2/);
  expect(sandbox.requests(LINK)).toMatchObject([{ body: { identifier: 'ZZ2', viaAirport: 'XSK' } }]);
  await waitFor(() => expect(sandbox.requests('bookmarkControllerAddBookmark')).toHaveLength(1));
});

// Only the day changes between the two looks at Done, so its going disabled shows that the flight
// was dropped. The typed text outlives a change of day.
test('another day forgets the flight, and one that has left or been cancelled cannot be chosen', async () => {
  await openSearch();
  await choose('ZZ1');
  await press('backpack');
  expect(done()).toBeEnabled();
  await pickDay(2);
  expect(done()).toBeDisabled();

  await pickDay(1);
  await choose('ZZ3');
  await screen.findByText('Unable to link flight as the flight has arrived / departed');
  await choose('ZZ5');
  await screen.findByText('Unable to link flight as the flight has been cancelled');
  expect(done()).toBeDisabled();
  await pickDay(2);
  expect(screen.getByTestId(/flightSearch_input/)).toHaveDisplayValue('ZZ5');
});

// `range` leaves out its end, so these are 200 flights, ZZ100 to ZZ299, and a text in small
// letters finds them. Rows far from the visible part are not drawn.
test('a text that finds a whole day of flights draws only those near now', async () => {
  await openSearch(range(100, 300).map((number) => departure(`ZZ${number}`)));
  await fireEvent.changeText(screen.getByTestId(/flightSearch_input/), 'zz');
  await screen.findByText('ZZ100');
  expect(screen.getAllByTestId(/flightListItem_/).length).toBeLessThan(60);
});

// The fault comes after the first day has loaded, so it is day 9 that fails. An empty result would
// claim that there is no ZZ1; another try has to be offered instead.
test('flights that could not be loaded are not said to be missing', async () => {
  await openSearch();
  sandbox.fault({ operation: FLIGHTS, status: 504 });
  await pickDay(9);
  await fireEvent.changeText(screen.getByTestId(/flightSearch_input/), 'ZZ1');
  await screen.findByRole('button', { name: 'Try Again' });
});

// The second press finds the button as it was drawn before the first, so the guard against a
// double link cannot rest on the button being disabled or loading.
test('Done pressed twice at once links and tracks the flight once', async () => {
  sandbox.fault({ operation: LINK, data: {} });
  // With the permission granted, Done links at once; without it a sheet comes in between, which
  // other tests leave with "Maybe later".
  simulatedPermissions.notifications.set('granted');
  await openSearch();
  await choose('ZZ1');
  await press('backpack');
  // Nothing is drawn between the two.
  await act(async () => {
    await fireEvent.press(done());
    await fireEvent.press(done());
  });
  await screen.findByText(/^backpack is now linked to flight ZZ1/);
  await waitFor(() => expect(sandbox.requests('bookmarkControllerAddBookmark')).toHaveLength(1));
  expect(sandbox.requests(LINK)).toHaveLength(1);
});

// Each row holds a stop, its city, the tag that is read there and the one that is not. XYU reads
// neither model, so that stop cannot be pressed in either run.
test.each([
  ['XSK', 'Skarnes Bay', /Trunk/, /backpack/],
  ['XJA', 'Jalvani', /backpack/, /Trunk/],
])(
  'whoever gets off at %s, %s, is offered the tags that are read there',
  async (code, city, read, unread) => {
    await openSearch();
    await choose('ZZ4');
    expect(await screen.findByRole('button', { name: 'XYU' })).toBeDisabled();
    await press(code);
    expect(screen.getByDisplayValue(`ZZ4 10:00 to ${city}`)).toBeVisible();
    expect(screen.getByRole('checkbox', { name: read })).toBeEnabled();
    expect(screen.getByRole('checkbox', { name: unread })).toBeDisabled();
  },
);

// Settling is held so that the change of link is still pending when Done is pressed. The check has
// to cover the way through the notification sheet too, or the request would go out from there.
test('"Maybe later" also waits for a pending change of link', async () => {
  await sandbox.control('tags/settling', { outcome: 'hold' });
  await sandbox.control('tags/link', {
    tagId: SAMPLE_TAGS.linked.id,
    link: { linkStatus: 'DISSOCIATION_SENT' },
  });
  await openSearch();
  await choose('ZZ1');
  await press('Weekender');
  await press('Done');
  await press('Maybe later');

  await screen.findByText('Flight link status change pending');
  expect(sandbox.requests(LINK)).toEqual([]);
});

test('a refused link empties the selection', async () => {
  sandbox.fault({ operation: LINK, status: 400 });
  simulatedPermissions.notifications.set('granted');
  await openSearch();
  await choose('ZZ1');
  await press('backpack');
  await press('Done');
  await expectErrorAlert();
  expect(screen.getByRole('checkbox', { name: /backpack/ })).not.toBeChecked();
  await waitFor(() =>
    expect(deviceDetails('analytics.logEvent')).toMatchObject([
      { name: 'open_screen', parameters: { screen_name: 'Link Tag' } },
      { name: 'button_tap', parameters: { screen_name: 'Select Flight', button_name: 'Search' } },
      { name: 'button_tap', parameters: { screen_name: 'Link Tag', button_name: 'Proceed' } },
      { name: 'error_states_error', parameters: { message: 'Error: Failed to post flight links' } },
    ]),
  );
});

test('when one of two links is refused, the other is said to hold', async () => {
  // The lasting answer is set first and the single refusal after it: the newer fault meets the
  // first request, for Trunk, and once used up leaves the second, for backpack, to the older one.
  sandbox.fault({ operation: LINK, data: {} });
  sandbox.fault({ operation: LINK, status: 400, times: 1 });
  simulatedPermissions.notifications.set('granted');
  await openSearch();
  await choose('ZZ1');
  await press('Trunk');
  await press('backpack');
  await press('Done');
  await waitFor(() =>
    expect(simulatedDialogs.front()?.message).toMatch(/^Trunk could not .*\n\nbackpack is now/),
  );
  await waitFor(() => expect(sandbox.requests('bookmarkControllerAddBookmark')).toHaveLength(1));
});

// The flight is ZZ4, whose four stops leave open where the bags get off. XSK is the second of them
// and reads Pro tags such as Trunk.
test('a link that failed is made again to the airport that was chosen', async () => {
  sandbox.fault({ operation: LINK, data: {} });
  await startAs('mira');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen, {
    flightInfo: flights.at(-1),
    viaAirport: 'XSK',
  });
  await press('Trunk');
  await press('Done');
  await waitFor(() => expect(sandbox.requests(LINK)).toMatchObject([{ body: { viaAirport: 'XSK' } }]));
});

test('whoever has no tag is led to the registration', async () => {
  await startAs('teo');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen, { flightInfo: flights[0] });
  await press('Register');
  expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen');
});

test('the flights of the fallback source are found too', async () => {
  await sandbox.control('flights/set', { source: 'VOTA' });
  await startAs('mira');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen);
  await pickDay(1);
  await fireEvent.changeText(screen.getByTestId(/flightSearch_input/), 'Hoshimi');
  expect((await screen.findAllByText('from Hoshimi')).length).toBeGreaterThan(0);
});

test('a refused link to a given flight says so when the caller does not', async () => {
  sandbox.fault({ operation: LINK, status: 400 });
  await startAs('mira');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen, {
    flightInfo: departure('ZZ1'),
    preselectedLuggoId: backpack,
  });
  await waitFor(() => expect(done()).toBeEnabled());
  await press('Done');
  await expectErrorAlert();
  expect(currentRoute()?.name).toBe('BottomTab');
});

// This caller passes a callback, so the failure has to reach it. A permission check that fails
// must stop the link before any request is sent.
test('nothing is linked to a given flight while the phone cannot tell the notification permission', async () => {
  await startAs('mira');
  failDeviceCall('permissions.check');
  jest.spyOn(console, 'warn').mockImplementation();
  const onTrackBaggageError = jest.fn();
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen, {
    flightInfo: departure('ZZ1'),
    onTrackBaggageError,
  });
  await press('backpack');
  await press('Done');
  await waitFor(() => expect(onTrackBaggageError).toHaveBeenCalled());
  expect(sandbox.requests(LINK)).toEqual([]);
});

// Time away makes the screen fetch the tags again, and "Link failed" shows that backpack's new
// record has arrived. Applying the preselection a second time would lose Trunk, and as the list
// matches records by identity, the selection has to follow the new one.
test('a tag that was chosen beforehand does not take the place of those chosen since', async () => {
  jest.useFakeTimers();
  await startAs('mira');
  await openInGeneralStack('LuggoTrackBaggageScreen', LuggoTrackBaggageScreen, {
    flightInfo: departure('ZZ1'),
    preselectedLuggoId: backpack,
  });
  await waitFor(() => expect(screen.getByRole('checkbox', { name: /backpack/ })).toBeChecked());
  await press('Trunk');

  await beAway(2 * MINUTE_MS, () =>
    sandbox.control('tags/link', { tagId: backpack, link: { linkStatus: 'ASSOCIATION_FAILED' } }),
  );
  await screen.findByText('Link failed');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
});
