import { useEffect, useEffectEvent, useState } from 'react';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import { PickerInput } from './PickerInput.web';
import type { DateTimeDialogsPort, DateTimeSpinnerComponent, PickerRequest } from './types';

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

function showDialog(type: 'date' | 'time', request: PickerRequest) {
  simulateCall(`dateTimePicker.${type}`, request);
  const title = `Select ${type}`;
  let chosen = request.value;
  const choose = (date: Date) => {
    chosen = date;
  };
  newestPicker.set(choose);

  return new Promise<Date | undefined>((resolve) => {
    const dismiss = () => resolve(undefined);
    simulatedDialogs.show({
      title,
      content: <DialogInput key={type} {...request} type={type} label={title} onChange={choose} />,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: dismiss },
        { text: 'OK', onPress: () => resolve(chosen) },
      ],
      onDismiss: dismiss,
    });
  });
}

export const dateTimeDialogs: DateTimeDialogsPort = {
  pickDate: (request) => showDialog('date', request),
  pickTime: ({ value, minuteInterval }) => showDialog('time', { value, minuteInterval }),
};

export const DateTimeSpinner: DateTimeSpinnerComponent = (props) => {
  const turn = useEffectEvent(props.onChange);
  useEffect(() => newestPicker.set((date) => turn(date)), []);
  return hasDom ? <PickerInput {...props} type={props.mode === 'date' ? 'date' : 'datetime-local'} /> : null;
};
