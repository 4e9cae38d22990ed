/*
 * Runs initializeFirebase against a simulated device and reads the device log to see which
 * analytics calls were made and in what order. The cases cover a settled consent, a prompt that is
 * still open, a consent that can't be read and a failing analytics service.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { waitFor } from '@testing-library/react-native';
import { initializeFirebase } from './initializeFirebase';

const ENABLE = 'analytics.setCollectionEnabled true';
const DISABLE = 'analytics.setCollectionEnabled false';
const APP_OPEN = 'analytics.logAppOpen';
/**
 * Joins call and detail into one text to match the constants above; trim removes the space left by
 * a call without detail.
 */
const calls = () => deviceLog('analytics').map(({ call, detail }) => [call, detail].join(' ').trim());

beforeEach(() => {
  // Android returns before any consent check, so iOS is the default that lets the later tests
  // reach it.
  simulatedDevice.os.set('ios');
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

// The status 'denied' means undecided on iOS and would open the prompt, so here it is paired only
// with Android, where it is never read.
test.each([
  ['android', 'denied', [APP_OPEN]],
  ['ios', 'granted', [ENABLE, APP_OPEN]],
  ['ios', 'unavailable', [ENABLE, APP_OPEN]],
  ['ios', 'blocked', [DISABLE, APP_OPEN]],
] as const)('on %s with tracking %s it asks nothing and calls %j', async (os, status, expected) => {
  simulatedDevice.os.set(os);
  simulatedPermissions.tracking.set(status);
  await initializeFirebase();
  expect(calls()).toEqual(expected);
  expect(deviceLog('permissions.request')).toEqual([]);
});

test.each([
  ['Allow', [ENABLE, APP_OPEN]],
  ['Don’t allow', [DISABLE, APP_OPEN]],
])('the app-open event waits for the answer "%s" to the consent prompt', async (answer, expected) => {
  // Not awaited yet, because the promise can't settle until the dialog is answered below.
  const started = initializeFirebase();
  await waitFor(() => expect(deviceLog('permissions.request')).toHaveLength(1));
  // Neither collection nor the app-open event may be touched while the prompt is open.
  expect(calls()).toEqual([]);
  simulatedDialogs.press(answer);
  await started;
  expect(calls()).toEqual(expected);
});

test('an unreadable consent leaves collection alone and still logs the app-open event', async () => {
  // The check throws before setCollectionEnabled is reached, and followTrackingConsent catches
  // that, so the start carries on.
  failDeviceCall('permissions.check');
  await initializeFirebase();
  expect(calls()).toEqual([APP_OPEN]);
});

test('a failing service is logged rather than left as a rejection', async () => {
  simulatedPermissions.tracking.set('granted');
  failDeviceCall('analytics');
  await initializeFirebase();
  // An error from setCollectionEnabled would end in console.log, so this one can only come by way
  // of logAppOpen.
  expect(console.error).toHaveBeenCalledWith(new Error(`${APP_OPEN} failed`));
});
