import { links } from '@tarvo/platform/links';
import { urlOpener } from '@tarvo/platform/urlOpener';
import { rememberAppLink } from './appLinks';
import { UNIVERSAL_LINK_PREFIXES, URL_SCHEME } from './linkSettings';
import { parseUrl } from './parseUrl';

const SHEET_DISMISSAL_MS = 500;

/** A link that leads back into the app arrives there like one from a stranger. */
async function open(url: string) {
  if (url.startsWith(`${URL_SCHEME}://`)) rememberAppLink(url);
  await urlOpener.open(url);
}

/** Never rejects: an address that no app takes is only logged. */
export async function openExternalBrowser(url: string) {
  try {
    await open(url);
  } catch (error) {
    console.error('An error occurred while opening the URL:', error);
  }
}

/** For a button in a sheet or modal: leaves the app once that has gone. */
export function openExternalBrowserAfterDismiss(url: string) {
  setTimeout(() => void openExternalBrowser(url), SHEET_DISMISSAL_MS);
}

export function dialPhoneNumber(phoneNumber: string) {
  const dial = async () => urlOpener.open(`tel:${phoneNumber.replace(/\s/g, '')}`);
  dial().catch((error) => console.error('An error occurred while dialing the phone number:', error));
}

/** Whether the address has the app's scheme or lies on one of the operator's sites. */
export function isOwnLink(url: string) {
  return url.startsWith(`${URL_SCHEME}://`) || UNIVERSAL_LINK_PREFIXES.includes(parseUrl(url)?.origin ?? '');
}

function convertUniversalLinkIntoDeepLink(url: string) {
  if (url.startsWith(`${URL_SCHEME}://`)) return url;
  const appPath = isOwnLink(url) ? url.match(/\/apps\/(.+)/s)?.[1] : undefined;
  return appPath && `${URL_SCHEME}://${appPath}`;
}

/** False when the address is none of the app's own links, and the caller must open it. */
export async function openDeeplinkIfNecessary(url: string) {
  const deepLink = convertUniversalLinkIntoDeepLink(url);
  if (!deepLink) return false;
  rememberAppLink(deepLink);
  links.open(deepLink);
  return true;
}

/** Opens the address only if the system says that it can. Never rejects. */
export async function openIfPossible(url: string) {
  try {
    if (await urlOpener.canOpen(url)) await open(url);
  } catch (error) {
    console.error('An error occurred while opening the URL:', error);
  }
}

/** For an address from the backend, which may be one of the app's own links. Never rejects. */
export async function openWebsite(url: string | undefined) {
  if (url && !(await openDeeplinkIfNecessary(url))) await openIfPossible(url);
}
