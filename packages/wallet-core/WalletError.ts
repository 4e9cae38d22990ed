/** Those that a service may answer with. */
export const REFUSAL_CODES = [
  'expiredDocument',
  'issuedBefore2019',
  'notEligible',
  'invalidData',
  'sessionExpired',
] as const;

export type TravelDocumentErrorCode =
  | (typeof REFUSAL_CODES)[number]
  | 'cancelled'
  | 'continueCheckIn'
  | 'noPasscode'
  | 'authenticationFailed'
  | 'cameraDenied'
  | 'nfcUnsupported'
  | 'faceMismatch'
  | 'otherHolder'
  | 'untrustedAddress'
  | 'offline'
  | 'failed';

/** Carries only a code, so that it can be logged. */
export class WalletError extends Error {
  override name = 'WalletError';

  constructor(readonly code: TravelDocumentErrorCode) {
    super(code);
  }
}

export const errorCodeOf = (error: unknown) => (error instanceof WalletError ? error.code : 'failed');
