export interface WifiNetwork {
  name: string;
  passphrase: string;
  isWep: boolean;
  isHidden: boolean;
}

export interface WifiPort {
  /** Android only, like `enable`. */
  isEnabled(): Promise<boolean>;
  /** From Android 10 on it only shows the user the switch, and does not wait. */
  enable(): Promise<void>;
  /**
   * Has the phone keep the network, and join it wherever it finds it. From Android 10 on that also works with
   * Wi-Fi off and out of range, but the phone does not look for a network that hides its name.
   * Rejects with an error whose `code` says why, such as "alreadyAssociated" or "invalidPassphrase".
   */
  join(network: WifiNetwork): Promise<void>;
}
