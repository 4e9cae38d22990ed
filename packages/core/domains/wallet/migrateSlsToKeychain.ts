/*
 * Moves a fixed set of wallet keys from one storage adapter to another and keeps, in a persisted
 * atom, the list of those still to be moved. Keys are handled side by side and fail separately,
 * and those that went through leave the list. Once it is empty, later runs return without reading
 * either store.
 */
import type { StorageAdapter } from '@tarvo/wallet-core';
import { logError } from '../../logging/crashLog';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import { SecureLocalStorageModule } from './SecureLocalStorageModule';
import { createKeychainStorage, createSecureLocalStorage } from './storageAdapters';

export const SLS_TO_KEYCHAIN_MIGRATION_KEYS = [
  'wallet.sdk.key_pair',
  'wallet.sdk.key_pair_keypair',
  'wallet.sdk.key_pair_metadata',
  'wallet.sdk.did',
  'wallet.sdk.did_did',
  'wallet.sdk.did_metadata',
  'wallet.sdk.verifiable_credentials',
  'wallet.sdk.credential_activities',
];

export const slsToKeychainPendingKeysAtom = persistedAtom('slsToKeychainPendingKeys', [
  ...SLS_TO_KEYCHAIN_MIGRATION_KEYS,
]);

const listOr = (stored: string[], fallback: string[]) => (Array.isArray(stored) ? stored : fallback);

async function migrateKey(key: string, source: StorageAdapter, destination: StorageAdapter) {
  const value = await source.getItem(key);
  // Returning normally marks the key as done, so an entry that is missing or empty in the old
  // store is not looked for again.
  if (!value) return;
  const present = await destination.getItem(key);
  // An empty list, '[]', counts as no entry and is overwritten. Anything else in the destination
  // wins, so a repeated run cannot replace newer data.
  if (present === null || present === '[]') await destination.setItem(key, value);
}

/**
 * Copies the wallet's entries from the old store. A key that fails is tried again at the next start. A build without that
 * store leaves them all to a later one.
 */
export async function migrateSlsToKeychain(
  source = createSecureLocalStorage(),
  destination = createKeychainStorage(),
) {
  if (!SecureLocalStorageModule.isPresent()) return;
  const pendingKeys = listOr(globalStore.get(slsToKeychainPendingKeysAtom), SLS_TO_KEYCHAIN_MIGRATION_KEYS);
  if (pendingKeys.length === 0) return;

  const doneKeys = new Set<string>();
  await Promise.all(
    pendingKeys.map(async (key) => {
      try {
        await migrateKey(key, source, destination);
        doneKeys.add(key);
      } catch (error) {
        const reason = error instanceof Error ? error.message : String(error);
        logError(new Error(`migrateSlsToKeychain: failed to migrate key "${key}": ${reason}`));
      }
    }),
  );
  // Written once, after every key has settled, so the parallel moves do not compete for the list.
  globalStore.set(slsToKeychainPendingKeysAtom, (keys) =>
    listOr(keys, pendingKeys).filter((key) => !doneKeys.has(key)),
  );
}
