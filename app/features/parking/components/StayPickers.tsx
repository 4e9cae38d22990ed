/*
 * Sets up the entry and exit pickers for a parking stay, with the limits, step and test IDs of
 * each.
 */
import {
  getParkingExitMaxDate,
  getParkingExitMinDate,
  PARKING_STEP_MINUTES,
  type Stay,
} from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { PickerCards } from '../../booking/components/PickerCards';

interface StayPickersProps {
  stay: Stay;
  /**
   * Given by the caller, unlike the exit's bounds, which follow from the entry date.
   */
  entryBounds: { minDate: Date; maxDate: Date };
  onEntryChange(date: Date): void;
  onExitChange(date: Date): void;
  /**
   * The template type spells out four required keys, such as ENTRY_DATE_FILTER and
   * EXIT_DATE_TIME_PICKER.
   */
  testIDs: Record<`${'ENTRY' | 'EXIT'}_DATE_${'FILTER' | 'TIME_PICKER'}`, string>;
}

export function StayPickers({ stay, entryBounds, onEntryChange, onExitChange, testIDs }: StayPickersProps) {
  const { t } = useSprintfTranslation();
  // The exit's limits are worked out anew from the entry on each render. Nothing here moves
  // exitDate when the entry changes, so keeping it within them is up to whoever handles
  // onEntryChange.
  return (
    <PickerCards
      color={COLORS.yellow}
      minuteInterval={PARKING_STEP_MINUTES}
      entry={{
        ...entryBounds,
        title: t('selected_entry_date_header'),
        value: stay.entryDate,
        onDateChange: onEntryChange,
        expandTestID: testIDs.ENTRY_DATE_FILTER,
        dateTimeTestID: testIDs.ENTRY_DATE_TIME_PICKER,
      }}
      exit={{
        title: t('selected_exit_date_header'),
        minDate: getParkingExitMinDate(stay.entryDate),
        maxDate: getParkingExitMaxDate(stay.entryDate),
        value: stay.exitDate,
        onDateChange: onExitChange,
        expandTestID: testIDs.EXIT_DATE_FILTER,
        dateTimeTestID: testIDs.EXIT_DATE_TIME_PICKER,
      }}
    />
  );
}
