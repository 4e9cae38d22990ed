/*
 * Draws the heading over a day's group in a list: the date with the time zone text and, on
 * request, the number of flights. The bare separator can also be used alone with any text and
 * children. Its height comes from the shared measures, so a heading is equally high with or
 * without a count.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateGroupHeaderHeight } from '../listMeasures';

interface DateGroupHeaderProps {
  date: string;
  count: number;
  /**
   * This flag alone decides, so a count of 0 is still written out when it is set.
   */
  showCount: boolean;
}

export function DateGroupHeader({ date, count, showCount }: DateGroupHeaderProps) {
  const { t } = useSprintfTranslation();
  return (
    <DateSeparator text={`${date} ${t('flight_list_timezone')}`}>
      {showCount && (
        <View style={styles.count}>
          <Typography variant="flightCount" style={styles.text}>
            {count}
          </Typography>
          <Typography variant="flightCountText" style={styles.text}>
            {t('flight_list_screen_flight_count_text')}
          </Typography>
        </View>
      )}
    </DateSeparator>
  );
}

export function DateSeparator({ text, children }: PropsWithChildren<{ text: string }>) {
  return (
    <View style={[styles.box, { height: dateGroupHeaderHeight() }]}>
      <Typography role="heading" variant="button3" style={[styles.text, styles.date]}>
        {text}
      </Typography>
      {children}
    </View>
  );
}

/**
 * The texts themselves take no touches, and the count row passes on those that miss its children,
 * as the box does.
 */
const styles = StyleSheet.create({
  // In the header a finger goes through to the list. Not a box of 'none': there TalkBack would find no text by touch.
  box: { justifyContent: 'center', gap: SPACINGS.c04, pointerEvents: 'box-none' },
  text: { pointerEvents: 'none' },
  date: { textAlign: 'center' },
  count: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    gap: SPACINGS.c04,
    pointerEvents: 'box-none',
  },
});
