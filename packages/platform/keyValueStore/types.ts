/**
 * Fast, synchronous and not encrypted: secrets belong in the keychain. A value that finds no room on the phone is no
 * error: it lasts until the app ends.
 */
export interface KeyValueStorePort {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
  isEmpty(): boolean;
}
