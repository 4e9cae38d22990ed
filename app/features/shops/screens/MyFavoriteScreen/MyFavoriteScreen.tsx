/*
 * Shows bookmarked shops and art under category tabs with a count on each. The chosen tab is local
 * state, while its type is also written to a shared filter atom; shops come back from the
 * bookmarks hook already filtered, and art is included or left out here. Below the tabs stands the
 * list, a loading state, or an empty view that leads to the matching place to explore.
 */
import { useFocusEffect } from '@react-navigation/native';
import { filterAtom, useMyFavouriteBookmarks } from '@tarvo/core/domains/shops/useMyFavouriteBookmarks';
import { countKnownBy } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useSetAtom } from 'jotai';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '../../components/TabStrip';
import { FavouriteList } from './FavouriteList';
import { FAVOURITE_TABS } from './favouriteTabs';
import { MyFavoriteNoItemView } from './MyFavoriteNoItemView';

const { landingPage, filterBar } = TEST_IDS.myFavoritesPage;
/**
 * Gives each shop tab a number to look up before shopsInfo exists. These zeros are not shown as
 * real counts after a failed load, because countKnownBy also looks at the questions and the labels
 * then read (-).
 */
const NO_SHOPS = { all: 0, Shopping: 0, dining: 0, entertainment: 0 };

export function MyFavoriteScreen({ route }: { route: { params?: RouteParams['MyFavoriteScreen'] } }) {
  const { t } = useSprintfTranslation();
  const { shopsInfo, artAndCultureInfo, questions, isFetching } = useMyFavouriteBookmarks();
  const setFilter = useSetAtom(filterAtom);
  const [selectedTab, setSelectedTab] = useState(0);
  // An index outside the list falls back to the first tab, which the list's type guarantees to
  // exist.
  const { type, empty } = FAVOURITE_TABS[selectedTab] ?? FAVOURITE_TABS[0];

  const navigation = useHeaderNavigationV2({
    headerTitle: t('bookmarks_title'),
    headerLeftButtonTestID: landingPage.BACK_ICON,
  });
  // Also on coming back from a second copy of this screen, which shares the atom.
  useFocusEffect(useCallback(() => setFilter(type), [setFilter, type]));

  const shopCounts = shopsInfo?.shopsSummaryInfo ?? NO_SHOPS;
  const artCount = artAndCultureInfo?.artAndCultureSummaryInfo.artandculture ?? 0;
  // The all key has to come after the spread, as it replaces the total for shops alone. With one
  // shop, one restaurant and one art item, shopCounts.all is 2 and the tab shows 3.
  const counts = { ...shopCounts, all: shopCounts.all + artCount, artAndCulture: artCount };
  const tabItems = FAVOURITE_TABS.map((tab) => ({
    name: t(tab.label, countKnownBy(questions, counts[tab.type])),
    testID: tab.testID,
    // Writes the filter during the press, while the index is changed through the setSelectedTab
    // given to TabStrip. The two must name the same tab, since the atom decides the shops and the
    // index decides the art.
    onPress() {
      logUserAction(`Changed favorite tab to ${tab.type}`, 'MyFavoriteScreen');
      setFilter(tab.type);
    },
  }));

  const shops = shopsInfo?.filteredShops ?? [];
  const showsArt = type === 'all' || type === 'artAndCulture';
  // On the three single shop tabs showsArt is false, and || turns that, or missing data, into an
  // empty list whose length can be added below.
  const programmes = (showsArt && artAndCultureInfo?.filteredArtAndCultures) || [];

  // Passes the tab's index on as the shop list's index, so dining opens at 2. Art, at index 4, has
  // no counterpart there and goes to its own screen.
  function explore() {
    if (type === 'artAndCulture') navigation.push('ArtAndCultureScreen');
    else navigation.push('ShopScreen', { selectedIndex: selectedTab });
  }

  // Loading shows only while there are no cards, so a refetch leaves existing ones in place. The
  // empty view sits inside Answered so that a failed load gives an error with a retry instead of
  // claiming there are no favourites.
  return (
    <View style={styles.screen} testID={landingPage.LANDING_PAGE_VIEW}>
      <TabStrip
        tabItems={tabItems}
        selectedTab={selectedTab}
        setSelectedTab={setSelectedTab}
        testID={filterBar.SCROLL_VIEW}
      />
      <LoadingContainer isLoading={isFetching && shops.length + programmes.length === 0}>
        {shops.length + programmes.length > 0 ? (
          <FavouriteList
            shops={shops}
            programmes={programmes}
            prevRouteName={route.params?.pageTrackingName ?? ''}
          />
        ) : (
          <Answered by={questions}>
            <MyFavoriteNoItemView
              source={empty.image}
              noItemText={t(empty.message)}
              exploreText={t(empty.button)}
              exploreAction={explore}
              testID={empty.testID}
            />
          </Answered>
        )}
      </LoadingContainer>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.qvxBackgroundGray } });
