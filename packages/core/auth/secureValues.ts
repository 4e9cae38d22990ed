import { keychain } from '@tarvo/platform/keychain';
import type { KeychainAccessibility } from '@tarvo/platform/keychain/types';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { withTimeout } from 'es-toolkit';
import { PATIENCE_MS } from '../device/patiently';
import { isIOS } from '../device/platform';
import { logError } from '../logging/crashLog';

/** Holds the services whose entries may still be those of a deleted app, for the next start too. */
const UNFINISHED = 'isForgettingDeletedApp';

let forgetting: Promise<unknown> | undefined;

const unforgotten = () => keyValueStore.get(UNFINISHED)?.split(',') ?? [];

/** What this installation has written itself must not be forgotten later. */
function countAsOwn(service: string) {
  const all = unforgotten();
  if (!all.includes(service)) return;
  const left = all.filter((other) => other !== service);
  if (left.length > 0) keyValueStore.set(UNFINISHED, left.join());
  else keyValueStore.remove(UNFINISHED);
}

/**
 * An iPhone keeps the entries of a deleted app, and would log in whoever installs it next as its last member. True when
 * this is a new installation.
 */
export function forgetDeletedApp(services: string[]) {
  const foreign = keyValueStore.isNew() ? services : unforgotten();
  if (!isIOS() || foreign.length === 0) return false;
  // A store that takes nothing may only seem new, such as that of an iPhone not yet unlocked since it was switched on.
  if (!keyValueStore.set(UNFINISHED, foreign.join())) {
    keyValueStore.remove(UNFINISHED);
    return false;
  }
  forgetting = withTimeout(() => Promise.all(foreign.map(removeSecureValue)), PATIENCE_MS).catch(logError);
  return true;
}

/** Resolves false when the keychain refuses the entry, and rejects when it fails. */
export async function setSecureValue(
  service: string,
  value: string,
  { accessibility = 'always' }: { accessibility?: KeychainAccessibility } = {},
) {
  const isStored = await keychain.set(service, value, accessibility);
  if (isStored) countAsOwn(service);
  return isStored;
}

export async function getSecureValue(service: string) {
  await forgetting;
  return unforgotten().includes(service) ? undefined : keychain.get(service);
}

export async function removeSecureValue(service: string) {
  await keychain.remove(service);
  countAsOwn(service);
}
