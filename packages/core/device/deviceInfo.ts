/*
 * Reads the phone's id, app version and build number and keeps them in atoms of the global store.
 * The id is awaited with limited patience, while the other two are read synchronously.
 */
import { device } from '@tarvo/platform/device';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';
import { patiently } from './patiently';

// Each is read once per run; an empty answer is asked for again.
const uniqueIdAtom = atom('');
const versionAtom = atom('');
const buildNumberAtom = atom('');

/**
 * The answer is stored within the question itself, so one that arrives after a caller has given up
 * still fills the atom for the next.
 */
const readUniqueId = patiently(async () => globalStore.set(uniqueIdAtom, await device.uniqueId()));

/**
 * Rejects when the phone does not answer in time. The atom is then still empty, so a later call
 * tries again.
 */
export async function getDeviceUniqueId() {
  if (!globalStore.get(uniqueIdAtom)) await readUniqueId();
  return globalStore.get(uniqueIdAtom);
}

export function getDeviceAppVersion(): [version: string, buildNumber: string] {
  globalStore.set(versionAtom, (known) => known || device.appVersion());
  globalStore.set(buildNumberAtom, (known) => known || device.buildNumber());
  return [globalStore.get(versionAtom), globalStore.get(buildNumberAtom)];
}
