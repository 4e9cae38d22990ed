import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { dayOf, dialogsWith, onPhone } from './phoneDays';
import type { DateTimeSpinnerComponent, DaySpinnerProps, MomentRequest } from './types';

const STEPS = [1, 2, 3, 4, 5, 6, 10, 12, 15, 20, 30] as const;

const systemOptions = ({ value, minDate, maxDate, minuteInterval }: MomentRequest) => ({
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
        onError: () => resolve(undefined),
      }),
    ),
);

const LOOK = { themeVariant: 'light', style: { alignSelf: 'center' } } as const;

export const DateTimeSpinner: DateTimeSpinnerComponent = ({
  locale,
  label,
  onChange,
  testID,
  ...request
}) => (
  <SystemPicker
    {...LOOK}
    {...systemOptions(request)}
    mode="datetime"
    display="spinner"
    locale={locale}
    aria-label={label}
    testID={testID}
    onValueChange={(_event, date) => onChange(date)}
  />
);

export const DaySpinner = ({
  display = 'spinner',
  locale,
  label,
  onChange,
  testID,
  ...request
}: DaySpinnerProps) => (
  <SystemPicker
    {...LOOK}
    {...systemOptions(onPhone(request))}
    mode="date"
    display={display}
    locale={locale}
    aria-label={label}
    testID={testID}
    onValueChange={(_event, date) => onChange(dayOf(date))}
  />
);
