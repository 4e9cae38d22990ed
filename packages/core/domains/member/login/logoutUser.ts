import { links } from '@tarvo/platform/links';
import { webCookies } from '@tarvo/platform/webCookies';
import { removeUserCredentialsStore } from '../../../auth/credentials';
import { isLoggedInAtom, userProfileAtom, wasLoggedInAtom } from '../../../auth/loginState';
import { isIOS } from '../../../device/platform';
import { logUserAction } from '../../../logging/crashLog';
import { globalStore } from '../../../storage/globalStore';
import { clearLocalUserData } from './clearLocalUserData';

function resetLoginState() {
  globalStore.set(isLoggedInAtom, false);
  globalStore.set(wasLoggedInAtom, false);
  globalStore.set(userProfileAtom, null);
}

/** Starts every step at once, and passes on the first error when all have ended. */
async function runAll(steps: (() => unknown)[]) {
  const results = await Promise.allSettled(steps.map(async (step) => step()));
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
}

/** What the phone knows of a member, beside the credentials and the cookies of the web sites. */
const FORGETTING = [clearLocalUserData, resetLoginState, () => links.logout()];

/** For a member whom another one follows at once. */
export const forgetMember = () => runAll(FORGETTING);

/**
 * Wipes the member's traces from the phone; the backend is the caller's concern. A failed step must not leave the
 * member half logged in, nor a slow one undo a login that has followed.
 */
export const logoutUser = () =>
  runAll([
    () => logUserAction('User has logged out'),
    removeUserCredentialsStore,
    ...FORGETTING,
    () => webCookies.clearAll(),
    () => isIOS() && webCookies.clearCache(),
  ]);
