/*
 * Draws a row of stars and holds the committed rating. Presses, taps and drags all pass through
 * useStarGestures and end in one onCommit, which stores the rating and then tells the host. While
 * a drag is under way the stars fill by shownRating, but the checked radio stays on the old rating
 * until the drag commits.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { ImageKey } from '../../assets/images';
import { IconButton } from '../../atoms/IconButton';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { ROW_PADDING } from './ratingRules';
import { useStarGestures } from './useStarGestures';

interface StarRatingProps extends ViewProps {
  /** Read once, when the stars are first drawn. */
  defaultValue?: number;
  max?: number;
  /**
   * Turns off taps, drags and the star buttons together, whereas isSwipable on its own governs
   * just the drag.
   */
  isReadOnly?: boolean;
  isSwipable?: boolean;
  starSize?: number;
  filledStarImageName?: ImageKey;
  emptyStarImageName?: ImageKey;
  emptyStarTintColor?: string;
  onRatingChange?(rating: number): void;
}

export function StarRating({
  defaultValue = 0,
  max = 5,
  isReadOnly = false,
  isSwipable = true,
  starSize = 24,
  filledStarImageName = 'Feedback/yellow_star_filled/yellow_star_filled',
  emptyStarImageName = 'Feedback/yellow_star_empty/yellow_star_empty',
  emptyStarTintColor = COLORS.lightGray,
  onRatingChange,
  style,
  ...rowProps
}: StarRatingProps) {
  const { t } = useSprintfTranslation();
  // To start again from another default, the host has to remount the stars, for example with a new
  // key.
  const [rating, setRating] = useState(defaultValue);
  const { shownRating, tap, drag, pressStar, onRowLayout } = useStarGestures({
    rating,
    max,
    canTap: !isReadOnly,
    canDrag: isSwipable && !isReadOnly,
    // Also runs when the same star is chosen again, so the host may be told a rating it already
    // has.
    onCommit(committed) {
      setRating(committed);
      onRatingChange?.(committed);
    },
  });

  // The row's own onLayout comes after rowProps and replaces one from the host, because the
  // gestures need the measured width. Role and label can be overridden.
  return (
    <GestureDetector gesture={drag}>
      <View
        role="radiogroup"
        aria-label={t('feedback_rating_label')}
        {...rowProps}
        style={[styles.row, style]}
        onLayout={onRowLayout}
      >
        {/* Behind the stars, so that a tap on a star is reported once, by the star. */}
        <GestureDetector gesture={tap}>
          <View style={StyleSheet.absoluteFill} />
        </GestureDetector>
        {range(1, max + 1).map((star) => (
          <IconButton
            key={star}
            role="radio"
            aria-checked={star === rating}
            aria-label={t('feedback_star_label', star, max)}
            testID={TEST_IDS.feedbackPage.getRatingStar(star)}
            source={star <= shownRating ? filledStarImageName : emptyStarImageName}
            tintColor={star <= shownRating ? undefined : emptyStarTintColor}
            size={starSize}
            activeOpacity={1}
            disabled={isReadOnly}
            onPress={() => pressStar(star)}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

/**
 * ratingAt subtracts this same ROW_PADDING. A different padding here would shift the star bands
 * away from the drawn stars.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingHorizontal: ROW_PADDING,
    paddingVertical: SPACINGS.c12,
  },
});
