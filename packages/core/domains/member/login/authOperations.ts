/*
 * Moves the phone between guest and member, either by a login code, by an explicit logout, or by
 * following the cookies a web page posts. Both ways in meet in becomeMember, which stores the
 * credentials, settles which local data of the previous member goes, and then has the profile
 * loaded. The variables inside createAuthOperations carry state from one call to the next, so the
 * checks against repeated cookies and overtaken changes work only among operations made by the
 * same call.
 */
import { issControllerLogin } from '@tarvo/api/operations';
import { alerts } from '@tarvo/platform/alerts';
import type { AuthOperations } from '../../../auth/authContext';
import {
  getUserCredentialsStore,
  setUserCredentialsStore,
  type UserCredentials,
} from '../../../auth/credentials';
import { isLoggedInAtom, userProfileAtom } from '../../../auth/loginState';
import { getOAuthRedirectURL } from '../../../auth/oauth';
import type { WebViewCredentials } from '../../../auth/singleSignOn';
import { translate } from '../../../language/engine';
import { logError } from '../../../logging/crashLog';
import { debugLogger } from '../../../logging/debugLogger';
import { rememberPage } from '../../../navigation/front';
import { globalStore } from '../../../storage/globalStore';
import type { AuthServices } from './authServices';
import { bookingOwnerIdAtom, forgetTrackedFlights, giveBookingsTo } from './clearLocalUserData';
import { endLogin, forgetMember, logoutUser } from './logoutUser';
import type { ProfileLoader } from './profileLoader';

const debug = debugLogger('tarvo:core:providers:AuthProvider');

interface MemberSession {
  accessToken: string;
  refreshToken?: string;
  memberId: string;
}

const storedMemberId = async () => (await getUserCredentialsStore())?.salesforceId;

const showLoginFailure = () =>
  alerts.show({
    title: translate('generic_error_occurred_try_again'),
    buttons: [{ text: translate('generic_ok') }],
  });

export function createAuthOperations(services: AuthServices, profile: ProfileLoader): AuthOperations {
  // The tokens and member id last acted on from a web page, joined into one string. The same
  // cookies posted again are then ignored.
  let lastWebViewCredentials: string | undefined;
  let leavingMemberId: string | undefined;
  let latestChange = 0;

  /**
   * Moves the phone's push end point from the user who is leaving to the next one. Nobody waits for that, or a silent
   * line would hold up every login and logout. Once a newer change has begun, the rest is left to that one.
   */
  async function moveEndPoint(leaving: UserCredentials) {
    latestChange += 1;
    const thisChange = latestChange;
    leavingMemberId = leaving.salesforceId;
    await services.clearEndPoints(leaving);
    // If a logout is change 1 and a login begins during its clearing as change 2, the logout finds
    // 1 against 2 and stops here, leaving the linking and the reset of leavingMemberId to the
    // login.
    if (thisChange !== latestChange) return;
    await services.linkEndPoints();
    leavingMemberId = undefined;
  }

  async function login() {
    profile.setLoginRequested(true);
    await profile.load(true);
    services.updateUserProfile();
  }

  async function logout() {
    // Read before the logout steps remove them, because clearing the end points needs them as
    // sender. With nothing stored, the empty object has no token and isLoggedInAtom alone decides
    // which ending runs.
    const leaving = (await getUserCredentialsStore()) ?? {};
    // The operator's web sites tell of a guest's logout too, who keeps the bookings made on this phone.
    const end = leaving.accessToken || globalStore.get(isLoggedInAtom) ? logoutUser : endLogin;
    void moveEndPoint(leaving);
    profile.setLoginRequested(false);
    // Otherwise the same cookies posted after this logout would count as already handled and could
    // not log the member in again.
    lastWebViewCredentials = undefined;
    await end().catch((error) => debug('logout error', error));
    services.updateUserProfile();
  }

  async function becomeMember({ accessToken, refreshToken = '', memberId }: MemberSession) {
    const leaving = (await getUserCredentialsStore()) ?? {};
    void moveEndPoint(leaving);
    // The booking owner stands in when the keychain has no id, as after an expired login. If 'm'
    // expired and 'n' logs in, forgetMember runs; if 'm' returns, only the tracked flights go and
    // the bookings stay.
    const previousMemberId = leaving.salesforceId ?? globalStore.get(bookingOwnerIdAtom);
    void setUserCredentialsStore(accessToken, refreshToken, memberId);
    if (previousMemberId && previousMemberId !== memberId) forgetMember().catch(logError);
    else forgetTrackedFlights();
    // Has to follow the call of forgetMember, whose clearLocalUserData sets the owner to null
    // before its first await.
    giveBookingsTo(memberId);
    await login();
  }

  async function loginWithCode(code: string) {
    const body = { code, redirectUri: getOAuthRedirectURL() };
    const isStillThere = rememberPage();
    // A rejected request becomes undefined, so it ends in the same alert and the same undefined
    // result as a refused login.
    const response = await issControllerLogin({ body }).catch(() => undefined);
    const session = response?.data?.data;
    const isSuccess = response?.data?.status?.code === 200 || response?.status === 201;
    if (!isSuccess || !session?.accessToken) {
      // The login page closes now, and would otherwise look like a success.
      if (isStillThere()) showLoginFailure();
      return undefined;
    }

    await becomeMember({ ...session, memberId: session.id });
    return response;
  }

  async function followWebSite(cookies: WebViewCredentials) {
    const { tarvoaccesstoken: accessToken, tarvorefreshtoken: refreshToken, tarvosalesforceid } = cookies;
    // Pages post much else, which says nothing of the login.
    if (accessToken === undefined && tarvosalesforceid === undefined) return;
    // One of the two is present but the other is missing or empty, for example an id with the
    // token '': the page has no usable login, which counts as a logout.
    if (!accessToken || !tarvosalesforceid) return void logout();

    // The cookie holds the id percent-encoded, so 'a%2Bb' has to become 'a+b' before it is
    // compared with the stored and leaving ids.
    const memberId = decodeURIComponent(tarvosalesforceid);
    const credentials = [accessToken, refreshToken, memberId].join('-');
    // A page still holds the cookies of the member who is just logging out.
    if (credentials === lastWebViewCredentials || memberId === leavingMemberId) return;
    // Noted before the first await, so that a repeat arriving while the keychain is read is
    // already stopped above.
    lastWebViewCredentials = credentials;

    // A different id, or none stored, takes the full change of member. The same id only gets its
    // new tokens stored, and a login only if the app does not count as logged in.
    if (memberId !== (await storedMemberId())) return becomeMember({ accessToken, refreshToken, memberId });
    void setUserCredentialsStore(accessToken, refreshToken || undefined);
    if (!globalStore.get(isLoggedInAtom)) await login();
  }

  return {
    login,
    logout,
    onRequestAccessToken: (code) =>
      loginWithCode(code).catch((error) => {
        logError(error);
        return undefined;
      }),
    updateCredentialsFromWebViewData: (cookies) =>
      followWebSite(cookies).catch((error) => debug('updateCredentialsFromWebViewData error:', error)),
    setUserProfile: (userProfile) => globalStore.set(userProfileAtom, userProfile),
    loadUserProfile: profile.load,
    setIncompleteProfileDetectedCallback: profile.setIncompleteProfileCallback,
  };
}
