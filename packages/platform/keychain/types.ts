export type KeychainAccessibility = 'always' | 'whenPasscodeSetThisDeviceOnly';

export interface KeychainPort {
  get(service: string): Promise<string | undefined>;
  /** Resolves false when the keychain refuses the entry. */
  set(service: string, value: string, accessibility: KeychainAccessibility): Promise<boolean>;
  remove(service: string): Promise<void>;
}
