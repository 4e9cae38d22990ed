/** The `code` of the error with which the reader reports that the user left it. */
export type ReaderExit = 'CANCELLED' | 'CONTINUE_CHECK_IN';

/** The native module "WalletCoreDocumentReader", which draws its own screens. Its results are JSON texts. */
export interface NativeDocumentReader {
  setupLanguage(locale: string): void;
  setDomain(domain: string): void;
  getCurrentLanguage(): Promise<string>;
  getSupportedLanguages(): Promise<string[]>;
  getSupportedLanguageNames(): Promise<string[]>;
  /** Answers the four values that unlock the chip. */
  scanMrz(privacyPolicyURL: string): Promise<string>;
  /** Answers `{ claims, issueDate }`. */
  scanPassportWithNfc(
    documentNumber: string,
    dateOfBirth: string,
    expiryDate: string,
    issuerCode: string,
    showFallbackDialog: boolean,
    maxNfcRetries: number,
    showContinueCheckIn: boolean,
  ): Promise<string>;
  /** Answers `{ isMatch }`. */
  captureFace(
    mode: string,
    chipPhoto: string | null,
    idvOffer: string | null,
    isOldHomeRegionPassport: boolean | null,
    familyName: string | null,
    givenName: string | null,
    dateOfBirth: string | null,
    sex: string | null,
  ): Promise<string>;
  isNfcAvailable(): Promise<boolean>;
}

export interface DocumentReaderPort {
  /** Nothing in a release that does not hold the module. */
  nativeModule(): NativeDocumentReader | undefined;
}
