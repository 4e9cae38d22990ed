/*
 * Supplies the inputs from which the simulator's panels are built. The choice and the switch are
 * bound to a simulated value: they draw what it holds and write the user's change to it, and their
 * subscription then renders them again. The button and the text command keep no React state and
 * only call back.
 */
import { useId } from 'react';
import { type SimulatedValue, useSimulatedValue } from './simulatedValue';

interface ChoiceProps<T> {
  label: string;
  value: SimulatedValue<T>;
  /**
   * NoInfer leaves T to be settled by the value alone, so an option that the value cannot hold is
   * a type error.
   */
  options: readonly NoInfer<T>[];
  /** What the options are called, where they do not speak for themselves. */
  names?: readonly string[];
  /**
   * Called after the new value is set, so it can already read it.
   */
  onChange?(): void;
}

export function Choice<T>({ label, value, options, names, onChange }: ChoiceProps<T>) {
  const current = useSimulatedValue(value);
  // The select works with indexes, because HTML values are strings while options may be of any
  // type. With the options [true, false], picking the second gives "1", and so false is set.
  function choose(index: number) {
    const option = options[index];
    if (option !== undefined) value.set(option);
    onChange?.();
  }
  // The current option is found by identity. An object counts as chosen only if it is the very one
  // in the options; otherwise the index is -1.
  return (
    <label className="sim-row">
      {label}
      <select value={options.indexOf(current)} onChange={({ target }) => choose(Number(target.value))}>
        {options.map((option, index) => (
          <option key={index} value={index}>
            {names?.[index] ?? String(option)}
          </option>
        ))}
      </select>
    </label>
  );
}

export function Switch({ label, value }: { label: string; value: SimulatedValue<boolean> }) {
  const isOn = useSimulatedValue(value);
  return (
    <label className="sim-row">
      {label}
      <input type="checkbox" checked={isOn} onChange={({ target }) => value.set(target.checked)} />
    </label>
  );
}

export function Action({ label, onPress }: { label: string; onPress(): void }) {
  // The wrapper keeps the click event from reaching onPress as an argument.
  return (
    <button type="button" className="sim-action" onClick={() => onPress()}>
      {label}
    </button>
  );
}

interface CommandProps {
  label: string;
  action: string;
  placeholder?: string;
  suggestions?: string[];
  onRun(text: string): void;
}

/** A text field with a button. */
export function Command({ label, action, placeholder, suggestions, onRun }: CommandProps) {
  // Ties the label, the input and the suggestions together, and stays unique when several commands
  // stand on one page.
  const id = useId();
  return (
    <form
      className="sim-row"
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault();
        // The text is read from the form only now, so typing causes no render. " Home " runs as
        // "Home".
        onRun(String(new FormData(event.currentTarget).get('text')).trim());
      }}
    >
      <label htmlFor={id}>{label}</label>
      <input id={id} name="text" placeholder={placeholder} list={`${id}-list`} autoComplete="off" required />
      <datalist id={`${id}-list`}>
        {suggestions?.map((suggestion) => (
          <option key={suggestion} value={suggestion} />
        ))}
      </datalist>
      <button type="submit">{action}</button>
    </form>
  );
}
