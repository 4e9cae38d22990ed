/** The app's own native store, where earlier versions kept the wallet. */
export interface SecureLocalStoragePort {
  getItem(key: string): Promise<string | null | undefined>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
