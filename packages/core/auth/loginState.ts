import type { UserProfile } from '@tarvo/api/records';
import { atom } from 'jotai';

export interface DecryptedUserProfile extends UserProfile {
  decryptedProfileEmail: string;
  decryptedProfilePhoneNumber: string;
}

/** A guest has a profile too. */
export const userProfileAtom = atom<DecryptedUserProfile | null>(null);

/** A member's profile is applied, or the member is completing it. */
export const isLoggedInAtom = atom(false);

/** An access token is stored, which is known offline too. Null until the keychain was read. */
export const wasLoggedInAtom = atom<boolean | null>(null);

export const isGuestUserProfile = ({ id }: Pick<UserProfile, 'id'>) => !id || id.startsWith('guest');
