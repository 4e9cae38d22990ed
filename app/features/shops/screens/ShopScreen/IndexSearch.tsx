/*
 * Draws the strip of letters beside the shop list and turns taps and drags on it into calls of the
 * entries' `onPress`. Long indexes are thinned for drawing, while a drag is measured against the
 * full `data`. The gesture callbacks run on the UI thread and hand their results to the JS thread,
 * where the entries' functions and the `isDragging` flag live. That flag keeps a drag from also
 * counting as a tap.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Fragment, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { thinIndex } from './thinIndex';

interface IndexEntry {
  letter: string;
  onPress(): void;
}

interface IndexSearchProps {
  data: IndexEntry[];
  headerHeight: number;
  indexSearchHeight: number;
}

/** A drag passes over every letter, also those that are not drawn. */
export function IndexSearch({ data, headerHeight, indexSearchHeight }: IndexSearchProps) {
  // Outlives renders and can be read inside the gesture's worklets. No letter has position -1, so
  // the first one touched is reported.
  const lastPosition = useSharedValue(-1);
  // Thinning, drawing and the drag share this reduced height, so that a finger's position matches
  // the strip on the screen.
  const height = indexSearchHeight - useFloatingButtonClearance();
  const count = data.length;
  const shown = thinIndex(data, height, isIOS() ? 18 : 20);
  const isDragging = useRef(false);

  function dragTo(position: number) {
    isDragging.current = true;
    data[position]?.onPress();
  }

  // A browser ends a drag with a click on the letter where it began, in the same turn.
  const endDrag = () =>
    setTimeout(() => {
      isDragging.current = false;
    });

  // `onFinalize` also runs for a gesture that fails or is cancelled, so the flag cannot stay set
  // after a broken-off drag.
  const drag = Gesture.Pan()
    .onUpdate(({ y }) => {
      'worklet';
      // At y equal to `height` the division below would give `count`, one past the last letter.
      if (y < 0 || y >= height) return;
      // With a height of 520 and 26 letters each has 20 points, so y = 45 gives floor(2.25) = 2,
      // the third letter.
      const position = Math.floor(y / (height / count));
      // Updates arrive for tiny movements too. Without this check the list would be told to jump
      // again and again to the same letter.
      if (position === lastPosition.get()) return;
      lastPosition.set(position);
      scheduleOnRN(dragTo, position);
    })
    .onFinalize(() => {
      'worklet';
      scheduleOnRN(endDrag);
    });

  // Dots appear only when letters were left out. None follows the first letter, because thinning
  // keeps its neighbour: 60 entries may become 0, 1, 7, 13 and so on, with the first gap after 1.
  return (
    <GestureDetector gesture={drag}>
      <View style={[styles.index, { top: headerHeight, height }]}>
        {shown.map((entry, position) => (
          <Fragment key={entry.letter}>
            <IndexSearchItem letter={entry.letter} onPress={() => isDragging.current || entry.onPress()} />
            {shown.length < count && position > 0 && position < shown.length - 1 && <IndexSearchDotItem />}
          </Fragment>
        ))}
      </View>
    </GestureDetector>
  );
}

/**
 * The press event is not passed on, since an entry's `onPress` takes no arguments.
 */
function IndexSearchItem({ letter, onPress }: IndexEntry) {
  const { t } = useSprintfTranslation();
  return (
    <Touchable
      aria-label={t('shop_and_dine_list_index_label', letter)}
      onPress={() => onPress()}
      style={[styles.letterBox, isIOS() && styles.iosLetterBox]}
    >
      <Typography variant="tiny1" style={styles.letter}>
        {letter}
      </Typography>
    </Touchable>
  );
}

function IndexSearchDotItem() {
  return <View style={styles.dot} />;
}

const styles = StyleSheet.create({
  index: { position: 'absolute', right: 5, width: 20, alignItems: 'center', justifyContent: 'center' },
  // An index just too short for thinning, as in Japanese, still has to fit a small phone.
  letterBox: { width: 18, height: 18, flexShrink: 1, justifyContent: 'center' },
  iosLetterBox: { height: 16, paddingTop: SPACINGS.c02 },
  letter: { color: COLORS.darkGray, textAlign: 'center' },
  dot: {
    width: 6,
    height: 6,
    marginVertical: SPACINGS.c02,
    borderRadius: 3,
    backgroundColor: COLORS.darkGray,
  },
});
