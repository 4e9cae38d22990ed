/*
 * Lays out one event of the timeline: a marker column on the left, the event text passed as
 * children and its time on the right. Rows keep no gap between them, and the connecting line fills
 * the height left under the marker, so stacked rows look like one continuous line. An important
 * event gets the icon even when it is primary.
 */
import type { LuggoHistoryEventView } from '@tarvo/core/domains/tags/historyRecords';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Sets the icon size, the column width and the marker height together, which keeps the 6 and 11
 * wide dots centred in line with the 30 wide icon.
 */
const MARKER_SIZE = 30;

interface TimelineRowProps extends PropsWithChildren {
  event: LuggoHistoryEventView;
  isPrimary: boolean;
  isLast: boolean;
}

export function TimelineRow({ event, isPrimary, isLast, children }: TimelineRowProps) {
  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.markerColumn}>
        <View style={styles.marker}>
          {event.isImportantEvent ? (
            <Picture name="icExclamationInfo/icExclamationInfo" size={MARKER_SIZE} />
          ) : (
            <View style={isPrimary ? styles.primaryDot : styles.dot} />
          )}
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        {children}
        <Typography variant="small1">{event.recordTimeString}</Typography>
      </View>
    </View>
  );
}

/**
 * A radius of half the side makes the square a circle: 11 gives 5.5.
 */
const dot = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c08 },
  markerColumn: { width: MARKER_SIZE, alignItems: 'center' },
  marker: { height: MARKER_SIZE, justifyContent: 'center' },
  primaryDot: dot(11, COLORS.darkBlue),
  dot: dot(6, COLORS.luggoProGray),
  line: { flex: 1, width: 1, backgroundColor: COLORS.separatorGray },
  texts: { flex: 1, gap: SPACINGS.c04, paddingTop: SPACINGS.c06, paddingBottom: SPACINGS.c16 },
});
