/*
 * Fetches the member's profile, decrypts its email address and phone number, and puts the result
 * in the global store. Each load remembers the identity it began under, and its answer is not
 * stored once that identity has changed. A refusal for an incomplete profile goes to the
 * registered callback or to the login-expired alert, which can start another load. Loads and
 * renewals share one closure, where the latest raw answer decides which of them may still write.
 */
import type { UserProfile } from '@tarvo/api/records';
import type { IncompleteProfileCallback } from '../../../auth/authContext';
import { currentIdentity, storedMemberIdAtom } from '../../../auth/credentials';
import {
  type DecryptedUserProfile,
  isGuestUserProfile,
  isLoggedInAtom,
  memberNumberAtom,
  userProfileAtom,
} from '../../../auth/loginState';
import { decrypt } from '../../../auth/rsa';
import { logUserAction } from '../../../logging/crashLog';
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import { isIncompleteProfileError } from '../profileQueries';
import type { AuthServices } from './authServices';
import { showLoginExpiredAlert } from './loginExpiredAlert';

const debug = debugLogger('tarvo:core:providers:AuthProvider');

/**
 * Both fields are decrypted side by side. A missing or empty one gives '' without a call to
 * decrypt, while a single failure rejects the whole, so that nothing half readable is stored.
 */
async function decrypted(profile: UserProfile): Promise<DecryptedUserProfile> {
  const read = (cipherText?: string) => (cipherText ? decrypt(cipherText) : '');
  const [decryptedProfileEmail, decryptedProfilePhoneNumber] = await Promise.all([
    read(profile.encryptedProfileEmail),
    read(profile.encryptedPhoneNumber),
  ]);
  return { ...profile, decryptedProfileEmail, decryptedProfilePhoneNumber };
}

/**
 * A guest's profile is stored as well, but the guest does not count as logged in and leaves the
 * member number untouched.
 */
function apply(profile: DecryptedUserProfile) {
  const isMember = !isGuestUserProfile(profile);
  const memberId = globalStore.get(storedMemberIdAtom);
  globalStore.set(userProfileAtom, profile);
  globalStore.set(isLoggedInAtom, isMember);
  if (!isMember) return;
  if (memberId && profile.id) globalStore.set(memberNumberAtom, { memberId, memberNumber: profile.id });
  logUserAction('User has logged in', 'AuthProvider');
}

export function createProfileLoader(services: AuthServices) {
  let onIncompleteProfile: IncompleteProfileCallback | undefined;
  let isLoginRequested = false;
  let ownsProfile = false;
  let latestAnswer: UserProfile | undefined;
  /** Runs until the member has dealt with an incomplete profile, too. */
  let latestLoad: { identity: number; isRunning: boolean } | undefined;

  async function fetchAndApply(identity: number) {
    services.startTrace();
    const profile = await services.fetchProfile();
    // Noted before the decryption, so that renew skips this same object and a renewal still
    // decrypting an older one gives way.
    latestAnswer = profile;
    if (profile) {
      ownsProfile = true;
      const readable = await decrypted(profile);
      if (identity === currentIdentity()) apply(readable);
    }
    services.stopTrace();
    return profile;
  }

  /** During a login the member may complete it. At any other time the login counts as expired. */
  async function handleIncompleteProfile(force: boolean) {
    const complete = force || isLoginRequested ? onIncompleteProfile : undefined;
    globalStore.set(isLoggedInAtom, Boolean(complete));
    if (complete) await complete();
    else if (await showLoginExpiredAlert()) await load();
  }

  async function load(force = false): Promise<UserProfile | undefined> {
    const identity = currentIdentity();
    const thisLoad = { identity, isRunning: true };
    // A newer load takes this place. Each load ends only its own record, so an older one that
    // finishes late cannot make the newer look finished.
    latestLoad = thisLoad;
    // Whoever asked may have logged out or in since, and then the outcome is not the new user's.
    const isOvertaken = () => identity !== currentIdentity();
    const logFailure = (error: unknown) => debug('loadUserProfile error:', String(error));
    try {
      const profile = await fetchAndApply(identity);
      return isOvertaken() ? undefined : profile;
    } catch (error) {
      logFailure(error);
      // The wait keeps isRunning true while the member is busy, and a failure in it is logged
      // instead of reaching the caller.
      if (isIncompleteProfileError(error) && !isOvertaken())
        await handleIncompleteProfile(force).catch(logFailure);
      return undefined;
    } finally {
      thisLoad.isRunning = false;
    }
  }

  function loadIfMissing() {
    // A load begun under another identity does not count, since its answer will not be stored.
    const isOnItsWay = latestLoad?.isRunning && latestLoad.identity === currentIdentity();
    if (!globalStore.get(userProfileAtom) && !isOnItsWay) void load();
  }

  /** For an answer that came by itself. It replaces only what is known of the same user. */
  async function renew(profile: UserProfile) {
    const isNewsOfUser = () => globalStore.get(userProfileAtom)?.id === profile.id;
    if (profile === latestAnswer || !isNewsOfUser()) return;
    latestAnswer = profile;
    const readable = await decrypted(profile);
    // Both conditions are checked again because the user or the latest answer may have changed
    // during the decryption.
    if (isNewsOfUser() && profile === latestAnswer) globalStore.set(userProfileAtom, readable);
  }

  return {
    load,
    renew,
    loadIfMissing,
    /** A profile that an earlier provider left behind is loaded afresh, once. */
    dropInheritedProfile() {
      if (ownsProfile) return;
      // With the stored profile gone, the next loadIfMissing fetches.
      ownsProfile = true;
      globalStore.set(userProfileAtom, null);
    },
    setLoginRequested(isRequested: boolean) {
      isLoginRequested = isRequested;
    },
    setIncompleteProfileCallback(callback: IncompleteProfileCallback) {
      onIncompleteProfile = callback;
    },
  };
}

export type ProfileLoader = ReturnType<typeof createProfileLoader>;
