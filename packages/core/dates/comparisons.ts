import { type DateInput, inDeviceZone, inHomeZone } from './zones';

const homeDayOf = (value?: DateInput) => inHomeZone(value).startOf('day').valueOf();

export const isToday = (value?: DateInput | null) => (value ? homeDayOf(value) === homeDayOf() : false);

export const isAfterToday = (value?: DateInput | null) => (value ? homeDayOf(value) > homeDayOf() : false);

/** Takes a flight's display date ("YYYY-MM-DD") and time ("HH:mm"). The current minute is not the future. */
export function isFlightInFuture(date: string, time: string) {
  const now = inHomeZone();
  return date === now.format('YYYY-MM-DD') ? time > now.format('HH:mm') : isAfterToday(date);
}

/** Counts whole hours ahead, so every past value is within, and so is one that cannot be read. */
export const isDateWithinHours = (value: DateInput, hours: number) =>
  !(inDeviceZone(value).diff(Date.now(), 'hour') > hours);

/**
 * By the phone's calendar.
 * @public
 */
export const isWeekend = (date: Date) => date.getDay() === 0 || date.getDay() === 6;

/** @public */
export const dateBeforeOtherDate = (date: DateInput, other: DateInput) => inDeviceZone(date).isBefore(other);
