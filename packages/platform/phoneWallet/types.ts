/** The phone's own wallet of cards and tickets. */
export interface PhoneWalletPort {
  /** iOS: offers a pass file to the wallet. Rejects when it is not added, or was there already. */
  addToWallet(passFile: ArrayBuffer): Promise<void>;
  /** Android. */
  canAddPasses(): Promise<boolean>;
  /** Android: adds the pass that a token of the backend describes. */
  addPassToGoogleWallet(token: string): Promise<void>;
}
