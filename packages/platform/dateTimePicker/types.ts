import type { ComponentType } from 'react';

export interface PickerRequest<Value = Date> {
  value: Value;
  minDate?: Value;
  maxDate?: Value;
}

/** A moment is picked on the phone's own clock. */
export interface MomentRequest extends PickerRequest {
  minuteInterval?: number;
}

/** A day is "YYYY-MM-DD". It belongs to no zone, so a phone abroad gives the very day that was picked. */
export type DayRequest = PickerRequest<string>;

/** Android's dialogs. Each resolves with nothing when it is dismissed. */
export interface DateTimeDialogsPort {
  pickDay(request: DayRequest): Promise<string | undefined>;
  /** The day and then the time, on the 24-hour clock. The second dialog does not hold the time to the bounds. */
  pickMoment(request: MomentRequest): Promise<Date | undefined>;
}

interface SpinnerProps<Value> {
  locale: string;
  /** Names it to a screen reader. */
  label: string;
  onChange(value: Value): void;
  testID?: string;
}

/** The inline spinner of iOS. */
export type DateTimeSpinnerComponent = ComponentType<MomentRequest & SpinnerProps<Date>>;

export type DaySpinnerProps = DayRequest &
  SpinnerProps<string> & {
    /** "inline" draws a calendar in place of the wheels. */
    display?: 'spinner' | 'inline';
  };
