import { keychain } from '@tarvo/platform/keychain';
import type { KeychainAccessibility } from '@tarvo/platform/keychain/types';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { withTimeout } from 'es-toolkit';
import { PATIENCE_MS } from '../device/patiently';
import { isIOS } from '../device/platform';
import { logError } from '../logging/crashLog';

/** Tells the next start that the entries of a deleted app may still be there. */
const UNFINISHED = 'isForgettingDeletedApp';

let forgetting: Promise<unknown> | undefined;

async function forget(services: string[]) {
  await Promise.all(services.map(keychain.remove));
  keyValueStore.remove(UNFINISHED);
}

/**
 * An iPhone keeps the entries of a deleted app, and would log in whoever installs it next as its last member. True when
 * this is a new installation.
 */
export function forgetDeletedApp(services: string[]) {
  const isNew = isIOS() && (keyValueStore.isNew() || keyValueStore.get(UNFINISHED) !== undefined);
  // A store that takes nothing may only seem new, such as that of an iPhone not yet unlocked since it was switched on.
  if (!isNew || !keyValueStore.set(UNFINISHED, 'true')) return false;
  forgetting = withTimeout(() => forget(services), PATIENCE_MS).catch(logError);
  return true;
}

/** Resolves false when the keychain refuses the entry, and rejects when it fails. */
export const setSecureValue = (
  service: string,
  value: string,
  { accessibility = 'always' }: { accessibility?: KeychainAccessibility } = {},
) => keychain.set(service, value, accessibility);

export async function getSecureValue(service: string) {
  await forgetting;
  return keychain.get(service);
}

export const removeSecureValue = (service: string) => keychain.remove(service);
