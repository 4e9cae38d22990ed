import { links } from '@tarvo/platform/links';
import { webCookies } from '@tarvo/platform/webCookies';
import { clearLocalUserData } from '../device/clearLocalUserData';
import { isIOS } from '../device/platform';
import { logUserAction } from '../logging/crashLog';
import { globalStore } from '../storage/globalStore';
import { removeUserCredentialsStore } from './credentials';
import { isLoggedInAtom, userProfileAtom, wasLoggedInAtom } from './loginState';

function resetLoginState() {
  globalStore.set(isLoggedInAtom, false);
  globalStore.set(wasLoggedInAtom, false);
  globalStore.set(userProfileAtom, null);
}

const STEPS = [
  () => logUserAction('User has logged out'),
  removeUserCredentialsStore,
  () => webCookies.clearAll(),
  () => isIOS() && webCookies.clearCache(),
  clearLocalUserData,
  resetLoginState,
  () => links.logout(),
];

/**
 * Wipes the member's traces from the phone; the backend is the caller's concern. A failed step must not
 * leave the member half logged in, so all of them run before the first error is passed on.
 */
export async function logoutUser() {
  const errors: unknown[] = [];
  for (const step of STEPS) {
    try {
      await step();
    } catch (error) {
      errors.push(error);
    }
  }
  if (errors.length > 0) throw errors[0];
}
