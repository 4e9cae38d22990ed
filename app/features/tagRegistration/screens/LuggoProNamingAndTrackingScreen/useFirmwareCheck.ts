import { findDeviceNamed, useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { useLuggoGetLatestFirmwareInfoQuery } from '@tarvo/core/domains/tags/tagQueries';
import { isVersionUpToDate } from '@tarvo/core/text/isVersionUpToDate';
import { withTimeout } from 'es-toolkit';

const TIME_LIMIT_MS = 20_000;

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

  return () =>
    withTimeout(compare, TIME_LIMIT_MS).catch((error) => {
      console.warn('_isLuggoProDeviceUpToDate error', error);
      return true;
    });
}
