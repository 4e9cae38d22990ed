import { setupMobilePolyfills } from './polyfills/registry';

export interface StorageAdapter {
  getItem(key: string): Promise<string | null>;
  /** Rejects when the value was not stored. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

interface WalletCoreOptions {
  apiConfig: {
    walletApiBaseUrl: string;
    walletApiKey: string;
    platformApiBaseUrl: string;
    platformApiKey: string;
  };
  /** The only place where the wallet keeps anything. */
  storageAdapter: StorageAdapter;
  /** Told, after each prompt of the system, whether biometrics may be used. */
  onBiometricPreferenceChanged?(isEnabled: boolean): void;
}

let current: WalletCoreOptions | undefined;

/** Asks nothing of the network, since the app's start waits for it. */
export async function initializeWalletCore(options: WalletCoreOptions) {
  setupMobilePolyfills();
  current = options;
}

export function configuration() {
  if (!current) throw new Error('The wallet has not been initialised');
  return current;
}
