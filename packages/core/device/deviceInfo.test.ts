/*
 * Shows that the version and the id, once known, no longer follow the platform.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { getDeviceAppVersion, getDeviceUniqueId } from './deviceInfo';

test('keeps the first answer that is not empty', async () => {
  // The empty answer is not kept, so the second call reads 2.2.0, which then hides 9.9.9.
  const versions = ['', '2.2.0', '9.9.9'].map((version) => {
    simulatedDevice.appVersion.set(version);
    return getDeviceAppVersion()[0];
  });
  expect(versions).toEqual(['', '2.2.0', '2.2.0']);

  const id = await getDeviceUniqueId();
  simulatedDevice.uniqueId.set('another');
  expect(await getDeviceUniqueId()).toBe(id);
});
