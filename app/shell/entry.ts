// First, so that no module gets hold of the text controls before they are patched.
import './prepareRuntime';
import 'react-native-gesture-handler';
import { forgetDeletedApp } from '@tarvo/core/auth/secureValues';
import { registerBackgroundHandlers } from '@tarvo/core/domains/notifications/backgroundHandlers';
import {
  SLS_TO_KEYCHAIN_MIGRATION_KEYS,
  slsToKeychainPendingKeysAtom,
} from '@tarvo/core/domains/wallet/migrateSlsToKeychain';
import { initializeI18n } from '@tarvo/core/language/initializeI18n';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { SECURE_VALUE_KEYS } from '@tarvo/core/storage/storageKeys';
import { registerRootComponent } from 'expo';
import { App } from './App';

const isNewInstallation = forgetDeletedApp([
  ...Object.values(SECURE_VALUE_KEYS),
  ...SLS_TO_KEYCHAIN_MIGRATION_KEYS,
]);
// What the wallet's old store still holds is the deleted app's too.
if (isNewInstallation) globalStore.set(slsToKeychainPendingKeysAtom, []);
registerBackgroundHandlers();
initializeI18n();
registerRootComponent(App);
