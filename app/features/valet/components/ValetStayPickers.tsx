/*
 * Offers date and time pickers for both ends of a valet stay. The stay belongs to the caller: a
 * change is reported through a callback and shows once the new stay comes back as a prop.
 */
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { type Bounds, getPickUpBounds, VALET_STEP_MINUTES } from '@tarvo/core/domains/valet/stayWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { PickerCards } from '../../booking/components/PickerCards';

/**
 * Expands to four required keys, such as DROP_OFF_DATE_FILTER and PICK_UP_DATE_TIME_PICKER.
 */
type PickerTestIDs = Record<`${'DROP_OFF' | 'PICK_UP'}_DATE_${'FILTER' | 'TIME_PICKER'}`, string>;

interface ValetStayPickersProps {
  stay: Stay;
  dropOffBounds: Bounds;
  onDropOffChange(date: Date): void;
  onPickUpChange(date: Date): void;
  hasDropOff?: boolean;
  hasPickUp?: boolean;
  testIDs: PickerTestIDs;
}

export function ValetStayPickers({
  stay,
  dropOffBounds,
  onDropOffChange,
  onPickUpChange,
  hasDropOff = true,
  hasPickUp = true,
  testIDs,
}: ValetStayPickersProps) {
  const { t } = useSprintfTranslation();
  const dropOff = {
    ...dropOffBounds,
    title: t('valet_parking_date_selection_entry_drop_off_date_time'),
    value: stay.entryDate,
    onDateChange: onDropOffChange,
    expandTestID: testIDs.DROP_OFF_DATE_FILTER,
    dateTimeTestID: testIDs.DROP_OFF_DATE_TIME_PICKER,
  };
  // The pick-up limits are worked out from the current drop-off on each render. The exit date
  // itself is not moved here, so the caller must keep it within them.
  const pickUp = {
    ...getPickUpBounds(stay.entryDate),
    title: t('valet_parking_date_selection_entry_pick_up_date_time'),
    value: stay.exitDate,
    onDateChange: onPickUpChange,
    expandTestID: testIDs.PICK_UP_DATE_FILTER,
    dateTimeTestID: testIDs.PICK_UP_DATE_TIME_PICKER,
  };
  // A side that is switched off is passed as false instead of a picker.
  return (
    <PickerCards
      color={COLORS.valetParkingGreen}
      minuteInterval={VALET_STEP_MINUTES}
      entry={hasDropOff && dropOff}
      exit={hasPickUp && pickUp}
    />
  );
}
