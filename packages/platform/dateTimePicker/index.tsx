import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimeDialogsPort, DateTimeSpinnerComponent, PickerRequest } from './types';

const STEPS = [1, 2, 3, 4, 5, 6, 10, 12, 15, 20, 30] as const;

const systemOptions = ({ value, minDate, maxDate, minuteInterval }: PickerRequest) => ({
  value,
  minimumDate: minDate,
  maximumDate: maxDate,
  minuteInterval: STEPS.find((step) => step === minuteInterval),
});

const dialog = (mode: 'date' | 'time') => (request: PickerRequest) =>
  new Promise<Date | undefined>((resolve) =>
    DateTimePickerAndroid.open({
      ...systemOptions(request),
      mode,
      is24Hour: true,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    }),
  );

export const dateTimeDialogs: DateTimeDialogsPort = { pickDate: dialog('date'), pickTime: dialog('time') };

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
    {...systemOptions(request)}
    mode={mode}
    display={display}
    themeVariant="light"
    locale={locale}
    aria-label={label}
    testID={testID}
    onValueChange={(_event, date) => onChange(date)}
    style={{ alignSelf: 'center' }}
  />
);
