import { withTimeout } from 'es-toolkit';
import { getUserCredentialsStore } from '../auth/credentials';
import { setWebviewCookies } from '../auth/singleSignOn';
import { PATIENCE_MS } from '../device/patiently';
import { isSingleSignOnUrl, SINGLE_SIGN_ON_HOSTS } from './addresses';
import { debug } from './debug';

/**
 * Signs the member into all of the operator's sites before one of them opens, and holds that up for a moment at most.
 * Never rejects.
 */
export async function setSingleSignOnCookies(url: string) {
  try {
    const { hostname, protocol } = new URL(url);
    const credentials = isSingleSignOnUrl(url) && (await getUserCredentialsStore());
    if (!credentials)
      return debug('SSO is NOT supported for "%s", skip setting cookies to WebView', hostname);

    const setCookies = SINGLE_SIGN_ON_HOSTS.map((host) => {
      debug('Setting SSO cookies to "%s"', host);
      return setWebviewCookies(credentials, `${protocol}//${host}`, host);
    });
    await withTimeout(() => Promise.all(setCookies), PATIENCE_MS);
  } catch (error) {
    debug('setCookies error:', error);
  }
}
