/*
 * Shows the position in a pager as dots, seen through a window that slides when there are too many
 * to fit. useFirstDot keeps the index of the first visible dot, and the row is shifted by it.
 */
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { dotSize, slideWindow, VISIBLE_DOTS, windowAround } from './dotWindow';

const SLOT = 8;
const GAP = 10;

function useFirstDot(currentIndex: number, length: number) {
  // The length is kept along with the position, so that a changed number of dots is noticed.
  const [held, setHeld] = useState({ first: 0, length });
  useOnFocusChange({ onFocus: () => setHeld({ first: windowAround(currentIndex, length), length }) });

  // With the same length the window moves on from where it was; with another the old position
  // means nothing and is worked out afresh.
  const first =
    held.length === length
      ? slideWindow(held.first, currentIndex, length)
      : windowAround(currentIndex, length);
  // Setting state while rendering makes React render again before anything is painted. The
  // condition stops the loop once the held values agree.
  if (first !== held.first || length !== held.length) setHeld({ first, length });
  return first;
}

export function AnimatedDotsCarousel({ length, currentIndex }: { length: number; currentIndex: number }) {
  const first = useFirstDot(currentIndex, length);
  // Each dot takes 18 points, so a first dot of 2 shifts the row by -36.
  const slid = useAnimatedStyle(
    () => ({ transform: [{ translateX: withTiming(-first * (SLOT + GAP)) }] }),
    [first],
  );

  // Three dots in view need 3 * 18 - 10 = 44, as no gap follows the last one. Scaling leaves the
  // layout alone, so smaller dots keep their 18 points.
  return (
    <View aria-hidden style={[styles.window, { width: Math.min(length, VISIBLE_DOTS) * (SLOT + GAP) - GAP }]}>
      <Animated.View style={[styles.row, slid]}>
        {range(length).map((index) => (
          <View
            key={index}
            style={[
              styles.dot,
              index === currentIndex && styles.current,
              { transform: [{ scale: dotSize(index, first, length) / SLOT }] },
            ]}
          />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignSelf: 'center', marginBottom: SPACINGS.c10, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: GAP },
  dot: { width: SLOT, height: SLOT, borderRadius: SLOT / 2, backgroundColor: COLORS.white },
  current: { backgroundColor: COLORS.fountainBlue },
});
