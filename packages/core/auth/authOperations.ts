/*
 * Moves the app between guest and member, whether the change starts from an authorisation code,
 * the cookies of a web site or a logout. Both ways in store the new credentials first and then run
 * the same login, which loads the profile that belongs to them. The push end points are cleared
 * while the old credentials are still held and linked again once the new state is in place, so the
 * order of the awaited steps matters. The operations share the profile loader and one remembered
 * set of cookies.
 */
import { issControllerLogin } from '@tarvo/api/operations';
import { handleRefreshAccessTokenError } from '../http/tokenRefresh';
import { logError } from '../logging/crashLog';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import type { AuthOperations } from './authContext';
import type { AuthServices } from './authServices';
import { getUserCredentialsStore, setUserCredentialsStore } from './credentials';
import { isGuestUserProfile, isLoggedInAtom, userProfileAtom } from './loginState';
import { logoutUser } from './logoutUser';
import { getOAuthRedirectURL } from './oauth';
import type { ProfileLoader } from './profileLoader';
import type { WebViewCredentials } from './singleSignOn';

const debug = debugLogger('tarvo:core:providers:AuthProvider');

/** Nothing of the previous member stays, so the app never shows one member while it acts as another. */
function replaceCredentials(accessToken: string, refreshToken: string | undefined, memberId: string) {
  // An absent refresh token becomes an empty one, because undefined would make the store keep the
  // previous member's. The in-memory copy changes before this call returns, so nothing here has to
  // wait for the keychain.
  void setUserCredentialsStore(accessToken, refreshToken ?? '', memberId);
  globalStore.set(userProfileAtom, (held) =>
    held && (held.id === memberId || isGuestUserProfile(held)) ? held : null,
  );
}

/** Every change of identity detaches the push end point under the old one and attaches it under the new one. */
export function createAuthOperations(services: AuthServices, profile: ProfileLoader): AuthOperations {
  let lastWebViewCredentials: string | undefined;

  async function login() {
    profile.setLoginRequested(true);
    await profile.load(true);
    services.updateUserProfile();
  }

  async function logout() {
    try {
      await services.clearEndPoints();
      profile.setLoginRequested(false);
      services.updateUserProfile();
      // Otherwise a web site that still sends the same cookies could not log the member in again.
      lastWebViewCredentials = undefined;
      await logoutUser();
      await services.linkEndPoints();
    } catch (error) {
      debug('logout error', error);
    }
  }

  async function loginWithCode(code: string) {
    const response = await issControllerLogin({ body: { code, redirectUri: getOAuthRedirectURL() } });
    if (response.error) return undefined;
    const session = response.data?.data;
    // Success is code 200 in the body or HTTP status 201. Even then an answer without an access
    // token counts as a failed login.
    const isSuccess = response.data?.status?.code === 200 || response.status === 201;
    if (!isSuccess || !session?.accessToken) return undefined;

    // Nothing is touched before this point, so a refused code leaves the current member logged in.
    await services.clearEndPoints();
    replaceCredentials(session.accessToken, session.refreshToken, session.id);
    await login();
    await services.linkEndPoints();
    return response;
  }

  async function followWebSite(cookies: WebViewCredentials) {
    const { tarvoaccesstoken: accessToken, tarvorefreshtoken: refreshToken, tarvosalesforceid } = cookies;
    // Without an access token or a member id the web site has no login, and the app follows it
    // out. The promise can be dropped because logout catches its own errors.
    if (!accessToken || !tarvosalesforceid) return void logout();

    const memberId = decodeURIComponent(tarvosalesforceid);
    // An absent refresh token joins as nothing: access token a and member m give "a--m".
    const credentials = [accessToken, refreshToken, memberId].join('-');
    if (credentials === lastWebViewCredentials) return;
    // Set before the first await, so a second call with the same cookies returns at once while
    // this one is still under way.
    lastWebViewCredentials = credentials;

    await services.clearEndPoints();
    // Credentials that cannot be read give undefined here, which counts as another member.
    const isSameMember = memberId === (await getUserCredentialsStore())?.salesforceId;
    // Leaving out the id keeps the stored one and does not change the identity. An absent refresh
    // token keeps the stored one too, unlike in replaceCredentials.
    if (isSameMember) void setUserCredentialsStore(accessToken, refreshToken);
    else replaceCredentials(accessToken, refreshToken, memberId);
    if (!isSameMember || !globalStore.get(isLoggedInAtom)) await login();
    await services.linkEndPoints();
  }

  return {
    login,
    logout,
    onRequestAccessToken: (code) =>
      loginWithCode(code).catch(async () => {
        // Reached when something throws, such as a failed profile load after the credentials were
        // replaced. A plain refusal has already returned undefined without a logout.
        await logout();
        handleRefreshAccessTokenError().catch(logError);
        return undefined;
      }),
    updateCredentialsFromWebViewData: (cookies) =>
      followWebSite(cookies).catch((error) => debug('updateCredentialsFromWebViewData error:', error)),
    setUserProfile: (userProfile) => globalStore.set(userProfileAtom, userProfile),
    loadUserProfile: profile.load,
    setIncompleteProfileDetectedCallback: profile.setIncompleteProfileCallback,
  };
}
