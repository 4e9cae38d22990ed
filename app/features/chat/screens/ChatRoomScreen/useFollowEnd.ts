import { keyboard } from '@tarvo/platform/keyboard';
import { useKeyboardHeight } from '@tarvo/ui/hooks/useKeyboardHeight';
import { useKeyboardVisibility } from '@tarvo/ui/hooks/useKeyboardVisibility';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const END_ZONE = 100;
const SHORT_LIST = 5;
/** A longer list is drawn in batches, and counts as complete when it has stopped growing for this long. */
const SETTLE_MS = 1000;

/** Keeps the list at its end while it grows, unless the user has scrolled up to read. */
export function useFollowEnd(itemCount: number, isAtEnd: boolean, setIsAtEnd: (isAtEnd: boolean) => void) {
  const list = useRef<FlatList>(null);
  const lastOffset = useRef(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [listHeight, setListHeight] = useState(0);
  const [isInitialScrollDone, setIsInitialScrollDone] = useState(false);
  const [, keyboardHeight] = useKeyboardHeight();
  const { isKeyboardVisible } = useKeyboardVisibility(['android']);

  const endOffset = Math.max(contentHeight - listHeight, 0);
  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: false });
  const follow = useEffectEvent(scrollTo);
  const isMeasured = contentHeight > 0 && listHeight > 0;
  const isFollowing = isMeasured && (isAtEnd || !isInitialScrollDone || isKeyboardVisible);

  useEffect(() => {
    if (isFollowing) follow(endOffset);
  }, [isFollowing, endOffset]);

  useEffect(() => keyboard.subscribe('didHide', () => follow(endOffset)), [endOffset]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of size starts the wait again
  useEffect(() => {
    if (!isMeasured || isInitialScrollDone) return;
    if (itemCount <= SHORT_LIST) return setIsInitialScrollDone(true);
    const timer = setTimeout(() => setIsInitialScrollDone(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isMeasured, isInitialScrollDone, itemCount, endOffset]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
    const isNearEnd = contentSize.height - layoutMeasurement.height - contentOffset.y < END_ZONE;
    // An answer that arrives during our own scroll moves the end away too, but only the user moves up.
    if (isNearEnd || contentOffset.y < lastOffset.current) setIsAtEnd(isNearEnd);
    lastOffset.current = contentOffset.y;
  }

  return {
    isInitialScrollDone,
    scrollToEnd: () => scrollTo(endOffset),
    listProps: {
      ref: list,
      keyboardHeight,
      onScroll,
      onLayout: (event: LayoutChangeEvent) => setListHeight(event.nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => setContentHeight(height),
    },
  };
}
