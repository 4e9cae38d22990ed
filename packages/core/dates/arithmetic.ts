import { parseInHomeZone } from './parsing';
import { MINUTE_MS } from './units';
import { type DateInput, inDeviceZone, inHomeZone } from './zones';

/** Keeps the time of day on the airport's clock. */
export const addDays = (instant: DateInput, days: number) => inHomeZone(instant).add(days, 'day').toDate();

/** Takes and gives a day as "YYYY-MM-DD". */
export const shiftDay = (day: string, days: number) => inHomeZone(day).add(days, 'day').format('YYYY-MM-DD');

export const addHours = (instant: DateInput, hours: number) =>
  inDeviceZone(instant).add(hours, 'hour').toDate();

/**
 * Rounds the airport's minute up to a multiple of the step, at most to the full hour. Seconds are dropped, not rounded.
 */
export function roundToNearestMin(date: Date, step: number) {
  const minute = inHomeZone(date).minute();
  const roundedMinute = Math.min(Math.ceil(minute / step) * step, 60);
  return new Date((Math.floor(date.getTime() / MINUTE_MS) + roundedMinute - minute) * MINUTE_MS);
}

export const getDaysDifference = (from: DateInput, to: DateInput) =>
  inDeviceZone(to).local().diff(inDeviceZone(from).local(), 'day');

export function getTrackedFlightElapsedDuration(start: number, now = Date.now()) {
  const minutes = Math.max(0, Math.floor((now - start) / MINUTE_MS));
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}

/** Whole hours since a time at the airport: positive once it is past. */
export const diffHoursToNowFormDateString = (text: string, pattern: string) =>
  inDeviceZone().diff(parseInHomeZone(text, pattern), 'hour');

/**
 * Negative once the value is past.
 * @public
 */
export const findTimeDifferenceToNowInMinutes = (value: DateInput) =>
  inDeviceZone(value).diff(Date.now(), 'minute');
