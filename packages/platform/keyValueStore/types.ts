/** Fast, synchronous and not encrypted: secrets belong in the keychain. */
export interface KeyValueStorePort {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}
