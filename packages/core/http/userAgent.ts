import { device } from '@tarvo/platform/device';
import { atom } from 'jotai';
import { patiently } from '../device/patiently';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';

const debug = debugLogger('tarvo:core:utils:api');

const userAgentAtom = atom('');

const readUserAgent = patiently(async () => globalStore.set(userAgentAtom, await device.userAgent()));

/** Read once per run; an empty answer is asked for again. An iPhone asks a web view, which requests can do without. */
export async function getUserAgent() {
  if (!globalStore.get(userAgentAtom))
    await readUserAgent().catch((error) => debug('getUserAgent error', error));
  return globalStore.get(userAgentAtom);
}
