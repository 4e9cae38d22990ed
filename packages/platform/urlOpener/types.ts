export interface UrlOpenerPort {
  canOpen(url: string): Promise<boolean>;
  /** Hands the address to the app that takes it. Rejects when none does. */
  open(url: string): Promise<void>;
}
