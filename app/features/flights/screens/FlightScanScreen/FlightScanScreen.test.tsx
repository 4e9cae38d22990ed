/*
 * Tests the boarding-pass scanner against a simulated camera, network, permissions and dialogs.
 * The sandbox answers for the flight service, so a test can set its reply and count the lookups
 * sent. Outcomes are read from the current route, the toast log and the open dialogs.
 */
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { simulatedCamera } from '@tarvo/platform/camera/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { openDialogs, simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { boardingPass } from '@tarvo/sandbox/services/flights/boardingPasses';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { FlightScanScreen } from './FlightScanScreen';

const LOOK_UP = 'operatingFlightSegmentControllerGetFlightListByFilter';
/**
 * The pass below carries the code-share number, so matching must look through codeShareFlights.
 */
const shared = aFlight('shared', {
  displayDate: getQvxToday(),
  codeShareFlights: [{ codeShareFlightNumber: 'ZP123', iataCodeShareAirline: 'ZP' }],
});
const PASS = boardingPass(shared, 'ZP123');

/**
 * Permission is granted before the screen opens, and the scan runs inside act so that the state
 * updates it causes are flushed. Other conditions a test needs must be set before calling this.
 */
async function scan(code: string, os?: 'ios') {
  simulatedPermissions.camera.set('granted');
  await openInGeneralStack('FlightScanScreen', FlightScanScreen, undefined, { os });
  await act(() => simulatedCamera.scan(code));
}

test('a code-share pass opens the flight that carries its number', async () => {
  // The wrong flight comes first, so taking the first result would fail.
  sandbox.fault({ operation: LOOK_UP, data: { flights: [aFlight('other'), shared] } });
  await scan(PASS);

  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: 'FlightInfoScreen', params: { flightId: 'shared' } }),
  );
  expect(sandbox.requests(LOOK_UP).map(({ query }) => query)).toEqual([
    {
      baseAirport: 'QVX',
      departureAirport: 'QVX',
      codeShareFlightNumber: 'ZP123',
      scheduledDate: getQvxToday(),
      lang: 'en',
    },
  ]);
});

// The last column is the number of lookups expected: an unusable code or a missing connection
// sends none, a wrong flight one, and a dropped answer two, as the request is tried again before
// the error shows.
test.each([
  ['a web address', 'https://example.test/menu', () => {}, 0],
  ['being offline', PASS, () => simulatedNetwork.set(false), 0],
  [
    'another flight',
    PASS,
    () => sandbox.fault({ operation: LOOK_UP, data: { flights: [aFlight('other')] } }),
    1,
  ],
  ['no answer', PASS, () => sandbox.fault({ operation: LOOK_UP, drop: true }), 2],
])('%s gives one toast and goes back', async (_, code, prepare, requests) => {
  prepare();
  await scan(code);

  await waitFor(() => expect(currentRoute()?.name).toBe('BottomTab'));
  expect(deviceLog('alerts.toast')).toHaveLength(1);
  expect(sandbox.requests(LOOK_UP)).toHaveLength(requests);
});

test('on iOS the error is an alert, behind which further codes are ignored', async () => {
  await scan('nonsense', 'ios');
  // A valid pass, so a lookup would be sent if the first code did not still hold the screen.
  await act(() => simulatedCamera.scan(PASS));
  expect(openDialogs.get()).toHaveLength(1);
  expect(sandbox.requests(LOOK_UP)).toHaveLength(0);

  await act(() => simulatedDialogs.press('OK'));
  expect(currentRoute()?.name).toBe('BottomTab');
});

test('a refused camera offers the settings', async () => {
  simulatedPermissions.camera.set('blocked');
  await openInGeneralStack('FlightScanScreen', FlightScanScreen);
  await waitFor(() => expect(simulatedDialogs.front()?.buttons).toHaveLength(2));

  await act(() => simulatedDialogs.press('Cancel'));
  expect(currentRoute()?.name).toBe('BottomTab');
});
