import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { SPACINGS } from '../tokens/spacings';

interface HorizontalCardListProps<Item> extends Omit<FlatListProps<Item>, 'horizontal'> {
  /** Holds the vertical list around the cards still while they are being swiped. */
  setParentScrollEnabled?(isEnabled: boolean): void;
}

export function HorizontalCardList<Item>({
  setParentScrollEnabled,
  contentContainerStyle,
  ...listProps
}: HorizontalCardListProps<Item>) {
  const isHoldingParent = useRef(false);

  function holdParent(isHeld: boolean) {
    if (isHeld === isHoldingParent.current) return;
    isHoldingParent.current = isHeld;
    setParentScrollEnabled?.(!isHeld);
  }

  // A list that is removed in mid-swipe must not leave its parent stuck.
  const releaseParent = useEffectEvent(() => holdParent(false));
  useEffect(() => () => releaseParent(), []);

  return (
    <FlatList
      horizontal
      nestedScrollEnabled
      contentContainerStyle={[styles.cards, contentContainerStyle]}
      onScrollBeginDrag={() => holdParent(true)}
      onScrollEndDrag={() => holdParent(false)}
      onTouchEnd={() => holdParent(false)}
      {...listProps}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: SPACINGS.c10 } });
