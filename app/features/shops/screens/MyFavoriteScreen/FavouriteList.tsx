/*
 * Renders the favourites as one scrolling column, with the cards for shops first and those for art
 * and culture after them. Both lists are shown in the order given, since nothing here sorts or
 * filters. Opening hours and the current time are read once in the list and turned into an open
 * flag for each shop card. A tap pushes the matching detail screen with the whole item as a
 * parameter.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import { isAndroid } from '@tarvo/core/device/platform';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { isShopOpen, useShopOpeningHoursMap } from '@tarvo/core/domains/shops/useShopOpeningHoursMap';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInternetCheckHeight } from '@tarvo/ui/hooks/useInternetCheckHeight';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { ArtAndCultureItemView } from '../../../content/components/ArtAndCultureItemView';
import { ShopItem } from '../../components/ShopItem';

const { landingPage, cardItems } = TEST_IDS.myFavoritesPage;

interface FavouriteListProps {
  shops: ShopSummary[];
  programmes: ArtAndCultureItem[];
  /**
   * Handed on to ShopDetailScreen only; the art detail screen is opened without it.
   */
  prevRouteName: string;
}

export function FavouriteList({ shops, programmes, prevRouteName }: FavouriteListProps) {
  const navigation = useTypedNavigation();
  const hours = useShopOpeningHoursMap();
  const now = useCurrentTime();
  const { internetCheckHeight } = useInternetCheckHeight();

  // The bottom margin is set on Android only. Both fallbacks use || because a height of 0 must
  // also give way to the spacing token: an internetCheckHeight of 0 still leaves c10 below the
  // last card.
  return (
    <ScrollView
      style={isAndroid() && { marginBottom: StatusBar.currentHeight || SPACINGS.c20 }}
      contentContainerStyle={[styles.list, { paddingBottom: internetCheckHeight || SPACINGS.c10 }]}
      testID={landingPage.LANDING_PAGE_SCROLL_VIEW}
    >
      {shops.map((item, index) => (
        <ShopItem
          key={item.brandId}
          item={item}
          isOpen={isShopOpen(item, hours, now)}
          onPress={() => navigation.push('ShopDetailScreen', { item, prevRouteName })}
          testID={cardItems.getMyFavoritesListingShopDineEntertainmentItemId(index)}
        />
      ))}
      {programmes.map((item, index) => (
        <ArtAndCultureItemView
          key={item.uniqueId}
          item={item}
          itemOnPress={() => navigation.push('ArtAndCultureDetailScreen', { item })}
          imageStyle={styles.artPicture}
          testID={cardItems.getMyFavoritesListingArtAndCultureItemId(index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACINGS.c10, paddingHorizontal: SPACINGS.c20, paddingTop: SPACINGS.c20 },
  artPicture: { height: 190 },
});
