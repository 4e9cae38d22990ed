import { findDeviceNamed, useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { useLuggoGetLatestFirmwareInfoQuery } from '@tarvo/core/domains/tags/tagQueries';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';
import { isVersionUpToDate } from '@tarvo/core/text/isVersionUpToDate';

/** A check that fails or takes too long counts as up to date: the tag is registered by then, and works. */
export function useFirmwareCheck(deviceName: string) {
  const [, , waitForFirmware] = useLuggoGetLatestFirmwareInfoQuery();
  const { getConnectedDevices, getTagFirmwareVersion } = useLuggoProBluetooth();

  async function compare() {
    const latest = (await waitForFirmware())?.firmwareInfo?.version;
    if (!latest) return true;
    const device = findDeviceNamed(await getConnectedDevices(), deviceName);
    return !device || isVersionUpToDate((await getTagFirmwareVersion(device)) ?? '', latest);
  }

  const logFailure = (error: unknown) => console.warn('_isLuggoProDeviceUpToDate error', error);
  return async () => (await unlessStalled(compare().catch(logFailure))) ?? true;
}
