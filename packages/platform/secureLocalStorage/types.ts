/** The app's own native store, where earlier versions kept the wallet. */
export interface SecureLocalStoragePort {
  /** False in a build that does not hold the module. */
  isPresent(): boolean;
  getItem(key: string): Promise<string | null | undefined>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
