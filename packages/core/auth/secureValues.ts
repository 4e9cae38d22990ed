import { keychain } from '@tarvo/platform/keychain';
import type { KeychainAccessibility } from '@tarvo/platform/keychain/types';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { withTimeout } from 'es-toolkit';
import { PATIENCE_MS } from '../device/patiently';
import { isIOS } from '../device/platform';
import { logError } from '../logging/crashLog';

const PROBE = 'PROBE';
/** The store fills at once, so this tells the next start that the entries of a deleted app may still be there. */
const UNFINISHED = 'isForgettingDeletedApp';

let forgetting: Promise<unknown> | undefined;

async function forget(services: string[]) {
  // The store seems empty too while an iPhone has not been unlocked since it was switched on. Then this write fails.
  const isUnlocked = await keychain.set(PROBE, PROBE, 'always').catch(() => false);
  if (isUnlocked) await Promise.all([PROBE, ...services].map(keychain.remove));
  keyValueStore.remove(UNFINISHED);
}

/**
 * An iPhone keeps the entries of a deleted app, and would log in whoever installs it next as its last member. An empty
 * store tells a new installation from an update, so this comes before anything is stored. True when it is a new one.
 */
export function forgetDeletedApp(services: string[]) {
  const isNew = isIOS() && (keyValueStore.isEmpty() || keyValueStore.get(UNFINISHED) !== undefined);
  if (!isNew) return false;
  keyValueStore.set(UNFINISHED, 'true');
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
