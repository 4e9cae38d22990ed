/*
 * Plays the system's date pickers in a browser and in tests, with simulated dialogs and an inline
 * input. Whichever opened last has its setter in newestPicker, so a test can turn it without a
 * DOM. A dialog answers only when a button is pressed or it is dismissed, whereas a spinner
 * reports each change at once.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import { systemText } from '../simulator/systemTexts';
import { PickerInput } from './PickerInput.web';
import { dayOf, dialogsWith, momentOf, onPhone, type PhoneRequest } from './phoneDates';
import type { DateTimeSpinnerComponent } from './types';

/** Turns what is in front. */
export const newestPicker = simulatedValue<((date: Date) => void) | undefined>(undefined);

/** Turns the dialog or spinner that opened last, for tests that have no browser. A dialog then needs its "OK". */
export const turnSimulatedPicker = (date: Date) => newestPicker.get()?.(date);

/**
 * The dialog's content is created once with the requested value, so the input must hold the chosen
 * date itself to show a change.
 */
const DialogInput: typeof PickerInput = ({ value, onChange, ...props }) => {
  const [chosen, setChosen] = useState(value);
  function choose(date: Date) {
    setChosen(date);
    onChange(date);
  }
  return <PickerInput {...props} value={chosen} onChange={choose} />;
};

export function showDialog(type: 'date' | 'time', request: PhoneRequest) {
  simulateCall(`dateTimePicker.${type}`, request);
  const title = systemText(`Select ${type}`);
  // "OK" without a turn gives back the requested value.
  let chosen = request.value;
  const choose = (date: Date) => {
    chosen = date;
  };
  newestPicker.set(choose);

  return new Promise<Date | undefined>((resolve) => {
    const dismiss = () => resolve(undefined);
    // The content is keyed by type, so the time dialog that follows a date dialog starts with its
    // own value, not with the state of the first.
    simulatedDialogs.show({
      title,
      content: <DialogInput key={type} {...request} type={type} label={title} onChange={choose} />,
      buttons: [
        { text: systemText('Cancel'), style: 'cancel', onPress: dismiss },
        { text: systemText('OK'), onPress: () => resolve(chosen) },
      ],
      onDismiss: dismiss,
    });
  });
}

export const dateTimeDialogs = dialogsWith(showDialog);

export const DateTimeSpinner: DateTimeSpinnerComponent = ({
  mode = 'datetime',
  label,
  onChange,
  testID,
  ...request
}) => {
  const change = (date: Date) => onChange(mode === 'date' ? dayOf(date) : momentOf(date));
  // The effect below registers once, on mount; the effect event still reaches the latest onChange
  // and mode.
  const turn = useEffectEvent(change);
  useEffect(() => newestPicker.set((date) => turn(date)), []);
  const type = mode === 'date' ? 'date' : 'datetime-local';
  // Without a DOM nothing is drawn, but the spinner is registered all the same and can be turned.
  return hasDom ? (
    <PickerInput {...onPhone(request)} type={type} label={label} testID={testID} onChange={change} />
  ) : null;
};
