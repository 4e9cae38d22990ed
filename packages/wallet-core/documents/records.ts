/** What a verifier can ask for. */
export const CLAIM_NAMES = [
  'familyName',
  'givenNames',
  'passportNumberIdentifier',
  'natlCode',
  'issuerCode',
  'birthDate',
  'expiryDate',
  'sexCode',
  'mrzString',
  'portrait',
] as const;

export type ClaimName = (typeof CLAIM_NAMES)[number];

/** Dates are written YYYYMMDD; the portrait is a data address. */
export type Claims = Record<ClaimName, string>;

/** A text by language tag. */
export type Localized = Record<string, string>;

export interface CredentialInfo {
  credentialId: string;
  issuedAt: number;
  /** The issuer vouches for each claim by itself, so that one can be shared without the others. */
  proofs: Claims;
  display: {
    svgUri: string;
    backgroundColor: string;
    name: Localized;
    description: Localized;
    country: Localized;
  };
}

export interface TravelDocument extends Omit<Claims, 'givenNames'> {
  givenName: string;
  credentialInfo: CredentialInfo;
}

export const CREDENTIAL_ACTIVITY_TYPES = [
  'dataShared',
  'sharingFailed',
  'sharingStopped',
  'travelDocumentAdded',
  'travelDocumentReplaced',
  'travelDocumentExpired',
] as const;

export type CredentialActivityType = (typeof CREDENTIAL_ACTIVITY_TYPES)[number];

export interface CredentialActivity {
  credentialId: string;
  type: CredentialActivityType;
  at: number;
  airlineName?: Localized;
  /** The names of what was asked for, never the values. */
  claims?: ClaimName[];
}
