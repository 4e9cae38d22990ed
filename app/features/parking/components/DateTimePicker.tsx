/*
 * Shows a date and time in a field and lets the user change it, with a spinner inside the field on
 * iOS and a dialog elsewhere. Both ways end in handOut, which rounds the date and passes it to the
 * caller. Neither the date nor the open state is kept here, so nothing changes until the caller
 * sends new props.
 */
import { roundToNearestMin } from '@tarvo/core/dates/arithmetic';
import { formatDisplayDateTime } from '@tarvo/core/dates/deviceTexts';
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { DateTimeSpinner, dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import type { PickerRequest } from '@tarvo/platform/dateTimePicker/types';
import { PickerField } from './PickerField';

export interface DateTimePickerProps extends PickerRequest {
  minuteInterval: number;
  /** iOS: whether the spinner is open. */
  isExpanded?: boolean;
  /**
   * Called with the wanted state; the spinner opens only once the caller hands that back as
   * isExpanded.
   */
  onToggle?(isExpanded: boolean): void;
  onDateChange(date: Date): void;
  expandTestID?: string;
  dateTimeTestID?: string;
  iosAnimationDuration?: number;
}

/** Always shows `value`: the screen decides which of the picked dates it accepts. */
export function DateTimePicker({
  isExpanded = false,
  onToggle,
  onDateChange,
  expandTestID,
  dateTimeTestID,
  iosAnimationDuration = 200,
  ...request
}: DateTimePickerProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // No date, as when nothing was picked, leaves the value alone.
  const handOut = (date?: Date) => date && onDateChange(roundToNearestMin(date, request.minuteInterval));

  // The catch also covers an error thrown by onDateChange, since handOut runs inside the same
  // chain.
  return (
    <PickerField
      text={formatDisplayDateTime(request.value, language)}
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
