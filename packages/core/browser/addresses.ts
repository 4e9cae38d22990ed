import { settings } from '@tarvo/settings';
import { getOAuthRedirectURL } from '../auth/oauth';
import { SUPPORTED_SSO_URLS } from '../auth/singleSignOn';
import { parseUrl } from '../links/parseUrl';
import { normalizeHostname } from '../text/urls';

export const SERVICE_BOOKING_URL = settings.serviceBooking.url;

const IN_APP_BROWSER_ALERT_DOMAINS = [settings.serviceBooking.stagingHost, settings.serviceBooking.domain];

/** Where the rewards site sends a member who has completed the profile. */
export const PROFILE_COMPLETED_URL = 'qvxairport://update-incomplete-account-succeeded';

/** Whether closing the browser would throw an unfinished order away. */
export const asksBeforeLeaving = (url: string) =>
  IN_APP_BROWSER_ALERT_DOMAINS.some((domain) => url.includes(domain));

/** Of two parameters with one name the later wins. */
export const getSearchParams = (url = ''): Record<string, string> =>
  Object.fromEntries(parseUrl(url)?.searchParams ?? []);

export const isEcouponListUrl = (url: string) => /\/apps\/ecouponlist([/?#]|$)/i.test(url);

export const getEcouponListOfferId = (url: string) =>
  isEcouponListUrl(url) ? getSearchParams(url).offerId : undefined;

export const SINGLE_SIGN_ON_HOSTS = SUPPORTED_SSO_URLS.map(normalizeHostname);

/** Only pages on these hosts may change who is logged in. */
export const isSingleSignOnUrl = (url: string) =>
  SINGLE_SIGN_ON_HOSTS.includes(parseUrl(url)?.hostname ?? '');

const KNOWN_HOSTS = [
  ...SINGLE_SIGN_ON_HOSTS,
  ...[
    SERVICE_BOOKING_URL,
    settings.content.airportUrl,
    settings.content.tourismBoardOrigin,
    ...settings.links.origins,
  ].map(normalizeHostname),
];

/** The sites that the app leads to by itself. */
export const isKnownSite = (url: string) => KNOWN_HOSTS.includes(parseUrl(url)?.hostname ?? '');

const isLogoutPage = (url: string) => Boolean(parseUrl(url)?.pathname.toLowerCase().includes('logout'));

/** Only a sign-on page may lead to the logout, or any link that opens its address would log the member out. */
export const isLogoutReport = (url: string, previousUrl: string) =>
  [url, previousUrl].every(isSingleSignOnUrl) && isLogoutPage(url) && !isLogoutPage(previousUrl);

/** A code is taken from the redirect address alone, or any page could log the app into an account of its choice. */
export function getLoginCode(url: string) {
  const page = parseUrl(url);
  const redirect = new URL(getOAuthRedirectURL());
  const isRedirect = page?.origin === redirect.origin && page.pathname.startsWith(redirect.pathname);
  return (isRedirect && getSearchParams(url).code) || undefined;
}
