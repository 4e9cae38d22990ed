/*
 * Shows the carousel that the content data hold under this page's id, logs it in a page event, and
 * opens one card or the whole list on a tap. A missing carousel is treated as one without items,
 * so only the outer view with its margin is left. The cards are cut by MAX_CARDS, while the page
 * event and the secondary screen get the full list.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { limitedItems } from '@tarvo/core/lists/items';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { GeneralCarouselItem } from '@tarvo/ui/molecules/GeneralCarouselItem';
import { CarouselList } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useLeaveLanding } from '../../hooks/useLeaveLanding';
import { MAX_CARDS } from './PoiSection';

const SCREEN = 'ShopDineIndex';

export function PromotionSection({ fromNative }: { fromNative: boolean }) {
  const navigation = useTypedNavigation();
  const { preserve, pushOnce } = useLeaveLanding();
  const { findCarouselById } = useContentfulCarouselData();
  const { onPress } = useCarouselItemHandler();
  const logItemTap = useLogItemTap();
  const carousel = findCarouselById(CAROUSEL_IDS.SHOP_DINE_INDEX);
  const title = carousel?.title ?? '';
  const items = carousel?.items ?? [];

  // Taken from the full list and not from the cards drawn: seven items put seven identifiers into
  // the event, though MAX_CARDS is 5.
  const itemIdentifier = items.map(({ identifier }) => identifier).join(',');
  useLogPageEvent({
    pageName: 'promotion',
    firebase: { eventType: 'screen', eventParams: { screen: SCREEN, itemIdentifier } },
  });

  function openCard(item: ContentfulCarouselItem) {
    // Not awaited, so the tap is logged without waiting for the opening to finish.
    void onPress(item, 'shopDineMomentView');
    logItemTap('promotionCardClick', { screen: SCREEN, title: item.title, itemIdentifier: item.identifier });
  }

  // Reached from the button for more, which needs a list longer than the limit: 6 items offer it,
  // 5 do not.
  function openAll() {
    preserve();
    // Over the map the screen is named directly; otherwise it is nested in GeneralStack, and its
    // name and params move one level down.
    if (fromNative) navigation.navigate('CarouselSecondaryScreen', { title, items });
    else pushOnce('GeneralStack', { screen: 'CarouselSecondaryScreen', params: { title, items } });
  }

  return (
    <View style={styles.section}>
      {items.length > 0 && (
        <CarouselList
          title={title}
          items={limitedItems(MAX_CARDS, items)}
          hasMore={items.length > MAX_CARDS}
          moreButtonClick={openAll}
          renderItem={(_, item) => (
            <GeneralCarouselItem item={item} descriptionNumberOfLines={1} onPress={openCard} />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: SPACINGS.c20 } });
