import { z } from 'zod';
import { CLAIM_NAMES } from '../documents/records';
import { REFUSAL_CODES } from '../WalletError';

const claimName = z.enum(CLAIM_NAMES);
const claims = z.record(claimName, z.string());
const localized = z.record(z.string(), z.string());

/** Everything that the wallet takes from its services and from the document reader. */
export const SCHEMAS = {
  mrz: z.object({
    documentNumber: z.string(),
    dateOfBirth: z.string(),
    expiryDate: z.string(),
    issuerCode: z.string(),
  }),
  chip: z.object({ claims, issueDate: z.string() }),
  face: z.object({ isMatch: z.boolean() }),
  refusal: z.object({ error: z.enum(REFUSAL_CODES) }),
  credential: z.object({
    credentialId: z.string(),
    issuedAt: z.number(),
    claims,
    proofs: claims,
    display: z.object({
      svgUri: z.string(),
      backgroundColor: z.string(),
      name: localized,
      description: localized,
      country: localized,
    }),
  }),
  revoked: z.object({ revoked: z.array(z.string()) }),
  offer: z.object({
    familyName: z.string(),
    givenNames: z.string(),
    birthDate: z.string(),
    sexCode: z.string(),
    issuerCode: z.string(),
  }),
  request: z.object({ airlineName: localized.optional(), claims: z.array(claimName) }),
  receipt: z.object({ redirectUri: z.string().optional() }),
};
