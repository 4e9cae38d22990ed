/*
 * Supplies the quick menu's shortcuts as data: where each sits on the ring, how it looks, how it
 * is named in analytics and what it opens. Four of them close the menu and then navigate through
 * the global `navigationRef`; the rewards item opens the in-app browser instead. The list is
 * rebuilt on each render, so its actions use the current modal functions and locale.
 */
import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useVairoRewardsWebViewLocale } from '@tarvo/core/domains/rewards/useVairoRewardsWebViewLocale';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { settings } from '@tarvo/settings';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TEST_IDS } from '@tarvo/ui/testIds';

export interface QuickMenuItem {
  /** Its place on the ring, in degrees clockwise from the right. */
  angle: number;
  /**
   * Also serves as the React key in the ring, so no two items may share one.
   */
  label: TranslationKey;
  icon: ImageKey;
  /** Its name in analytics. */
  selected: string;
  testID: string;
  /**
   * Called before the menu logs the tap and resets the flight filter, so an action that throws
   * would prevent both.
   */
  open(): void;
}

const IDS = TEST_IDS.bottomMenu.QVXButton;

export function useQuickMenuItems(): QuickMenuItem[] {
  const { closeModal } = useModal();
  const openBrowser = useInAppBrowser();
  // Becomes the last part of the rewards address.
  const locale = useVairoRewardsWebViewLocale();

  // Returns a function, so nothing closes or navigates while the list is being built. The modal is
  // closed first, then the new screen is requested.
  const afterClosing = (navigate: () => void) => () => {
    closeModal();
    navigate();
  };

  // The array's order is the render order, not the order around the ring. Sorted by angle the
  // items stand at 56, 124, 198, 271 and 342, with gaps of 68 to 74 degrees, so a new item means
  // spacing the angles afresh.
  return [
    {
      angle: 271,
      label: 'bookmarks_title',
      icon: 'icMyBookmark/icMyBookmark',
      selected: TAP_TAGGING_PARAMS_MAPPING.qvxMyFavorite,
      testID: IDS.MY_FAVORITES,
      open: afterClosing(() =>
        navigationRef.navigate('GeneralStack', {
          screen: 'MyFavoriteScreenModal',
          params: { pageTrackingName: 'qvxMyFavorites' },
        }),
      ),
    },
    {
      angle: 198,
      label: 'navigation_fast_access_map',
      icon: 'icMap/icMap',
      selected: TAP_TAGGING_PARAMS_MAPPING.qvxMap,
      testID: IDS.MAP,
      open: afterClosing(() => navigationRef.navigate('MapStack')),
    },
    {
      angle: 342,
      label: 'navigation_fast_access_vairo_rewards',
      icon: 'icVairoRewards/icVairoRewards',
      selected: TAP_TAGGING_PARAMS_MAPPING.qvxReward,
      testID: IDS.REWARDS,
      // Takes the menu's place in the same modal.
      open: () =>
        openBrowser({ url: `${settings.login.rewardsOrigin}/${locale}`, preserveCache: true, login: true }),
    },
    {
      angle: 124,
      label: 'navigation_fast_access_services_facilities',
      icon: 'icServiceAndFacilities/icServiceAndFacilities',
      selected: TAP_TAGGING_PARAMS_MAPPING.qvxFnS,
      testID: IDS.FACILITIES_AND_SERVICES,
      open: afterClosing(() =>
        navigationRef.navigate('ContentfulPageScreen', { pageId: PAGE_IDS.SERVICES_AND_FACILITIES }),
      ),
    },
    {
      angle: 56,
      label: 'navigation_fast_access_to_from_airport',
      icon: 'icToOrFromAirport/icToOrFromAirport',
      selected: TAP_TAGGING_PARAMS_MAPPING.qvxTFAriport,
      testID: IDS.TO_FROM_AIRPORT,
      open: afterClosing(() =>
        navigationRef.navigate('TransportFromToAirportScreen', { activeTab: 'airportTransport' }),
      ),
    },
  ];
}
