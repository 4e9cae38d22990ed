/*
 * Shows one persona carousel as a horizontal list of cards, narrowed to the selected category. At
 * most five cards are drawn, and the rest are reached through the "more" button, which passes the
 * filtered items to a secondary screen. Both kinds of press are logged before the parent's
 * callback takes over navigation.
 */
import type { ContentfulCarouselItem, ContentfulPersonaCarousel } from '@tarvo/api/records';
import { personaScreenName, viewMoreButtonName } from '@tarvo/core/analytics/labels/personas';
import { useLogItemTap, useLogTap } from '@tarvo/core/analytics/useLogTap';
import { itemsOfCategory, type PersonaCategory } from '@tarvo/core/domains/home/personas/categories';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCarouselImageTitleHandler } from '@tarvo/ui/hooks/useCarouselImageTitleHandler';
import { CarouselList } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet } from 'react-native';

/**
 * A limit on drawn cards, not on the items passed on.
 */
const MAX_CARDS = 5;
const CARD_WIDTH = 260;

/**
 * Shared by the props of the section, the page and this list, so the two callbacks travel down
 * unchanged from the top.
 */
export interface PersonaLinks {
  onPress(item: ContentfulCarouselItem, previousScreen?: string): void;
  onNavigateToCarouselSecondaryScreen(title: string, items: ContentfulCarouselItem[]): void;
}

interface PersonaCarouselListProps extends PersonaLinks {
  carousel: ContentfulPersonaCarousel;
  selectedCategory: PersonaCategory | null;
}

export function PersonaCarouselList({
  carousel,
  selectedCategory,
  onPress,
  onNavigateToCarouselSecondaryScreen,
}: PersonaCarouselListProps) {
  const logTap = useLogTap();
  const logItemTap = useLogItemTap();
  const [getTitle, getImage, getDescription] = useCarouselImageTitleHandler();
  const title = carousel.title ?? '';
  // Filtering comes before counting. With 12 items of which 7 match, 5 cards are drawn, the button
  // appears and all 7 are passed on; with exactly 5 matches there is no button.
  const items = itemsOfCategory(carousel.items, selectedCategory);

  // The screen name derived from the carousel title goes both to the event and to onPress as the
  // previous screen, so the two agree.
  function open(item: ContentfulCarouselItem) {
    const screen = personaScreenName(title);
    // For an item whose link has no url, the link's content type is logged in that place.
    const eventParams = {
      persona: title,
      screen,
      url: item.link?.url ?? item.link?.contentType,
      title: item.title,
    };
    logItemTap('personaItemClick', eventParams);
    onPress(item, screen);
  }

  // Hands over the items of the current category, not the carousel's full list.
  function openAll() {
    logTap(viewMoreButtonName(title), { section_id: carousel.id });
    onNavigateToCarouselSecondaryScreen(title, items);
  }

  return (
    <CarouselList
      title={title}
      titleStyle={styles.heading}
      arrowColor={COLORS.white}
      hasMore={items.length > MAX_CARDS}
      moreButtonClick={openAll}
      items={items.slice(0, MAX_CARDS)}
      cardWidth={CARD_WIDTH}
      flatListHeight={210}
      renderItem={(_position, item) => (
        <Pressable
          role="button"
          onPress={() => open(item)}
          style={styles.card}
          testID={TEST_IDS.carouselList.CAROUSEL_ITEM}
        >
          <ImageWithFallback source={getImage(item)} width={CARD_WIDTH} height={135} style={styles.picture} />
          <Typography variant="button3" numberOfLines={1}>
            {getTitle(item)}
          </Typography>
          <Typography variant="small2" numberOfLines={2}>
            {getDescription(item)}
          </Typography>
        </Pressable>
      )}
      style={styles.list}
    />
  );
}

/**
 * The card width must equal the cardWidth given to the list. The picture takes 135 of the card's
 * minimum height of 185, leaving at least 50 for the margin and the texts.
 */
const styles = StyleSheet.create({
  list: { marginBottom: SPACINGS.c10 },
  heading: { paddingVertical: SPACINGS.c08, fontSize: 17, color: COLORS.white },
  card: { width: CARD_WIDTH, minHeight: 185, gap: SPACINGS.c02 },
  picture: { marginBottom: SPACINGS.c06, borderRadius: 8 },
});
