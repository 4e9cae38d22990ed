/*
 * Builds what the landing page's search, filter and category buttons do. The filter, the two lists
 * and the favourites log the tap, call preserve and then navigate; fromNative decides whether the
 * screen is named directly or nested in GeneralStack. Search, filter and lists all end on
 * ShopScreen, told apart by selectedIndex: 0 for the first two, 1 for shops and 2 for dining.
 */
import { StackActions } from '@react-navigation/native';
import { TAP_TAGGING_PARAMS_MAPPING as TAPS } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { getRewardsHomeSSOLink } from '@tarvo/core/domains/rewards/getRewardsHomeSSOLink';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useLeaveLanding } from '../../hooks/useLeaveLanding';
import type { CategoryItem } from './ShopAndDineCategoryButtonsView';

const IDS = TEST_IDS.shopDinePage.landingPage.filterTab;

const logPress = (label: string) => logUserAction(`Pressed "${label}" button`, 'ShopAndDineScreen');

/** Over the map, everything but the search opens on the map's own stack. */
export function useLandingActions(fromNative: boolean) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const navigation = useTypedNavigation();
  const { preserve, pushOnce } = useLeaveLanding();
  const openInAppBrowser = useInAppBrowser();
  const logTap = useLogTap();

  // Goes to GeneralStack whatever fromNative says, and neither logs a tap nor calls preserve.
  const openSearch = () =>
    pushOnce('GeneralStack', { screen: 'ShopScreen', params: { isFocus: true, selectedIndex: 0 } });

  // Travels to the filter screen in its params and counts on that screen being on top when it is
  // called, since both branches take the top screen away.
  function onFiltered() {
    // Replacing swaps the filter for the list in one step, so going back from the list reaches the
    // landing page. It is dispatched on the ref, which acts on the focused screen, and not on the
    // landing page's own navigation object.
    if (fromNative)
      return navigationRef.dispatch(StackActions.replace('ShopScreen', { selectedIndex: 0, fromNative }));
    // The filter is closed before the list is pushed; the other way round, goBack would close the
    // list.
    navigationRef.goBack();
    navigation.push('GeneralStack', { screen: 'ShopScreen', params: { selectedIndex: 0 } });
  }

  function openFilter() {
    logTap('shopIndexFilter');
    preserve();
    if (fromNative) navigation.navigate('ShopAndDineFilterScreen', { onFiltered });
    else pushOnce('GeneralStack', { screen: 'ShopAndDineFilterScreen', params: { onFiltered } });
  }

  function openList(button: 'shop' | 'dine', label: string, selectedIndex: number) {
    logPress(label);
    logTap(button, { tap: label });
    preserve();
    // A push adds a new ShopScreen even if the stack already has one, so the chosen index starts
    // fresh.
    if (fromNative) navigation.push('ShopScreen', { selectedIndex, fromNative });
    else navigation.navigate('GeneralStack', { screen: 'ShopScreen', params: { selectedIndex } });
  }

  // Opens in the in-app browser, so no stack changes and preserve is not called. The link is built
  // at the press, from the language of the latest render.
  function openRewards() {
    logPress('Vairo Rewards');
    logTap('vlRewards', { tap: TAPS.rewardsCategory });
    openInAppBrowser({ url: getRewardsHomeSSOLink(language) });
  }

  function openFavourites() {
    const params = { pageTrackingName: 'shopDineMyFavorites' };
    logPress('My Favorites');
    logTap('myFavorite', { tap: TAPS.myFavoritesCategory });
    preserve();
    if (fromNative) navigation.push('MyFavoriteScreen', params);
    else pushOnce('GeneralStack', { screen: 'MyFavoriteScreen', params });
  }

  // The order is the layout: the view pairs items from the start, so shops and dining form the
  // first row, rewards and favourites the second. With one entry removed, three would remain and
  // the last would not be drawn.
  const categories: CategoryItem[] = [
    {
      name: t('shop_and_dine_index_button_shop'),
      imageSrc: 'icShop40/icShop40',
      onPress: () => openList('shop', TAPS.shopCategory, 1),
      testID: IDS.SHOP_AND_DINE_LANDING_SHOP_BUTTON,
    },
    {
      name: t('shop_and_dine_index_button_dine'),
      imageSrc: 'icDine40/icDine40',
      onPress: () => openList('dine', TAPS.dineCategory, 2),
      testID: IDS.SHOP_AND_DINE_LANDING_DINE_BUTTON,
    },
    {
      name: t('shop_and_dine_index_button_rewards'),
      imageSrc: 'icVairoRewards/icVairoRewards',
      onPress: openRewards,
      testID: IDS.SHOP_AND_DINE_LANDING_VAIRO_REWARDS_BUTTON,
    },
    {
      name: t('shop_and_dine_index_button_my_bookmark'),
      imageSrc: 'icMyBookmark/icMyBookmark',
      onPress: openFavourites,
      testID: IDS.SHOP_AND_DINE_LANDING_MY_FAVORITES_BUTTON,
    },
  ];

  return { openSearch, openFilter, categories };
}
