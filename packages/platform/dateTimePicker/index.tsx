/*
 * Opens Android's system dialogs and draws the system's inline picker, both fed by the same
 * conversion from zone-free text to phone dates. dialogsWith builds the day and moment requests on
 * the one-dialog function given here, while the spinner turns each change back into text itself.
 */
import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { dayOf, dialogsWith, momentOf, onPhone, type PhoneRequest } from './phoneDates';
import type { DateTimeSpinnerComponent } from './types';

/**
 * An interval outside this list, such as 7, becomes undefined in systemOptions and never reaches
 * the picker.
 */
const STEPS = [1, 2, 3, 4, 5, 6, 10, 12, 15, 20, 30] as const;

const systemOptions = ({ value, minDate, maxDate, minuteInterval }: PhoneRequest) => ({
  value,
  minimumDate: minDate,
  maximumDate: maxDate,
  minuteInterval: STEPS.find((step) => step === minuteInterval),
});

export const dateTimeDialogs = dialogsWith(
  (mode, request) =>
    new Promise((resolve) =>
      DateTimePickerAndroid.open({
        ...systemOptions(request),
        mode,
        is24Hour: true,
        onValueChange: (_event, date) => resolve(date),
        onDismiss: () => resolve(undefined),
        // An error ends like a dismissal: the caller gets undefined, not a rejection.
        onError: () => resolve(undefined),
      }),
    ),
);

export const DateTimeSpinner: DateTimeSpinnerComponent = ({
  mode = 'datetime',
  display = 'spinner',
  locale,
  label,
  onChange,
  testID,
  ...request
}) => (
  <SystemPicker
    {...systemOptions(onPhone(request))}
    mode={mode}
    display={display}
    themeVariant="light"
    locale={locale}
    accessibilityLabel={label}
    testID={testID}
    onValueChange={(_event, date) => onChange(mode === 'date' ? dayOf(date) : momentOf(date))}
    style={{ alignSelf: 'center' }}
  />
);
