/*
 * Draws a month's name turned on its side in a narrow bar as high as the strip. The caller's style
 * comes last, so it can move, animate or reshape the bar. It lets touches through to the days
 * below and is hidden from screen readers.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { MONTH_LABEL_WIDTH, STRIP_HEIGHT } from './stripGeometry';

interface MonthLabelProps {
  displayedMonth?: string;
  style?: ComponentProps<typeof Animated.View>['style'];
}

export function MonthLabel({ displayedMonth, style }: MonthLabelProps) {
  return (
    <Animated.View aria-hidden style={[styles.label, style]}>
      <Typography variant="body8" style={styles.text}>
        {displayedMonth}
      </Typography>
    </Animated.View>
  );
}

/**
 * A rotation does not change the layout, so the text is laid out as wide as the strip is high and
 * then turned to fit.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 0,
    width: MONTH_LABEL_WIDTH,
    height: STRIP_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.separatorGray,
    pointerEvents: 'none',
  },
  text: {
    width: STRIP_HEIGHT,
    textAlign: 'center',
    color: COLORS.softBlack,
    transform: [{ rotate: '-90deg' }],
  },
});
