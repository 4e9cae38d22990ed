/*
 * Lets the user pick a date and time through a field that shows the current one. The dates are
 * turned into texts on the airport's clock for the platform's picker, and a picked text is turned
 * back into a `Date`. On iOS the field opens a spinner inside itself, whose state the caller
 * keeps; elsewhere a press opens dialogs.
 */
import { roundToNearestMin } from '@tarvo/core/dates/arithmetic';
import { formatToMoment } from '@tarvo/core/dates/homeTexts';
import { formatDisplayDateTime } from '@tarvo/core/dates/platformTexts';
import { inHomeZone } from '@tarvo/core/dates/zones';
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { DateTimeSpinner, dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import { PickerField } from './PickerField';

export interface DateTimePickerProps {
  value: Date;
  minDate: Date;
  maxDate: Date;
  minuteInterval: number;
  /** iOS: whether the spinner is open. */
  isExpanded?: boolean;
  onToggle?(isExpanded: boolean): void;
  onDateChange(date: Date): void;
  expandTestID?: string;
  dateTimeTestID?: string;
  iosAnimationDuration?: number;
}

/**
 * Works on the airport's clock, wherever the phone is. Always shows `value`: the screen decides which of the picked
 * dates it accepts.
 */
export function DateTimePicker({
  value,
  minDate,
  maxDate,
  minuteInterval,
  isExpanded = false,
  onToggle,
  onDateChange,
  expandTestID,
  dateTimeTestID,
  iosAnimationDuration = 200,
}: DateTimePickerProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // Shared by the dialogs and the spinner, so both get the same limits and the same minute steps.
  const request = {
    value: formatToMoment(value),
    minDate: formatToMoment(minDate),
    maxDate: formatToMoment(maxDate),
    minuteInterval,
  };
  // Both pickers end here. Without a moment nothing is reported; otherwise the text is read in the
  // airport's zone, not the phone's, and rounded to the interval before the caller sees it.
  const handOut = (moment?: string) =>
    moment && onDateChange(roundToNearestMin(inHomeZone(moment).toDate(), minuteInterval));

  // On iOS a press only asks for the opposite state, so the spinner opens once the caller passes a
  // new `isExpanded`. A failure of the dialogs is logged and leaves the value as it was.
  return (
    <PickerField
      text={formatDisplayDateTime(value, language)}
      onPress={() =>
        isIOS()
          ? onToggle?.(!isExpanded)
          : void dateTimeDialogs.pickMoment(request).then(handOut).catch(logError)
      }
      isExpanded={isExpanded}
      animationDuration={iosAnimationDuration}
      testID={expandTestID}
    >
      <DateTimeSpinner
        {...request}
        locale={language}
        label={t('parking_date_time_picker_label')}
        onChange={handOut}
        testID={dateTimeTestID}
      />
    </PickerField>
  );
}
