/*
 * Edits a date, a time or both through the browser's own input. Text is compared and spliced as
 * slices of one fixed format, and onChange gets a date only when the text is complete and within
 * the bounds.
 */
import { useState } from 'react';
import { momentOf, type PhoneRequest } from './phoneDates';

/** Where each kind of input finds its part in "YYYY-MM-DDTHH:mm". */
const PARTS = { date: [0, 10], time: [11, 16], 'datetime-local': [0, 16] } as const;

interface PickerInputProps extends PhoneRequest {
  type: keyof typeof PARTS;
  label: string;
  onChange(date: Date): void;
  testID?: string;
}

/** The browser's own input in a picker's place. What is half typed or out of bounds is not handed out. */
export function PickerInput({ type, label, value, minDate, maxDate, onChange, testID }: PickerInputProps) {
  // Undefined shows the value from the props; leaving the field returns to that, dropping refused
  // text.
  const [draft, setDraft] = useState<string>();
  const [start, end] = PARTS[type];
  const partOf = (date?: Date) => date && momentOf(date).slice(start, end);
  const [min, max] = [partOf(minDate), partOf(maxDate)];
  // Equal length and zero padding make text order match time order. A missing bound compares the
  // text with itself and passes.
  const isAllowed = (text: string) =>
    text.length === end - start && text >= (min ?? text) && text <= (max ?? text);
  const isRefused = draft !== undefined && !isAllowed(draft);

  function change(text: string) {
    setDraft(text);
    const whole = momentOf(value);
    // Only the edited part is replaced: typing 09:15 over a time of 08:30 keeps the first 11
    // characters, the day.
    if (isAllowed(text)) onChange(new Date(whole.slice(0, start) + text + whole.slice(end)));
  }

  return (
    <div className="sim-picker">
      <input
        className="sim-picker-input"
        type={type}
        aria-label={label}
        aria-invalid={isRefused}
        data-testid={testID}
        min={min}
        max={max}
        value={draft ?? partOf(value)}
        onChange={(event) => change(event.target.value)}
        onBlur={() => setDraft(undefined)}
      />
      {min && max && <small>{`${min} – ${max}`.replaceAll('T', ' ')}</small>}
    </div>
  );
}
