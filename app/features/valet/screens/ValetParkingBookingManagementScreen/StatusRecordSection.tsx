/*
 * Draws the status history of a booking as a vertical timeline, with a track of markers on the
 * left and date, status and time on the right. The records are first turned into entries by
 * timelineOf; the first entry gets a large circle with an icon, the later ones a small dot. Each
 * entry draws its own pieces of the connecting line, which meet at the borders between entries.
 */
import type { BookingStatusRecord } from '@tarvo/api/records';
import { formatTimeStringToDDMMMYYYY, formatTimeStringToHHMM } from '@tarvo/core/dates/displayTexts';
import { timelineOf } from '@tarvo/core/domains/valet/management';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * Sizes shared by the track and the text column, which line up only as long as both use them. The
 * middle of a marker lies at 20 + 44 / 2 = 42 from the top of its entry.
 */
const [CIRCLE, DOT, DATE_LINE] = [44, 12, 20];
/** From the top of an entry to the middle of its marker, which is level with its status box. */
const MARKER_MIDDLE = DATE_LINE + CIRCLE / 2;

/**
 * Of three entries the first draws only the line below its marker, the second both lines and the
 * last only the one above; a single entry has none. The end is found from the length of
 * statusRecord, so timelineOf has to give one entry per record.
 */
export function StatusRecordSection({ statusRecord = [] }: { statusRecord?: BookingStatusRecord[] }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();

  return (
    <View role="list">
      {timelineOf(statusRecord).map(({ time, text, isLatest, showsDate }, position) => {
        // The colour follows isLatest, whereas the shape of the marker follows the position.
        // Marker and status box share this fill so that they change together.
        const fill = { backgroundColor: isLatest ? COLORS.valetParkingGreen : COLORS.lightGray };
        return (
          <View key={position} role="listitem" style={styles.entry}>
            <View style={styles.track}>
              {position > 0 && <View style={[styles.line, styles.lineAbove]} />}
              {position < statusRecord.length - 1 && <View style={[styles.line, styles.lineBelow]} />}
              {position === 0 ? (
                <View style={[styles.circle, fill]}>
                  <Picture name="Valet_Parking/icValetParking20/ValetJ_44" tint={COLORS.darkBlue} />
                </View>
              ) : (
                <View style={[styles.dot, fill]} />
              )}
            </View>
            <View style={styles.content}>
              <Typography variant="small1Bold" style={styles.date}>
                {showsDate ? formatTimeStringToDDMMMYYYY(time, language) : ''}
              </Typography>
              <View style={[styles.status, fill]}>
                <Typography variant="body4">{text && t(text)}</Typography>
              </View>
              <Typography variant="small1" style={styles.time}>
                {formatTimeStringToHHMM(time, language)}
              </Typography>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The dot starts at 42 - 12 / 2 = 36 so that its middle also lies at 42, and the 2 wide line
 * starts at 44 / 2 - 1 = 21 to run through the centre of the track. The date keeps its fixed
 * height even when its text is empty; without that, the status box would slide up and no longer
 * match its marker.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: SPACINGS.c12 },
  track: { width: CIRCLE, alignItems: 'center' },
  line: { position: 'absolute', left: CIRCLE / 2 - 1, width: 2, backgroundColor: COLORS.lightGray },
  lineAbove: { top: 0, height: MARKER_MIDDLE },
  lineBelow: { top: MARKER_MIDDLE, bottom: 0 },
  circle: {
    marginTop: DATE_LINE,
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { marginTop: MARKER_MIDDLE - DOT / 2, width: DOT, height: DOT, borderRadius: DOT / 2 },
  content: { flex: 1 },
  date: { height: DATE_LINE },
  status: {
    minHeight: CIRCLE,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c12,
    paddingVertical: SPACINGS.c08,
    borderRadius: 8,
  },
  time: { marginTop: SPACINGS.c04, textAlign: 'right' },
});
