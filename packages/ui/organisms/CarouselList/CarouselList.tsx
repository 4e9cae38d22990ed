/*
 * Draws an optional title above a horizontal row of cards that snaps card by card. Each new
 * `items` array is compared with the list the row last went back for. If the cards differ, the row
 * jumps back to its first card once interactions are over. The parent can ask for the same jump
 * through `ref`, and both ways end in `scrollToFirst`.
 */
import { afterInteractions } from '@tarvo/core/device/afterInteractions';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SnapList, type SnapListHandle } from '../../molecules/SnapList';
import { TEST_IDS } from '../../testIds';
import { SPACINGS } from '../../tokens/spacings';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';
import { hasSameItems } from './sameItems';

const debug = debugLogger('tarvo:ui:components:organisms:CarouselList');

export interface CarouselListHandle {
  scrollToFirst(): void;
}

export interface CarouselListProps<Item> extends CarouselTitleProps {
  items: readonly Item[];
  renderItem(index: number, item: Item): ReactElement | null;
  /**
   * Sets only the snapping step and not the size of a card, so `renderItem` has to draw cards of
   * this width.
   */
  cardWidth?: number;
  gapWidth?: number;
  flatListHeight?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselListHandle>;
}

/** A titled row of cards, which returns to its start when it is given other cards. */
export function CarouselList<Item>({
  items,
  renderItem,
  cardWidth = 260,
  gapWidth = 10,
  flatListHeight = 200,
  style,
  ref,
  ...titleProps
}: CarouselListProps<Item>) {
  const row = useRef<SnapListHandle>(null);
  // The list of the last rewind, not of the last render; undefined until the first rewind has run.
  const rewoundFor = useRef<readonly Item[]>(undefined);

  // With no items there is no SnapList, so `row.current` is null and the call does nothing.
  function scrollToFirst() {
    debug('scrollToFirst');
    row.current?.scrollToPage(0, { animated: false });
  }
  useImperativeHandle(ref, () => ({ scrollToFirst }));

  // As an effect event it reads the `items` of the latest render when the delayed call comes, and
  // need not be a dependency below.
  const rewind = useEffectEvent(() => {
    rewoundFor.current = items;
    scrollToFirst();
  });
  // The list is recorded when the rewind runs, not when it is planned, so one put off by a newer
  // array is planned again. The returned value serves as the effect's cleanup.
  useEffect(() => {
    if (!rewoundFor.current || !hasSameItems(rewoundFor.current, items))
      return afterInteractions(() => rewind());
  }, [items]);

  // A step is one card and one separator: 260 + 10 = 270 by default.
  return (
    <View style={style}>
      <CarouselTitle {...titleProps} />
      {items.length > 0 && (
        <SnapList
          ref={row}
          data={items}
          renderItem={({ index, item }) => renderItem(index, item)}
          keyExtractor={(_item, index) => String(index)}
          interval={cardWidth + gapWidth}
          initialNumToRender={3}
          ItemSeparatorComponent={() => <View style={{ width: gapWidth }} />}
          contentContainerStyle={[styles.cards, { height: flatListHeight }]}
          testID={TEST_IDS.carouselList.CAROUSEL_LIST}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: SPACINGS.c20 } });
