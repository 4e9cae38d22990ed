/*
 * Renders two fixed content carousels, one below the other, with a capped number of cards and a
 * way to the full list. Content is looked up by id on each render, so a carousel appears once its
 * data is there.
 */
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { limitedItems } from '@tarvo/core/lists/items';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { GeneralCarouselItem } from '@tarvo/ui/molecules/GeneralCarouselItem';
import { CarouselList } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';

/**
 * The order here is the order on the screen, and the ids double as React keys, so they must
 * differ.
 */
const CAROUSELS = [CAROUSEL_IDS.LUGGO_LINK_CAN_WE_HELP, CAROUSEL_IDS.LUGGO_LINKED_YOU_MAY_ALSO_LIKE];
/**
 * Seven items give a "more" button, while exactly five do not.
 */
const MAX_CARDS = 5;

export function UpsellCarousel() {
  const navigation = useTypedNavigation();
  const { findCarouselById } = useContentfulCarouselData();
  const { onPress } = useCarouselItemHandler();

  return CAROUSELS.map((id) => {
    const carousel = findCarouselById(id);
    // Covers a carousel that is not found as well as one without items, so no bare title is left
    // standing.
    if (!carousel?.items.length) return null;
    const { items } = carousel;
    // The "more" screen receives this title and the full item list, not the shortened one.
    const title = carousel.title;
    return (
      <CarouselList
        key={id}
        title={title}
        titleStyle={styles.text}
        items={limitedItems(MAX_CARDS, items)}
        hasMore={items.length > MAX_CARDS}
        moreButtonClick={() => navigation.navigate('CarouselSecondaryScreen', { title, items })}
        renderItem={(_index, item) => (
          <GeneralCarouselItem
            item={item}
            descriptionStyle={styles.text}
            onPress={() => void onPress(item)}
          />
        )}
      />
    );
  });
}

const styles = StyleSheet.create({ text: { color: COLORS.darkGray } });
