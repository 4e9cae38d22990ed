/**
 * Fast, synchronous and not encrypted: secrets belong in the keychain. A phone may fail to open it at one start: it then
 * reads empty, takes nothing, and is whole again at the next.
 */
export interface KeyValueStorePort {
  get(key: string): string | undefined;
  /** False when the phone did not take the value. It then lasts until the app ends. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  clear(): void;
  /** Whether the phone held no store before this start. */
  isNew(): boolean;
}
