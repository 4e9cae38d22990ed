/*
 * Checks what a logout and an expired login leave on the phone, using simulated keychain, cookies,
 * dialogs and device calls. Each test starts from the same logged-in member with bookings, a
 * tracked flight and web cookies, and ends the login in its own way. They share expectLoggedOut
 * for the resulting state.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { webCookies } from '@tarvo/platform/webCookies';
import { simulatedCookies } from '@tarvo/platform/webCookies/index.web';
import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { isLoggedInAtom, wasLoggedInAtom } from '../../../auth/loginState';
import { setWebviewCookies } from '../../../auth/singleSignOn';
import { globalStore } from '../../../storage/globalStore';
import { parkingBookingRecordsAtom, valetParkingBookingRecordsAtom } from '../../booking/bookingRecords';
import { flightsAtom } from '../../flights/flightAtoms';
import { showLoginExpiredAlert } from './loginExpiredAlert';
import { logoutUser } from './logoutUser';

const BOOKINGS = [{ bookRefNo: 'P1', emailAddress: 'mira@mail.example' }];

beforeEach(async () => {
  // The cache is cleared on iOS only, and expectLoggedOut counts that call.
  simulatedDevice.os.set('ios');
  await startAs('mira');
  await setWebviewCookies(
    { accessToken: 'a', refreshToken: 'r', salesforceId: 'm' },
    'https://x.test',
    'x.test',
  );
  globalStore.set(parkingBookingRecordsAtom, BOOKINGS);
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { F1: aFlight('F1', { isTracked: true }) } }));
  globalStore.set(valetParkingBookingRecordsAtom, BOOKINGS);
});

/**
 * Takes the parking bookings that should remain: none after a logout, all of them after an expired
 * login. The flight itself stays in the store and only loses its tracking.
 */
function expectLoggedOut({ bookings = [] as object[] } = {}) {
  expect(simulatedKeychain.entries.get()).toEqual({});
  expect([globalStore.get(isLoggedInAtom), globalStore.get(wasLoggedInAtom)]).toEqual([false, false]);
  expect(globalStore.get(parkingBookingRecordsAtom)).toEqual(bookings);
  expect(globalStore.get(flightsAtom).idMap).toMatchObject({ F1: { isTracked: false } });
  expect(deviceLog('webCookies.clearCache')).toHaveLength(1);
  expect(deviceLog('links.logout')).toHaveLength(1);
}

test("a logout wipes the member's traces but keeps the valet bookings", async () => {
  await logoutUser();
  expectLoggedOut();
  expect(simulatedCookies.get()).toEqual([]);
  expect(globalStore.get(valetParkingBookingRecordsAtom)).toEqual(BOOKINGS);
});

test('failing steps do not stop the later ones, and the first error is passed on', async () => {
  failDeviceCall('webCookies');
  // clearAll stands before clearCache in the list of steps, so the clearCache call found in the
  // log shows that the failure did not stop what follows.
  await expect(logoutUser()).rejects.toThrow('webCookies.clearAll failed');
  expectLoggedOut();
});

test('a step that keeps silent holds nobody up', async () => {
  // Has to come before the logout, so that its time limit runs on the fake clock.
  jest.useFakeTimers();
  jest.spyOn(webCookies, 'clearAll').mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves, or the rejection would come with nobody
  // handling it.
  const logout = expect(logoutUser()).rejects.toThrow('timed out');
  // Must be at least PATIENCE_MS, since only the time limit can end the silent step.
  await jest.advanceTimersByTimeAsync(4000);
  await logout;
  expectLoggedOut();
});

test('one login-expired alert shows at a time, and a failed logout does not block the next', async () => {
  failDeviceCall('webCookies');
  // Not awaited, as it settles only once the dialog is answered. The showing flag is set before
  // its first await, so the second call already gets false.
  const first = showLoginExpiredAlert();
  expect(await showLoginExpiredAlert()).toBe(false);
  expect(simulatedDialogs.front()).toMatchObject({ title: 'Login expired', message: 'Please log in again' });
  simulatedDialogs.press('Log out');
  // Still true although clearing the cookies failed, because the alert catches and logs that
  // error.
  expect(await first).toBe(true);
  expectLoggedOut({ bookings: BOOKINGS });
  expect(simulatedDialogs.front()).toBeUndefined();

  // Shows a dialog only if the first alert has reset the showing flag despite the failed step.
  void showLoginExpiredAlert();
  expect(simulatedDialogs.front()).toBeDefined();
});
