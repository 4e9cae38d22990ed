/*
 * Returns a function that builds the single sign-on link for a rewards page in the current
 * language and opens it in the in-app browser, passing the options along.
 */
import { type AccountPage, getSSOLink } from '@tarvo/core/domains/rewards/rewardsLinks';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';

export function useOpenRewardsPage() {
  const language = useLanguage();
  const openInAppBrowser = useInAppBrowser();
  return (page: AccountPage, options?: { login?: boolean; preserveCache?: boolean }) =>
    openInAppBrowser({ url: getSSOLink(language, page), ...options });
}
