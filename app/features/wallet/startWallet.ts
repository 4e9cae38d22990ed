/*
 * Starts the wallet SDK and shares the promise of that one start with its callers through the
 * global store. A failure or a timeout is logged and settles the promise all the same, so a caller
 * cannot tell it from success, and later calls get the same promise without a new attempt.
 */
import { PATIENCE_MS } from '@tarvo/core/device/patiently';
import { migrateSlsToKeychain } from '@tarvo/core/domains/wallet/migrateSlsToKeychain';
import { createKeychainStorage, createSecureLocalStorage } from '@tarvo/core/domains/wallet/storageAdapters';
import { getResolvedLanguage } from '@tarvo/core/language/engine';
import { getDigitalWalletLocale } from '@tarvo/core/language/walletLocale';
import { logError } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { setIsBiometricPermissionRequested } from '@tarvo/core/startup/startupAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { settings } from '@tarvo/settings';
import { initializeWalletCore } from '@tarvo/wallet-core';
import { initializeWalletUI } from '@tarvo/wallet-ui';
import { withTimeout } from 'es-toolkit';
import { atom } from 'jotai';

const debug = debugLogger('tarvo:EntryPoint');

const secureLocalStorage = createSecureLocalStorage();
const keychainStorage = createKeychainStorage();

const startAtom = atom<{ settled?: Promise<void> }>({});

async function migrateAndInitialize() {
  debug('Migrating Digital Wallet SDK storage from SecureLocalStorage to Keychain');
  // The core reads from the keychain, so it must not start before the stored data has been moved
  // there.
  await migrateSlsToKeychain(secureLocalStorage, keychainStorage);

  debug('Initializing Digital Wallet core SDK');
  await initializeWalletCore({
    apiConfig: settings.wallet.apiConfig,
    storageAdapter: keychainStorage,
    // Switching the preference off also marks the permission as requested.
    onBiometricPreferenceChanged(isEnabled) {
      debug('Biometric preference changed, enabled=%s', isEnabled);
      setIsBiometricPermissionRequested(true);
    },
  });

  const locale = getDigitalWalletLocale(getResolvedLanguage());
  debug('Initializing Digital Wallet UI SDK with locale: %s', locale);
  await initializeWalletUI({ locale });
}

/** Starts the wallet once. Every caller can wait for that start: it never rejects, nor takes longer than a moment. */
export function startWallet() {
  // The timeout ends the waiting but not the work, which carries on in the background.
  const settled =
    globalStore.get(startAtom).settled ??
    withTimeout(migrateAndInitialize, PATIENCE_MS).catch((error: unknown) => {
      debug('Failed to initialize Digital Wallet SDK:', error);
      logError(error);
    });
  // Nothing is awaited between the read and this write, so two callers cannot both begin a start.
  globalStore.set(startAtom, { settled });
  return settled;
}
