/*
 * Sorts a document by the time left until its last valid day ends: at least 183 days is valid,
 * less is expiring soon, none is expired.
 */
import type { TravelDocument } from './records';

const EXPIRY_WARNING_MS = 183 * 24 * 60 * 60 * 1000;

export type CredentialLifecycleStatus = 'valid' | 'expiringSoon' | 'expired';

/** The end of the last day of validity, on the phone's clock. */
export const expiresAt = ({ expiryDate }: Pick<TravelDocument, 'expiryDate'>) =>
  new Date(expiryDate.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3T23:59:59')).getTime();

export function getLifecycleStatus(document: Pick<TravelDocument, 'expiryDate'>): CredentialLifecycleStatus {
  const remainingMs = expiresAt(document) - Date.now();
  if (remainingMs >= EXPIRY_WARNING_MS) return 'valid';
  // An unparsable date gives NaN, which fails both comparisons and so counts as expired.
  return remainingMs > 0 ? 'expiringSoon' : 'expired';
}

export const isUsable = (document: Pick<TravelDocument, 'expiryDate'>) =>
  getLifecycleStatus(document) !== 'expired';
