/*
 * Opens the in-app browser for logging in or for registering, and logs which was tapped. A login
 * comes back with a code that is exchanged for an access token before the browser closes;
 * registering hands nothing back to this code.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useAuth } from '@tarvo/core/auth/authContext';
import { getOAuthAuthorizeURL } from '@tarvo/core/auth/oauth';
import { isIOS } from '@tarvo/core/device/platform';
import { getSSOLink } from '@tarvo/core/domains/rewards/rewardsLinks';
import { useVairoRewardsWebViewLocale } from '@tarvo/core/domains/rewards/useVairoRewardsWebViewLocale';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { settings } from '@tarvo/settings';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';

const debug = debugLogger('tarvo:app:screens:MeScreenPreLogin');

/** The two ways into an account. */
export function useAccountEntry() {
  const language = useLanguage();
  const locale = useVairoRewardsWebViewLocale();
  const { onRequestAccessToken } = useAuth();
  const logTap = useLogTap();
  const openInAppBrowser = useInAppBrowser();

  function openLoginBrowser() {
    logTap('Login');
    const closeLogin = openInAppBrowser({
      url: getOAuthAuthorizeURL(locale),
      preserveCache: false,
      login: true,
      loginInitiator: 'generic',
      // The browser stays open until the exchange has ended. Decoding turns '4%2Fab' into '4/ab',
      // and is done within the try because decodeURIComponent throws on a malformed code.
      async loginCallback(code) {
        try {
          await onRequestAccessToken(decodeURIComponent(code));
        } catch (error) {
          // The error goes no further than the debug log, so the browser is closed after a failure
          // as well.
          debug('Error:', error);
        }
        closeLogin();
      },
    });
  }

  function openRegisterBrowser() {
    // For the locale 'en' on iOS the hint is 'en@', the mail domain and '.ios'; on other platforms
    // it ends with the domain.
    const loginHint = `${locale}@${settings.login.mailDomain}${isIOS() ? '.ios' : ''}`;
    logTap('Register');
    openInAppBrowser({ url: `${getSSOLink(language, 'register')}?login_hint=${loginHint}` });
  }

  return { openLoginBrowser, openRegisterBrowser };
}
