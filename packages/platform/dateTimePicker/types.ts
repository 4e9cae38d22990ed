import type { ComponentType } from 'react';

/**
 * A day is "YYYY-MM-DD", a moment "YYYY-MM-DDTHH:mm". They belong to no zone, so that a phone abroad gives back
 * the very date that was picked: the caller knows whose clock it is.
 */
export interface PickerRequest {
  value: string;
  minDate?: string;
  maxDate?: string;
  /** For moments. */
  minuteInterval?: number;
}

/** Android's dialogs. Each resolves with nothing when it is dismissed. */
export interface DateTimeDialogsPort {
  pickDay(request: PickerRequest): Promise<string | undefined>;
  /** The day and then the time, on the 24-hour clock. The second dialog does not hold the time to the bounds. */
  pickMoment(request: PickerRequest): Promise<string | undefined>;
}

export interface DateTimeSpinnerProps extends PickerRequest {
  /** A day, or a moment unless it says otherwise. */
  mode?: 'date' | 'datetime';
  /** "inline" draws a calendar in place of the wheels. */
  display?: 'spinner' | 'inline';
  locale: string;
  /** Names it to a screen reader. */
  label: string;
  onChange(value: string): void;
  testID?: string;
}

/** The inline spinner of iOS. */
export type DateTimeSpinnerComponent = ComponentType<DateTimeSpinnerProps>;
