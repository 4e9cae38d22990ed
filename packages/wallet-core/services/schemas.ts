/*
 * Defines the zod schemas that check outside data at run time. They are built from the constant
 * lists that also give the types, so names and codes stay in step. Importing SCHEMAS as a value in
 * a file that loads at startup would bring zod in with it.
 */
import { z } from 'zod';
import { CLAIM_NAMES, CREDENTIAL_ACTIVITY_TYPES } from '../documents/records';
import { REFUSAL_CODES } from '../WalletError';

const claimName = z.enum(CLAIM_NAMES);
/**
 * With an enum as key, every claim name must be present, so a name added to CLAIM_NAMES makes data
 * without it fail.
 */
const claims = z.record(claimName, z.string());
const localized = z.record(z.string(), z.string());

/**
 * Shared by credential, which nests the claims under one key, and travelDocument, which has them
 * beside it. That is why the latter joins a loose record with an object.
 */
const credentialInfo = z.object({
  credentialId: z.string(),
  issuedAt: z.number(),
  proofs: claims,
  display: z.object({
    svgUri: z.string(),
    backgroundColor: z.string(),
    name: localized,
    description: localized,
    country: localized,
  }),
});

/** Everything that the wallet takes from its services, from the document reader and from storage. */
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
  credential: credentialInfo.extend({ claims }),
  travelDocument: z
    .looseRecord(claimName.exclude(['givenNames']), z.string())
    .and(z.object({ givenName: z.string(), credentialInfo })),
  activity: z.object({
    credentialId: z.string(),
    type: z.enum(CREDENTIAL_ACTIVITY_TYPES),
    at: z.number(),
    airlineName: localized.optional(),
    claims: z.array(claimName).optional(),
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
