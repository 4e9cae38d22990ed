/*
 * Checks when the bridge reaches the native module and what callers get when it does not, counting
 * calls in the simulated device's log.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedLiveActivities } from '@tarvo/platform/liveActivities/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { flightLiveActivityBridge as bridge } from './flightLiveActivityBridge';

test.each([
  ['android', true, 'abc', {}, 0],
  ['ios', false, 'abc', {}, 0],
  ['ios', true, null, {}, 2],
  ['ios', true, 'abc', { token: 'abc' }, 2],
] as const)('on %s, module present: %s, token %s', async (os, hasModule, token, answer, nativeCalls) => {
  simulatedDevice.os.set(os);
  simulatedLiveActivities.hasModule.set(hasModule);
  simulatedLiveActivities.token.set(token);
  // Ending an activity and asking for the token make one native call each: 2 when the module is
  // reached, 0 on Android or without it. A null token still makes both calls and gives {}.
  bridge.endLiveActivityForFlight('flight-1');

  expect(await bridge.getPushToStartToken()).toEqual(answer);
  expect(deviceLog('liveActivities')).toHaveLength(nativeCalls);
});

// The fallback to {} covers an absent answer, not a rejection.
test('a refused token reaches the caller', async () => {
  simulatedDevice.os.set('ios');
  failDeviceCall('liveActivities');
  await expect(bridge.getPushToStartToken()).rejects.toThrow('failed');
});
