import { device } from '@tarvo/platform/device';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';

// Each is read once per run; an empty answer is asked for again.
const uniqueIdAtom = atom('');
const versionAtom = atom('');
const buildNumberAtom = atom('');

export async function getDeviceUniqueId() {
  if (!globalStore.get(uniqueIdAtom)) globalStore.set(uniqueIdAtom, await device.uniqueId());
  return globalStore.get(uniqueIdAtom);
}

export function getDeviceAppVersion(): [version: string, buildNumber: string] {
  globalStore.set(versionAtom, (known) => known || device.appVersion());
  globalStore.set(buildNumberAtom, (known) => known || device.buildNumber());
  return [globalStore.get(versionAtom), globalStore.get(buildNumberAtom)];
}
