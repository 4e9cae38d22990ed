import { settings } from '@tarvo/settings';
import { memoize } from 'es-toolkit';
import { ApiFailure } from './envelope';

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

// The Swedish format is the one that reads as "YYYY-MM-DD HH:mm".
const wallClock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: settings.homeTimeZone,
  dateStyle: 'short',
  timeStyle: 'short',
});

const offsetInHour = memoize(
  (hour: number) => Date.parse(`${wallClock.format(hour * HOUR_MS).replace(' ', 'T')}Z`) - hour * HOUR_MS,
);
const offsetAt = (time: number) => offsetInHour(Math.floor(time / HOUR_MS));

/** What the airport's clocks show at a moment: "YYYY-MM-DD" and "HH:mm". */
export function atAirport(time: number) {
  const text = new Date(time + offsetAt(time)).toISOString();
  return { date: text.slice(0, 10), time: text.slice(11, 16) };
}

/** The moment at which the airport's clocks show a date and a time. */
export function airportMoment(date: string, time = '00:00') {
  const fields = Date.parse(`${date}T${time}Z`);
  return fields - offsetAt(fields - offsetAt(fields));
}

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY_MS).toISOString().slice(0, 10);

export function datesBetween(first: string, last: string) {
  const dates = [];
  for (let date = first; date <= last; date = addDays(date, 1)) dates.push(date);
  return dates;
}

/** Reads "start..end" in unix seconds. */
export function readTimeRange(text = '') {
  const [, start, end] = /^(\d{1,10})\.\.(\d{1,10})$/.exec(text) ?? [];
  if (!start || !end) throw new ApiFailure(400, 'scheduledTimestamp must be "start..end" in unix seconds');
  return { from: Number(start) * 1000, to: Number(end) * 1000 };
}
