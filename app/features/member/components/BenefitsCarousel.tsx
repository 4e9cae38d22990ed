/*
 * Shows up to five benefit cards and, when there are more, a button to a screen with the full
 * list. The page event is logged from the whole list, while a tap on a card goes through open,
 * which logs it, tells the parent and then hands the item to the shared carousel handler.
 */
import type { ContentfulCarousel, ContentfulCarouselItem } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { limitedItems } from '@tarvo/core/lists/items';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { GeneralCarouselItem } from '@tarvo/ui/molecules/GeneralCarouselItem';
import { CarouselList } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';

const SHOWN_ITEMS = 5;

interface BenefitsCarouselProps {
  benefits: ContentfulCarousel;
  /** The page's name in analytics. */
  screen: 'MembershipPage' | 'WelcomePage';
  /**
   * Called before the item is opened, and not awaited.
   */
  onCarouselPress?(item: ContentfulCarouselItem): void;
  testIdOf?(index: number): string;
}

/** Reports itself as shown even without cards. */
export function BenefitsCarousel({ screen, benefits, onCarouselPress, testIdOf }: BenefitsCarouselProps) {
  const { title, items } = benefits;
  const navigation = useTypedNavigation();
  const { onPress } = useCarouselItemHandler();
  const logItemTap = useLogItemTap();
  // Covers the hidden items as well: with seven benefits, seven identifiers are joined although
  // five cards show.
  const itemIdentifier = items.map(({ identifier }) => identifier).join(',');
  useLogPageEvent({
    pageName: 'promotion',
    firebase: { eventType: 'screen', eventParams: { screen, itemIdentifier } },
  });

  function open(item: ContentfulCarouselItem) {
    // The title is the card's own, not the carousel's.
    const eventParams = { screen, title: item.title, itemIdentifier: item.identifier };
    logItemTap('promotionCardClick', eventParams);
    onCarouselPress?.(item);
    void onPress(item);
  }

  // Must stay below the hooks, which have to run in the same order on every render. It also comes
  // after the page event, so an empty carousel is still logged.
  if (items.length === 0) return null;
  // Five items fill the row without a button; a sixth brings it up, and the next screen receives
  // the uncut list.
  return (
    <CarouselList
      title={title}
      titleStyle={styles.text}
      items={limitedItems(SHOWN_ITEMS, items)}
      hasMore={items.length > SHOWN_ITEMS}
      moreButtonClick={() => navigation.navigate('CarouselSecondaryScreen', { title, items })}
      renderItem={(index, item) => (
        <GeneralCarouselItem
          item={item}
          onPress={open}
          descriptionStyle={styles.text}
          testID={testIdOf?.(index)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ text: { color: COLORS.black } });
