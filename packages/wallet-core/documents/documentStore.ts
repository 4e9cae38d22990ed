import { isUsable } from './lifecycle';
import type { TravelDocument } from './records';
import { hasFields, storedList } from './storedList';

export const storedDocuments = storedList(
  'wallet.sdk.verifiable_credentials',
  (entry): entry is TravelDocument =>
    hasFields(entry, ['credentialInfo', 'passportNumberIdentifier', 'givenName', 'expiryDate']),
);

/** An expired document does not count: it can no longer be shared. */
export async function hasTravelDocument() {
  return { hasTravelDocument: (await storedDocuments.read()).some(isUsable) };
}
