import { device } from '@tarvo/platform/device';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';

const userAgentAtom = atom('');

/** Read once per run; an empty answer is asked for again. */
export async function getUserAgent() {
  if (!globalStore.get(userAgentAtom)) globalStore.set(userAgentAtom, await device.userAgent());
  return globalStore.get(userAgentAtom);
}
