/*
 * Shows the chosen day as a field and lets a new one be picked between today and two weeks on. On
 * iOS the press opens a calendar in an overlay drawn here; elsewhere it opens a dialog that
 * answers with a promise. Both ways end in `pick`, which closes the overlay and reports to the
 * parent, the owner of the day: the field shows a new day once it comes back as a prop.
 */
import { shiftDay } from '@tarvo/core/dates/arithmetic';
import { inDeviceZone } from '@tarvo/core/dates/zones';
import { isIOS } from '@tarvo/core/device/platform';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { formatDisplayDate } from '@tarvo/core/domains/tags/flightSearch';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { DateTimeSpinner, dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import { OverlayModal } from '@tarvo/ui/atoms/OverlayModal';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen;
/**
 * Counted from today, so on the 1st the 15th is the last day offered.
 */
const DAYS_AHEAD = 14;

interface DateFieldProps {
  /** A day at the airport, as "YYYY-MM-DD". */
  day?: string;
  onPick(day: string): void;
}

export function DateField({ day, onPick }: DateFieldProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const today = useVelmoraCalendarDay();
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const label = t('luggo_link_flight_search_flight_date_picker_title');

  // Both pickers start from the same value and limits. With no day chosen the value is today.
  const request = {
    value: day ?? today,
    minDate: today,
    maxDate: shiftDay(today, DAYS_AHEAD),
  };
  // Read as midnight UTC, the day would turn into the one before on a phone west of Greenwich;
  // hence the device's zone.
  const shown = day
    ? formatDisplayDate(inDeviceZone(day).toDate(), language)
    : t('luggo_link_flight_search_flight_field_date_placeholder');

  // Without a day the parent's choice stays as it was.
  function pick(picked?: string) {
    setIsCalendarOpen(false);
    if (picked) onPick(picked);
  }

  function open() {
    if (isIOS()) setIsCalendarOpen(true);
    else dateTimeDialogs.pickDay(request).then(pick, logError);
  }

  // Closing counts as a choice: the area outside and the system's request to close both hand over
  // the value that the calendar opened with, so closing it untouched on an empty field picks
  // today. A day picked in the calendar closes it at once.
  return (
    <View>
      <Typography variant="button2">{label}</Typography>
      <Touchable
        aria-label={`${label}, ${shown}`}
        onPress={open}
        style={styles.field}
        testID={IDS.DATE_CALENDAR_ICON}
      >
        <Typography variant="body6" style={!day && styles.placeholder}>
          {shown}
        </Typography>
        <CalendarDays size={22} color={COLORS.darkBlue} />
      </Touchable>
      <OverlayModal
        visible={isCalendarOpen}
        aria-label={label}
        onRequestClose={() => pick(request.value)}
        testID={IDS.DATE_PICKER_MODAL}
      >
        <Pressable
          role="button"
          aria-label={t('close_button')}
          onPress={() => pick(request.value)}
          style={styles.outside}
        />
        <View style={styles.calendar}>
          <DateTimeSpinner
            mode="date"
            display="inline"
            {...request}
            locale={language}
            label={label}
            onChange={pick}
            testID={IDS.DATE_PICKER_CONTENT}
          />
        </View>
      </OverlayModal>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.softBlack,
  },
  placeholder: { color: COLORS.mediumGray },
  outside: { flex: 1, backgroundColor: COLORS.black40 },
  calendar: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.white },
});
