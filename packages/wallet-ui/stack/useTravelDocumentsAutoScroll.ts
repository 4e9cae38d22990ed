import { useEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

const STEP = 10;
const EDGE_PER_CARD_HEIGHT = 1.5;

/** Scrolls the stack while a dragged card is held near its upper or lower edge. */
export function useTravelDocumentsAutoScroll({ cardHeight }: { cardHeight: number }) {
  const { height: windowHeight } = useWindowDimensions();
  const scrollViewRef = useRef<ScrollView>(null);
  const scrollOffsetY = useSharedValue(0);
  const containerOffset = useRef(0);
  const frame = useRef(0);

  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const handleStopAutoScroll = () => cancelAnimationFrame(frame.current);

  function keepScrolling(step: number) {
    frame.current = requestAnimationFrame(() => {
      scrollViewRef.current?.scrollTo({ y: Math.max(0, scrollOffsetY.get() + step), animated: false });
      keepScrolling(step);
    });
  }

  function handleDragPosition(absoluteY: number) {
    handleStopAutoScroll();
    const threshold = EDGE_PER_CARD_HEIGHT * cardHeight;
    const offset = scrollOffsetY.get();
    const isNearStackTop = absoluteY + offset - containerOffset.current < threshold;
    // Once the stack's top has scrolled far away, only the window's own edge can lead back to it.
    if (offset > 0 && (isNearStackTop || absoluteY < cardHeight)) keepScrolling(-STEP);
    else if (absoluteY > windowHeight - threshold) keepScrolling(STEP);
  }

  return {
    scrollViewRef,
    scrollOffsetY,
    handleDragPosition,
    handleStopAutoScroll,
    handleScroll: (offset: number) => scrollOffsetY.set(offset),
    handleContainerLayout(offset: number) {
      containerOffset.current = offset;
    },
  };
}
