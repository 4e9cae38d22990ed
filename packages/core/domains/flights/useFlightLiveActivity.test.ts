/*
 * Checks that a push-to-start request which never settles still ends in null, so that whoever
 * awaits the token is not held up for good.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { liveActivities } from '@tarvo/platform/liveActivities';
import { renderHook } from '@testing-library/react-native';
import { useFlightLiveActivity } from './useFlightLiveActivity';

test('a module that keeps silent stops no tracking', async () => {
  jest.useFakeTimers();
  simulatedDevice.os.set('ios');
  const module = liveActivities.nativeModule();
  if (!module) throw new Error('The module is missing');
  jest.spyOn(module, 'getPushToStartToken').mockReturnValue(new Promise(() => {}));
  const { result } = await renderHook(useFlightLiveActivity);
  const token = result.current.getPushToStartToken();
  // Four seconds must be enough for the hook to give up. If its patience lasted longer, the await
  // below would hang.
  await jest.advanceTimersByTimeAsync(4000);
  expect(await token).toBeNull();
});
