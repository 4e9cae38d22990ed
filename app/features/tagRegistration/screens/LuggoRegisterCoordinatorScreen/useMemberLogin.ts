/*
 * Opens the in-app browser on the login page and exchanges the code it returns for an access
 * token, then closes the browser and calls onDone.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { getOAuthAuthorizeURL } from '@tarvo/core/auth/oauth';
import { useVairoRewardsWebViewLocale } from '@tarvo/core/domains/rewards/useVairoRewardsWebViewLocale';
import { logError } from '@tarvo/core/logging/crashLog';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';

/** Opens the login page. The coordinator notices the outcome, and a failed exchange is the auth service's to report. */
export function useMemberLogin() {
  const openInAppBrowser = useInAppBrowser();
  const { onRequestAccessToken } = useAuth();
  const locale = useVairoRewardsWebViewLocale();

  return ({ hideToolBar, onDone }: { hideToolBar?: boolean; onDone?(): void } = {}) => {
    async function logIn(code: string) {
      // The async wrapper turns a throw from decoding a malformed code into a rejection, so it is
      // logged like a failed exchange. The browser therefore closes, and onDone runs, after a
      // failure too.
      const exchange = async () => onRequestAccessToken(decodeURIComponent(code));
      await exchange().catch(logError);
      closeLogin();
      onDone?.();
    }

    const closeLogin = openInAppBrowser({
      url: getOAuthAuthorizeURL(locale),
      preserveCache: false,
      login: true,
      loginInitiator: 'generic',
      loginCallback: (code) => void logIn(code),
      hideToolBar,
    });
  };
}
