/*
 * Sets a simulated system and sensor state, then compares the whole answer: available, type, not
 * available, not enrolled.
 */
import { simulatedSensor } from '@tarvo/platform/biometrics/index.web';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { checkBiometricAvailability } from './checkBiometricAvailability';

// A missing passcode counts as "not available" on iOS, so it sets the third flag and not the
// fourth.
test.each([
  ['ios', 'ready', [true, 'Face', false, false]],
  ['ios', 'noPasscode', [false, 'Face', true, false]],
  ['ios', 'notEnrolled', [false, 'Face', false, true]],
  ['android', 'notEnrolled', [false, 'Face', false, true]],
  ['android', 'unavailable', [false, 'None', true, false]],
] as const)('on %s a sensor that is %s gives %j', async (os, state, expected) => {
  simulatedDevice.os.set(os);
  simulatedSensor.set(state);
  expect(await checkBiometricAvailability()).toEqual(expected);
});

test('a failing query counts as no sensor', async () => {
  // The rejection is caught, so neither error flag is set and the type falls back to "None".
  failDeviceCall('biometrics');
  expect(await checkBiometricAvailability()).toEqual([false, 'None', false, false]);
});
