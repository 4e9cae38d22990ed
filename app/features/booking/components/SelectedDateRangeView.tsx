/*
 * Shows the two ends of a stay one above the other, joined by a short dotted line, with an
 * optional edit button beside the entry date. Children, if there are any, stand in a second column
 * to the right. Both dates go through the same formatter, which also supplies the placeholder.
 */
import { formatShortDisplayDateTime } from '@tarvo/core/dates/displayTexts';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { DottedLine } from '@tarvo/ui/atoms/DottedLine';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { DateLabel, DOT_SIZE } from './DateLabel';

const LINE_DOT = 4;

interface SelectedDateRangeViewProps extends ViewProps, Stay {
  /**
   * Without this handler there is no edit button, and editButtonTestID has no effect.
   */
  onEditButtonPress?(): void;
  editButtonTestID?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function SelectedDateRangeView({
  entryDate,
  exitDate,
  onEditButtonPress,
  editButtonTestID,
  contentContainerStyle,
  style,
  children,
  ...props
}: SelectedDateRangeViewProps) {
  const { t } = useSprintfTranslation();
  // The pattern in textOf matches only the last space, the one with nothing but non-blank
  // characters after it: in "a b c" the space before "c" becomes a non-breaking one. An empty
  // result from the formatter falls through to the placeholder.
  const language = useLanguage();
  // Where the line is too short, the time and its zone move down together.
  const textOf = (date: Date) =>
    formatShortDisplayDateTime(date, language).replace(/ (?=\S+$)/, '\u00a0') ||
    t('generic_empty_value_placeholder');

  return (
    <View {...props} style={[styles.row, style]}>
      <View style={styles.dates}>
        <View style={styles.entry}>
          <DateLabel style={styles.dates}>{textOf(entryDate)}</DateLabel>
          {onEditButtonPress && (
            <IconButton
              source="icEdit/icEdit"
              size={28}
              tintColor={COLORS.darkBlue}
              aria-label={t('parking_edit_dates_label')}
              onPress={onEditButtonPress}
              testID={editButtonTestID}
            />
          )}
        </View>
        <DottedLine axis="y" dotSize={LINE_DOT} gap={4} dotColor={COLORS.mediumGray} style={styles.line} />
        <DateLabel>{textOf(exitDate)}</DateLabel>
      </View>
      {!!children && <View style={contentContainerStyle}>{children}</View>}
    </View>
  );
}

/**
 * The line's margin is half the difference between the two dot sizes, which centres the thin line
 * under the larger dot. A DOT_SIZE of 12 would give (12 - 4) / 2 = 4.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c15 },
  dates: { flex: 1 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  line: { height: 20, alignSelf: 'flex-start', marginLeft: (DOT_SIZE - LINE_DOT) / 2 },
});
