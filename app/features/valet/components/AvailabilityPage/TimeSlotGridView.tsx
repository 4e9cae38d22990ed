/*
 * Draws the hours of a day as coloured squares in up to two columns, and the legend that explains
 * the colours. The grid sorts and splits the slots, and SlotRow turns each one into an hour with
 * its status. Grid and legend share the same two status constants, so their colours and texts stay
 * in step.
 */
import type { ValetTimeSlot } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { compareTexts } from '@tarvo/core/lists/alphabeticalSorter';
import { SolidSquare } from '@tarvo/ui/atoms/SolidSquare';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { chunk } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

/**
 * Slots per column; two columns of 12 hold the 24 hours of a day.
 */
const ROWS = 12;

const AVAILABLE = {
  color: COLORS.valetParkingGreen,
  text: 'valet_parking_check_availability_available_status',
} as const;
const FULL = { color: COLORS.red, text: 'valet_parking_check_availability_unavailable_status' } as const;

function SlotRow({ timeslot, avaliable }: ValetTimeSlot) {
  const { t } = useSprintfTranslation();
  // The strict comparison counts a missing value as full, so an hour is shown as free only on an
  // explicit true.
  const { color, text } = avaliable === true ? AVAILABLE : FULL;
  // Keeps the hour and drops the minutes: "0930" gives "09", then 9, then "09:00". Parsing also
  // copes with a one-digit hour, as "9:" still yields 9.
  const hour = `${String(Number.parseInt(timeslot.slice(0, 2), 10)).padStart(2, '0')}:00`;
  return (
    <View accessible role="img" aria-label={`${hour}, ${t(text)}`} style={styles.item}>
      <Typography variant="header9WhiteRegular" style={styles.hour}>
        {hour}
      </Typography>
      <SolidSquare color={color} size={24} />
    </View>
  );
}

export function TimeSlotGridView({ timeslots }: { timeslots: ValetTimeSlot[] }) {
  // Copied first because sort works in place and would reorder the caller's array. After the cut
  // to 24, chunk fills the first column before the second: 14 slots give 12 and 2.
  const sorted = [...timeslots].sort((a, b) => compareTexts(a.timeslot, b.timeslot));
  return (
    <View style={styles.row}>
      {chunk(sorted.slice(0, 2 * ROWS), ROWS).map((slots, position) => (
        <View key={position} style={styles.column}>
          {slots.map((slot) => (
            <SlotRow key={slot.timeslot} {...slot} />
          ))}
        </View>
      ))}
    </View>
  );
}

export function TimeSlotLegend() {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.row}>
      {[AVAILABLE, FULL].map(({ color, text }) => (
        <View key={text} style={styles.item}>
          <SolidSquare color={color} size={16} />
          <Typography variant="small2">{t(text)}</Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * Tabular figures make the digits equally wide, so the squares line up down a column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  column: { gap: SPACINGS.c06 },
  item: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  hour: { fontVariant: ['tabular-nums'] },
});
