import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import { PickerInput } from './PickerInput.web';
import { dayOf, dialogsWith, onPhone } from './phoneDays';
import type { DateTimeSpinnerComponent, DaySpinnerProps, PickerRequest } from './types';

const newestPicker = simulatedValue<((date: Date) => void) | undefined>(undefined);

/** Turns the dialog or spinner that opened last, for tests that have no browser. A dialog then needs its "OK". */
export const turnSimulatedPicker = (date: Date) => newestPicker.get()?.(date);

const DialogInput: typeof PickerInput = ({ value, onChange, ...props }) => {
  const [chosen, setChosen] = useState(value);
  function choose(date: Date) {
    setChosen(date);
    onChange(date);
  }
  return <PickerInput {...props} value={chosen} onChange={choose} />;
};

function showDialog(type: 'date' | 'time', { value, minDate, maxDate }: PickerRequest) {
  simulateCall(`dateTimePicker.${type}`, { value, minDate, maxDate });
  const title = `Select ${type}`;
  const bounds = type === 'date' && { minDate, maxDate };
  let chosen = value;
  const choose = (date: Date) => {
    chosen = date;
  };
  newestPicker.set(choose);

  return new Promise<Date | undefined>((resolve) => {
    const dismiss = () => resolve(undefined);
    simulatedDialogs.show({
      title,
      content: (
        <DialogInput key={type} value={value} {...bounds} type={type} label={title} onChange={choose} />
      ),
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: dismiss },
        { text: 'OK', onPress: () => resolve(chosen) },
      ],
      onDismiss: dismiss,
    });
  });
}

export const dateTimeDialogs = dialogsWith(showDialog);

/** Its input is a browser's own, so Jest turns it without drawing it. */
function Spinner(props: ComponentProps<typeof PickerInput>) {
  const turn = useEffectEvent(props.onChange);
  useEffect(() => newestPicker.set((date) => turn(date)), []);
  return hasDom ? <PickerInput {...props} /> : null;
}

export const DateTimeSpinner: DateTimeSpinnerComponent = ({ locale, ...props }) => (
  <Spinner {...props} type="datetime-local" />
);

export const DaySpinner = ({ label, onChange, testID, ...request }: DaySpinnerProps) => (
  <Spinner
    {...onPhone(request)}
    type="date"
    label={label}
    testID={testID}
    onChange={(date) => onChange(dayOf(date))}
  />
);
