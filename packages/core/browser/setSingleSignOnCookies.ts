import { getUserCredentialsStore } from '../auth/credentials';
import { setWebviewCookies } from '../auth/singleSignOn';
import { isSingleSignOnUrl, SINGLE_SIGN_ON_HOSTS } from './addresses';
import { debug } from './debug';

/** Signs the member into all of the operator's sites before one of them opens. Never rejects. */
export async function setSingleSignOnCookies(url: string) {
  try {
    const { hostname, protocol } = new URL(url);
    const credentials = isSingleSignOnUrl(url) && (await getUserCredentialsStore());
    if (!credentials)
      return debug('SSO is NOT supported for "%s", skip setting cookies to WebView', hostname);

    await Promise.all(
      SINGLE_SIGN_ON_HOSTS.map((host) => {
        debug('Setting SSO cookies to "%s"', host);
        return setWebviewCookies(credentials, `${protocol}//${host}`, host);
      }),
    );
  } catch (error) {
    debug('setCookies error:', error);
  }
}
