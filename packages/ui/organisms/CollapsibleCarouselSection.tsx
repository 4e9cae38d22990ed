/*
 * Puts a snapping row of cards into an accordion that opens and closes by itself. The open state
 * lives here and starts closed, which is why the props leave out `isExpanded` and `onToggle`. The
 * other accordion props pass through.
 */
import { useState } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { Picture } from '../atoms/Picture';
import { Accordion, type AccordionProps } from '../molecules/Accordion';
import { CAROUSEL_ITEM_WIDTH, CarouselItem, type CarouselItemProps } from '../molecules/CarouselItem';
import { SnapList } from '../molecules/SnapList';
import { SPACINGS } from '../tokens/spacings';

interface CollapsibleCarouselSectionProps
  extends Omit<AccordionProps, 'isExpanded' | 'onToggle' | 'children'> {
  items: readonly CarouselItemProps[];
  /**
   * Set after a card's own props, so it takes the place of an `onPress` among them.
   */
  onItemPress?(): void;
  scrollViewProps?: ScrollViewProps;
}

/**
 * One picture serves both states, turned by 90 degrees when open.
 */
function renderArrow(isExpanded: boolean) {
  return (
    <Picture name="icForwardBlue/icForwardBlue" style={[styles.arrow, isExpanded && styles.pointingDown]} />
  );
}

export function CollapsibleCarouselSection({
  items,
  onItemPress,
  scrollViewProps,
  titleVariant = 'header9',
  ...accordionProps
}: CollapsibleCarouselSectionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // `accordionProps` come last and may replace the arrow. `scrollViewProps` come first, so they
  // cannot replace the data or the snapping step; only their content style is merged. The step
  // must equal the card width plus the `gap` in `cards`, or the row would stop beside a card's
  // edge.
  return (
    <Accordion
      titleVariant={titleVariant}
      isExpanded={isExpanded}
      onToggle={setIsExpanded}
      renderArrowIcon={renderArrow}
      {...accordionProps}
    >
      <SnapList
        {...scrollViewProps}
        data={items}
        renderItem={({ item }) => <CarouselItem {...item} onPress={onItemPress} />}
        keyExtractor={({ title }, index) => `${index}-${title}`}
        interval={CAROUSEL_ITEM_WIDTH + SPACINGS.c10}
        contentContainerStyle={[scrollViewProps?.contentContainerStyle, styles.cards]}
      />
    </Accordion>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 44, height: 44 },
  pointingDown: { transform: [{ rotate: '90deg' }] },
  cards: { alignItems: 'stretch', gap: SPACINGS.c10, padding: SPACINGS.c05 },
});
