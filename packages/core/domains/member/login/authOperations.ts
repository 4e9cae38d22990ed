import { issControllerLogin } from '@tarvo/api/operations';
import type { AuthOperations } from '../../../auth/authContext';
import { getUserCredentialsStore, setUserCredentialsStore } from '../../../auth/credentials';
import { isLoggedInAtom, userProfileAtom } from '../../../auth/loginState';
import { getOAuthRedirectURL } from '../../../auth/oauth';
import type { WebViewCredentials } from '../../../auth/singleSignOn';
import { logError } from '../../../logging/crashLog';
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import type { AuthServices } from './authServices';
import { handleRefreshAccessTokenError } from './loginExpiredAlert';
import { forgetMember, logoutUser } from './logoutUser';
import type { ProfileLoader } from './profileLoader';

const debug = debugLogger('tarvo:core:providers:AuthProvider');

interface MemberSession {
  accessToken: string;
  refreshToken?: string;
  memberId: string;
}

const storedMemberId = async () => (await getUserCredentialsStore())?.salesforceId;

export function createAuthOperations(services: AuthServices, profile: ProfileLoader): AuthOperations {
  let lastWebViewCredentials: string | undefined;
  let leavingMemberId: string | undefined;
  let latestChange = 0;

  /** A change waits for the backend on its way. Once a newer one has begun, it leaves the rest to that one. */
  function beginChange() {
    latestChange += 1;
    const thisChange = latestChange;
    return () => thisChange !== latestChange;
  }

  async function login() {
    profile.setLoginRequested(true);
    await profile.load(true);
    services.updateUserProfile();
  }

  async function logout() {
    const isOvertaken = beginChange();
    try {
      leavingMemberId = await storedMemberId();
      await services.clearEndPoints();
      if (isOvertaken()) return;
      profile.setLoginRequested(false);
      services.updateUserProfile();
      lastWebViewCredentials = undefined;
      await logoutUser();
      if (!isOvertaken()) await services.linkEndPoints();
    } catch (error) {
      debug('logout error', error);
    } finally {
      leavingMemberId = undefined;
    }
  }

  async function becomeMember({ accessToken, refreshToken = '', memberId }: MemberSession) {
    const isOvertaken = beginChange();
    await services.clearEndPoints();
    if (isOvertaken()) return;

    const previousMemberId = await storedMemberId();
    void setUserCredentialsStore(accessToken, refreshToken, memberId);
    if (previousMemberId && previousMemberId !== memberId) forgetMember().catch(logError);
    // A guest's profile would pass for the member's, and keep that from being loaded.
    globalStore.set(userProfileAtom, (held) => (held?.id === memberId ? held : null));
    await login();
    if (!isOvertaken()) await services.linkEndPoints();
  }

  async function loginWithCode(code: string) {
    const body = { code, redirectUri: getOAuthRedirectURL() };
    const response = await issControllerLogin({ body }).catch(() => undefined);
    if (!response) return undefined;
    const session = response.data?.data;
    const isSuccess = response.data?.status?.code === 200 || response.status === 201;
    if (!isSuccess || !session?.accessToken) return undefined;

    await becomeMember({ ...session, memberId: session.id });
    return response;
  }

  async function followWebSite(cookies: WebViewCredentials) {
    const { tarvoaccesstoken: accessToken, tarvorefreshtoken: refreshToken, tarvosalesforceid } = cookies;
    if (!accessToken || !tarvosalesforceid) return void logout();

    const memberId = decodeURIComponent(tarvosalesforceid);
    const credentials = [accessToken, refreshToken, memberId].join('-');
    // A page still holds the cookies of the member who is just logging out.
    if (credentials === lastWebViewCredentials || memberId === leavingMemberId) return;
    lastWebViewCredentials = credentials;

    if (memberId !== (await storedMemberId())) return becomeMember({ accessToken, refreshToken, memberId });
    void setUserCredentialsStore(accessToken, refreshToken);
    if (!globalStore.get(isLoggedInAtom)) await login();
  }

  return {
    login,
    logout,
    onRequestAccessToken: (code) =>
      loginWithCode(code).catch(async () => {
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
