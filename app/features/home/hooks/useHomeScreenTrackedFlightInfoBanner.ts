/*
 * Builds the banner items that the config enables and tells whether to show them. That takes at
 * least one item and one tracked flight that leavesWithoutPeopleMover accepts for the rest window.
 * The items are returned even when the flag is false, so a caller has to look at both.
 */
import { leavesWithoutPeopleMover } from '@tarvo/core/domains/bookmarks/departureNotices';
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import { useBannerConfigs } from '@tarvo/core/domains/home/useBannerConfigs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { parseUrl } from '@tarvo/core/links/parseUrl';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import type { TrackedFlightInfoBannerItem } from '../components/TrackedFlightInfoBanner/TrackedFlightInfoBanner';

const debug = debugLogger('tarvo:app:screens:HomeScreen:useHomeScreenTrackedFlightInfoBanner');

function contentPageIdOf(url: string) {
  // The plain text check spares other addresses the parsing and its log entry. An address that
  // cannot be parsed gives undefined and one without a pageId gives null. Either way open() goes
  // on to a browser.
  if (!url.includes('/apps/contentPage')) return undefined;
  const parsed = parseUrl(url);
  if (!parsed) debug('Failed to parse tracked flight info banner URL: %O', url);
  return parsed?.searchParams.get('pageId');
}

/** The notices for a departure from terminal 2 while the people mover rests. */
export function useHomeScreenTrackedFlightInfoBanner(bookmarkedFlightList: TrackedFlightItem[]) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const openInAppBrowser = useInAppBrowser();
  const { config, restWindow, isLoading } = useBannerConfigs();

  function open(url: string) {
    logUserAction('Pressed tracked flight info banner', 'HomeScreen');
    const pageId = contentPageIdOf(url);
    // A content page wins over the browser setting. After that, only an explicit false opens the
    // browser inside the app, and a setting that is absent leads to the external one.
    if (pageId) navigation.navigate('GeneralStack', { screen: 'ContentfulPageScreen', params: { pageId } });
    else if (config.openInExternalBrowser === false) openInAppBrowser({ url });
    else void openExternalBrowser(url);
  }

  // As a const it keeps its narrowed type inside the arrow function below. Without an address the
  // item has no onPress at all.
  const { redirectionURL } = config;
  const peopleMover: TrackedFlightInfoBannerItem = {
    id: 'tracked_flight_info_banner',
    message: t('home_tracked_flight_info_banner_message'),
    iconURL: config.iconURL,
    onPress: redirectionURL ? () => open(redirectionURL) : undefined,
  };
  const onlineCheckIn: TrackedFlightInfoBannerItem = {
    id: 'online_tracked_flight_info_banner',
    message: t('home_online_tracked_flight_info_banner_message'),
    iconURL: config.onlineCheckInBannerIconURL,
  };
  // The order here is the order of the items, with the people mover first if both are enabled. If
  // neither is, the empty list also turns the visibility flag off.
  const items = [
    ...(config.trackedFlightInfoBannerEnabled ? [peopleMover] : []),
    ...(config.onlineCheckInBannerEnabled ? [onlineCheckIn] : []),
  ];

  return {
    trackedFlightInfoBannerItems: items,
    isTrackedFlightInfoBannerVisible:
      items.length > 0 &&
      bookmarkedFlightList.some(({ flight }) => leavesWithoutPeopleMover(flight, restWindow)),
    isTrackedFlightInfoBannerConfigLoading: isLoading,
  };
}
