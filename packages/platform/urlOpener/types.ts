export interface UrlOpenerPort {
  /** Tells only of web addresses and the app's own links. Any other address can just be tried. */
  canOpen(url: string): Promise<boolean>;
  /** Hands the address to the app that takes it. Rejects when none does. */
  open(url: string): Promise<void>;
}
