import { keychain } from '@tarvo/platform/keychain';
import type { KeychainAccessibility } from '@tarvo/platform/keychain/types';

/** Resolves false when the keychain refuses the entry, and rejects when it fails. */
export const setSecureValue = (
  service: string,
  value: string,
  { accessibility = 'always' }: { accessibility?: KeychainAccessibility } = {},
) => keychain.set(service, value, accessibility);

export const getSecureValue = (service: string) => keychain.get(service);

export const removeSecureValue = (service: string) => keychain.remove(service);
