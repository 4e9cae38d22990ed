import type { UserProfile } from '@tarvo/api/records';
import { atom } from 'jotai';
import { persistedAtom } from '../storage/persistedAtom';

export interface DecryptedUserProfile extends UserProfile {
  decryptedProfileEmail: string;
  decryptedProfilePhoneNumber: string;
}

/** A guest has a profile too. */
export const userProfileAtom = atom<DecryptedUserProfile | null>(null);

/** The profile's id, kept for a start offline. Its member is named by the stored credentials, whose id is another one. */
export const memberNumberAtom = persistedAtom<{ memberId: string; memberNumber: string } | null>(
  'memberNumber',
  null,
);

/** A member's profile is applied, or the member is completing it. */
export const isLoggedInAtom = atom(false);

/** An access token is stored, which is known offline too. Null until the keychain was read. */
export const wasLoggedInAtom = atom<boolean | null>(null);

export const isGuestUserProfile = ({ id }: Pick<UserProfile, 'id'>) => !id || id.startsWith('guest');
