import type { ComponentType } from 'react';

/** The pickers work in the phone's own time zone. */
export interface PickerRequest {
  value: Date;
  minDate?: Date;
  maxDate?: Date;
  minuteInterval?: number;
}

/** Android's dialogs. Each resolves with nothing when it is dismissed. */
export interface DateTimeDialogsPort {
  /** Keeps the time of day of `value`. */
  pickDate(request: PickerRequest): Promise<Date | undefined>;
  /** On the 24-hour clock. The dialog does not hold the time to the bounds. */
  pickTime(request: PickerRequest): Promise<Date | undefined>;
}

export interface DateTimeSpinnerProps extends PickerRequest {
  /** Date and time together unless it says otherwise. */
  mode?: 'date' | 'datetime';
  /** "inline" draws a calendar in place of the wheels. */
  display?: 'spinner' | 'inline';
  locale: string;
  /** Names it to a screen reader. */
  label: string;
  onChange(date: Date): void;
  testID?: string;
}

/** The inline spinner of iOS. */
export type DateTimeSpinnerComponent = ComponentType<DateTimeSpinnerProps>;
