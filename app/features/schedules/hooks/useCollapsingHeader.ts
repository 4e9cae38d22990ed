import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { keyboard } from '@tarvo/platform/keyboard';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A step of this size is a jump and not a finger. */
const JUMP = 1000;

const dismissKeyboard = () => keyboard.dismiss();

export type CollapsingHeaderState = ReturnType<typeof useCollapsingHeader>;

/** Slides a list's header out as the rows scroll down, and back in as they scroll up, on the UI thread. */
export function useCollapsingHeader(type: TransportType, largestStepDown = (_headerHeight: number) => JUMP) {
  const [headerHeight, setHeaderHeight] = useState(useWindowDimensions().height / 3);
  const isSearchActive = useAtomValue(getTransportFilterAtoms(type).isSearchActiveAtom);
  const headerTranslateY = useSharedValue(0);
  const lastContentOffset = useSharedValue(0);
  const isProgrammaticScroll = useSharedValue(false);
  const isInitialScroll = useSharedValue(true);
  const stepLimit = largestStepDown(headerHeight);

  const scrollHandler = useAnimatedScrollHandler({
    onScroll({ contentOffset: { y } }) {
      const previous = lastContentOffset.get();
      const delta = y - previous;
      lastContentOffset.set(y);
      if (isProgrammaticScroll.get() || isSearchActive || previous < 0) return;
      // New rows make the list settle by a point or so.
      if (isInitialScroll.get() && (Math.abs(delta) <= 1 || y <= 0)) return;
      isInitialScroll.set(false);

      const shift = headerTranslateY.get() - (delta < stepLimit && delta > -JUMP ? delta : 0);
      // Never further out than the rows have moved, or a jump to the top would leave a gap above them.
      headerTranslateY.set(Math.min(Math.max(shift, -headerHeight, -y), 0));
    },
    onBeginDrag() {
      isProgrammaticScroll.set(false);
      isInitialScroll.set(false);
      scheduleOnRN(dismissKeyboard);
    },
  });

  function reset() {
    headerTranslateY.set(0);
    isInitialScroll.set(true);
  }

  return {
    headerHeight,
    headerTranslateY,
    lastContentOffset,
    scrollHandler,
    reset,
    /** The list is about to scroll by so much without anything moving on the screen. */
    ignoreShift: (shift: number) => lastContentOffset.set(lastContentOffset.get() + shift),
    /** Keeps the header fully shown while the list is moved by code. */
    setPinned(isPinned: boolean) {
      isProgrammaticScroll.set(isPinned);
      if (isPinned) reset();
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // A browser measures a covered screen as empty.
      if (layout.height > 0 && Math.abs(layout.height - headerHeight) > 1) setHeaderHeight(layout.height);
    },
  };
}
