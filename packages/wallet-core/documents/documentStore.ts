import { isUsable } from './lifecycle';
import type { TravelDocument } from './records';
import { storedList } from './storedList';

export const storedDocuments = storedList<TravelDocument>(
  'wallet.sdk.verifiable_credentials',
  ({ travelDocument }) => travelDocument,
);

/** An expired document does not count: it can no longer be shared. */
export async function hasTravelDocument() {
  return { hasTravelDocument: (await storedDocuments.read()).some(isUsable) };
}
