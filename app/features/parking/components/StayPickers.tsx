import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import {
  getParkingExitMaxDate,
  getParkingExitMinDate,
  PARKING_STEP_MINUTES,
  type Stay,
} from '@tarvo/core/parking/bookingWindow';
import { useState } from 'react';
import { DateTimePicker } from './DateTimePicker';
import { YellowCard } from './YellowCard';

type Side = 'entry' | 'exit';

interface StayPickersProps {
  stay: Stay;
  entryBounds: { minDate: Date; maxDate: Date };
  onEntryChange(date: Date): void;
  onExitChange(date: Date): void;
  testIDs: Record<`${Uppercase<Side>}_DATE_${'FILTER' | 'TIME_PICKER'}`, string>;
}

export function StayPickers({ stay, entryBounds, onEntryChange, onExitChange, testIDs }: StayPickersProps) {
  const { t } = useSprintfTranslation();
  const [openSide, setOpenSide] = useState<Side | undefined>('entry');
  const pickerOf = (side: Side) => ({
    minuteInterval: PARKING_STEP_MINUTES,
    isExpanded: openSide === side,
    onToggle: (isExpanded: boolean) => setOpenSide(isExpanded ? side : undefined),
  });

  return (
    <>
      <YellowCard title={t('selected_entry_date_header')}>
        <DateTimePicker
          {...pickerOf('entry')}
          {...entryBounds}
          value={stay.entryDate}
          onDateChange={onEntryChange}
          expandTestID={testIDs.ENTRY_DATE_FILTER}
          dateTimeTestID={testIDs.ENTRY_DATE_TIME_PICKER}
        />
      </YellowCard>
      <YellowCard title={t('selected_exit_date_header')}>
        <DateTimePicker
          {...pickerOf('exit')}
          minDate={getParkingExitMinDate(stay.entryDate)}
          maxDate={getParkingExitMaxDate(stay.entryDate)}
          value={stay.exitDate}
          onDateChange={onExitChange}
          expandTestID={testIDs.EXIT_DATE_FILTER}
          dateTimeTestID={testIDs.EXIT_DATE_TIME_PICKER}
        />
      </YellowCard>
    </>
  );
}
