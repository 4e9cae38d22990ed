/*
 * Shows a value and, when an earlier one differs or a subValue is given, puts the earlier one
 * before it with a slanting line through it. One check decides this, and the colour, the spacing
 * and the subValue all follow from it. The struck text measures itself first, because the length
 * and slope of its line depend on its size.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { IconButton } from '../atoms/IconButton';
import { Typography, type TypographyProps } from '../atoms/Typography';
import { useLayout } from '../hooks/useLayout';
import { COLORS } from '../tokens/colors';

export interface ChangeableTextProps {
  value?: string | null;
  previousValue?: string | null;
  /** Written after a changed value. It also makes an equal value count as changed. */
  subValue?: string;
  /**
   * Wins over isSameSize when both are set, and also picks the darker red and the fixed slope of
   * the strike.
   */
  isDate?: boolean;
  isSameSize?: boolean;
  isVertical?: boolean;
  previousValueStyle?: StyleProp<TextStyle>;
  currentValueStyle?: StyleProp<TextStyle>;
  isLocation?: boolean;
  onLocationPress?(): void;
  locationTestID?: string;
  renderSuffix?(): ReactNode;
  testID?: string;
}

/**
 * The previous text and the current one each have their own variant, so that outside dates the
 * value that holds stands out from the one it replaced.
 */
const SIZES = {
  date: { previous: 'body7', current: 'body7' },
  same: { previous: 'body4', current: 'header9' },
  large: { previous: 'body5', current: 'header2' },
} as const;

/**
 * Used for dates instead of the angle of the box's diagonal. Negative degrees turn the line
 * anticlockwise, which raises its right end.
 */
const DATE_STRIKE_DEGREES = -6;

/**
 * Without an earlier value nothing counts as changed, even if there is a subValue. With '10:00'
 * before and now, the result is false, but a subValue of '+1' makes it true. A missing value after
 * an earlier '10:00' is a change too.
 */
export const hasValueChanged = ({ value, previousValue, subValue }: ChangeableTextProps) =>
  Boolean(previousValue) && (previousValue !== value || Boolean(subValue));

/** A value and, once it has changed, the earlier one struck through. */
export function ChangeableText(props: ChangeableTextProps) {
  const { value, previousValue, subValue, isDate, isSameSize, isVertical, currentValueStyle } = props;
  const { t } = useSprintfTranslation();
  const plainSize = isSameSize ? 'same' : 'large';
  const size = isDate ? 'date' : plainSize;
  const isChanged = hasValueChanged(props);
  // A date stands on a ticket's yellow strip, where the usual red is too faint.
  const red = isDate ? COLORS.darkRed : COLORS.red;
  // Shared by the value and the subValue. For both, currentValueStyle comes later in the style
  // list and can replace it.
  const color = isChanged ? red : COLORS.darkBlue;

  return (
    <View style={isVertical ? styles.column : styles.row} testID={props.testID}>
      {isChanged && (
        <StruckText variant={SIZES[size].previous} style={props.previousValueStyle} isDate={isDate}>
          {previousValue}
        </StruckText>
      )}
      <Typography
        variant={SIZES[size].current}
        numberOfLines={2}
        style={[
          { color, flexShrink: 1 },
          size === 'large' && styles.large,
          isChanged && !subValue && styles.afterPrevious,
          currentValueStyle,
        ]}
      >
        {value}
        {isChanged && subValue ? (
          <Typography variant="body4" style={[{ color, lineHeight: 18 }, currentValueStyle]}>
            {subValue}
          </Typography>
        ) : null}
      </Typography>
      {props.renderSuffix?.()}
      {props.isLocation && (
        <IconButton
          source="icMap/icMap"
          size={40}
          aria-label={t('changeable_text_map_button')}
          onPress={() => props.onLocationPress?.()}
          testID={props.locationTestID}
        />
      )}
    </View>
  );
}

/** The line runs from the lower left corner of the text to the upper right. Read aloud, it would sound like what holds. */
function StruckText({ isDate, style, ...text }: TypographyProps & { isDate?: boolean }) {
  const [box, onLayout] = useLayout();
  // Until the first layout is reported the size counts as zero, so the line has no width and does
  // not show.
  const { width, height } = box ?? { width: 0, height: 0 };
  const length = Math.hypot(width, height);
  // For a box 40 wide and 30 high, the length is 50 and the angle about -37 degrees. A view turns
  // about its centre, so the line is first centred on the text: left is (40 - 50) / 2 = -5 and top
  // is 15. Once turned, its ends meet the two corners.
  const degrees = isDate ? DATE_STRIKE_DEGREES : (-Math.atan2(height, width) * 180) / Math.PI;
  const line = { width: length, top: height / 2, left: (width - length) / 2 };

  return (
    <View aria-hidden onLayout={onLayout}>
      <Typography {...text} style={[styles.previous, style]} />
      <View style={[styles.strike, line, { transform: [{ rotate: `${degrees}deg` }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { alignItems: 'flex-start' },
  previous: { color: COLORS.softBlack },
  strike: { position: 'absolute', height: 1.5, backgroundColor: COLORS.red },
  large: { lineHeight: 40 },
  afterPrevious: { marginLeft: 5 },
});
