export type KeychainAccessibility = 'always' | 'whenPasscodeSetThisDeviceOnly';

/** Android may encrypt in a secure element, which can take many seconds. */
export const KEYCHAIN_PATIENCE_MS = 30_000;

export interface KeychainPort {
  /** Rejects when the keychain cannot be read now. */
  get(service: string): Promise<string | undefined>;
  /** Resolves false when the keychain refuses the entry. */
  set(service: string, value: string, accessibility: KeychainAccessibility): Promise<boolean>;
  remove(service: string): Promise<void>;
}
