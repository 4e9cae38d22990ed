export interface WifiNetwork {
  name: string;
  passphrase: string;
  isWep: boolean;
  isHidden: boolean;
}

export interface WifiPort {
  /** Android only, like `enable`. */
  isEnabled(): Promise<boolean>;
  enable(): Promise<void>;
  /** Rejects with an error whose `code` says why, such as "alreadyAssociated" or "invalidPassphrase". */
  join(network: WifiNetwork): Promise<void>;
}
