import { links } from '@tarvo/platform/links';
import { webCookies } from '@tarvo/platform/webCookies';
import { withTimeout } from 'es-toolkit';
import { getUserCredentialsStore, removeUserCredentialsStore } from '../../../auth/credentials';
import { isLoggedInAtom, memberNumberAtom, userProfileAtom, wasLoggedInAtom } from '../../../auth/loginState';
import { PATIENCE_MS } from '../../../device/patiently';
import { isIOS } from '../../../device/platform';
import { logUserAction } from '../../../logging/crashLog';
import { globalStore } from '../../../storage/globalStore';
import { clearLocalUserData, forgetTrackedFlights, keepBookingsOf } from './clearLocalUserData';

function resetLoginState() {
  globalStore.set(isLoggedInAtom, false);
  globalStore.set(wasLoggedInAtom, false);
  globalStore.set(userProfileAtom, null);
  globalStore.set(memberNumberAtom, null);
}

/** Starts every step at once, and passes on the first error when all have ended or kept silent for too long. */
async function runAll(steps: (() => unknown)[]) {
  const results = await Promise.allSettled(steps.map((step) => withTimeout(async () => step(), PATIENCE_MS)));
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
}

/** What shows on the screens who is logged in. */
const FORGETTING = [forgetTrackedFlights, resetLoginState, () => links.logout()];

const ENDING_LOGIN = [
  () => logUserAction('User has logged out'),
  removeUserCredentialsStore,
  ...FORGETTING,
  () => webCookies.clearAll(),
  () => isIOS() && webCookies.clearCache(),
];

/** Leaves what was made on this phone. */
export const endLogin = () => runAll(ENDING_LOGIN);

/** For a member whom another one follows at once. */
export const forgetMember = () => runAll([...FORGETTING, clearLocalUserData]);

/**
 * Wipes the member's traces from the phone; the backend is the caller's concern. A failed step must not leave the
 * member half logged in, nor a slow one undo a login that has followed.
 */
export const logoutUser = () => runAll([...ENDING_LOGIN, clearLocalUserData]);

/** For a login that has ended by itself. The member may be back in a minute, and finds their bookings again. */
export async function expireLogin() {
  const { accessToken, salesforceId = null } = (await getUserCredentialsStore()) ?? {};
  if (!accessToken) return;
  keepBookingsOf(salesforceId);
  await endLogin();
}
