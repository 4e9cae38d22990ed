import { settings } from '@tarvo/settings';
import { isIOS } from '../device/platform';
import { getUserCredentialsStore } from './credentials';

const OAUTH_URL_PATH_AUTHORIZE = '/services/oauth2/authorize';
const OAUTH_URL_PATH_SUCCESS = '';
const OAUTH_URL_PATH_REVOKE_TOKEN = '/proxy/sf/services/oauth2/revoke';
const REVOKE_TIMEOUT_MS = 10_000;

const { identityOrigin, rewardsOrigin, rewardsApiOrigin, clientId, mailDomain } = settings.login;

export const getOAuthRedirectURL = () => rewardsOrigin + OAUTH_URL_PATH_SUCCESS;

/** The login hint only looks like a mail address: it tells the login page the language and the platform. */
export function getOAuthAuthorizeURL(webViewLocale: string) {
  const query = [
    'response_type=code',
    'scope=refresh_token',
    `client_id=${clientId}`,
    `redirect_uri=${encodeURIComponent(rewardsOrigin)}${OAUTH_URL_PATH_SUCCESS}`,
    `login_hint=${webViewLocale}%40${mailDomain}.${isIOS() ? 'ios' : 'android'}`,
  ];
  return `${identityOrigin}${OAUTH_URL_PATH_AUTHORIZE}?${query.join('&')}`;
}

/** Never rejects, and gives up in time, because the logout waits for it. */
export async function performOAuthRevokeAccessToken() {
  const accessToken = (await getUserCredentialsStore())?.accessToken;
  if (!accessToken) return false;

  const timeLimit = new AbortController();
  const timer = setTimeout(() => timeLimit.abort(), REVOKE_TIMEOUT_MS);
  try {
    const response = await fetch(rewardsApiOrigin + OAUTH_URL_PATH_REVOKE_TOKEN, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `token=${accessToken}`,
      signal: timeLimit.signal,
    });
    return response.ok;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
