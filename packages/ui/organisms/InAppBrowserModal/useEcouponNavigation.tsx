/*
 * Brings the member to the coupon list, with a login in between if needed. A request goes through
 * `navigationQueue`, then `hasMember` decides between navigating at once and opening a login
 * browser, whose code `logIn` exchanges before it closes that browser. The browser gets the same
 * navigation function, so a coupon link inside it takes this path again.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { getUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { getOAuthAuthorizeURL } from '@tarvo/core/auth/oauth';
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useVairoRewardsWebViewLocale } from '@tarvo/core/domains/rewards/useVairoRewardsWebViewLocale';
import { logError } from '@tarvo/core/logging/crashLog';
import { rememberPage } from '@tarvo/core/navigation/front';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useModal } from '../../providers/modal/modalContext';
import { Browser } from './Browser';

const goToCoupons = () =>
  navigationRef.navigate('GeneralStack', {
    screen: 'MyRewardScreen',
    params: { tabType: OfferTypes.Coupon },
  });

/** Leads to the member's coupons, by way of the login when nobody is logged in. */
export function useEcouponNavigation() {
  const { isLoggedIn, wasLoggedIn, onRequestAccessToken } = useAuth();
  const { openModal, closeModal } = useModal();
  const locale = useVairoRewardsWebViewLocale();

  async function hasMember() {
    // While `wasLoggedIn` is null and nobody is logged in, the stored credentials decide; once it
    // is true or false, the store is not read.
    if (isLoggedIn || wasLoggedIn !== null) return isLoggedIn || wasLoggedIn;
    return Boolean((await getUserCredentialsStore())?.accessToken);
  }

  async function openCoupons() {
    if (await hasMember()) return goToCoupons();
    // Taken before the browser opens, because `logIn` asks it afterwards whether to go on.
    const isStillThere = rememberPage();

    async function logIn(code: string) {
      // Being async, it turns a throw from `decodeURIComponent`, as for a stray "%", into a
      // rejection that the catch below handles, so the browser still closes.
      const exchange = async () => onRequestAccessToken(decodeURIComponent(code));
      const answer = await exchange().catch((error) => console.error('Error:', error));
      closeLogin();
      // Whoever did not wait for a slow login is left where they are.
      if (answer && isStillThere()) goToCoupons();
    }

    const closeLogin = openModal(
      <Browser
        key={Date.now()}
        url={getOAuthAuthorizeURL(locale)}
        preserveCache={false}
        login
        loginInitiator="generic"
        loginCallback={(code) => void logIn(code)}
        closeModal={closeModal}
        onEcouponLink={navigateToEcouponDestination}
      />,
      { showHeader: false },
    );
  }

  /** Every offer leads to the same list. */
  function navigateToEcouponDestination(_offerId?: string) {
    navigationQueue.enqueue(() => void openCoupons().catch(logError));
  }

  return { navigateToEcouponDestination };
}
