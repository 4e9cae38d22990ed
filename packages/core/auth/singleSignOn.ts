import { webCookies } from '@tarvo/platform/webCookies';
import { settings } from '@tarvo/settings';
import type { UserCredentials } from './credentials';

const { identityOrigin, foodOrderingHost, eShopHost, rewardsOrigin } = settings.login;

/** The bare host names whose pages get the member's credentials, and may hand some over. */
export const SUPPORTED_SSO_URLS = [
  new URL(identityOrigin).hostname,
  foodOrderingHost,
  eShopHost,
  new URL(rewardsOrigin).hostname,
];

/** The single sign-on cookies, as a page reports them. The member id is URL-encoded. */
export interface WebViewCredentials {
  tarvoaccesstoken?: string;
  tarvorefreshtoken?: string;
  tarvosalesforceid?: string;
}

/** Sets all three or none. Pages can read them by script, which is how a login on a site reaches the app. */
export async function setWebviewCookies(credentials: UserCredentials, url: string, domain: string) {
  const { accessToken, refreshToken, salesforceId } = credentials;
  if (!accessToken || !refreshToken || !salesforceId) return false;

  const cookies = {
    tarvoaccesstoken: accessToken,
    tarvorefreshtoken: refreshToken,
    tarvosalesforceid: salesforceId,
  } satisfies WebViewCredentials;
  const results = await Promise.allSettled(
    Object.entries(cookies).map(([name, value]) =>
      webCookies.set(url, { name, value, domain, path: '/', secure: true }),
    ),
  );
  return results.every((result) => result.status === 'fulfilled' && result.value);
}
