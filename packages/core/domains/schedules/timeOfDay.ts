import { padZeros } from '../../text/formatting';

export const TIME_MAX_MINUTES = 1440;
const TIME_MAX_LABEL = '23:59';
export const LAST_MINUTE = TIME_MAX_MINUTES - 1;

/** Stands between the ends of a window in a time suggestion's text. */
export const WINDOW_SEPARATOR = ' - ';

export function toMinutesOrDefault(value: unknown, fallback: number) {
  const minutes = Number(value);
  return Number.isFinite(minutes) ? minutes : fallback;
}

/** Reads a filter's time range. */
export const toMinuteRange = ([start, end]: readonly string[]) => ({
  start: toMinutesOrDefault(start, 0),
  end: toMinutesOrDefault(end, LAST_MINUTE),
});

export const toTimeLabel = (minutes: number, maxLabel = TIME_MAX_LABEL) =>
  minutes >= TIME_MAX_MINUTES
    ? maxLabel
    : `${padZeros(Math.floor(minutes / 60), 2)}:${padZeros(minutes % 60, 2)}`;

interface MinuteRange {
  start: number;
  end: number;
}

/** Both ends count. A range that ends before it starts runs past midnight. */
export const isWithinRange = (minutes: number, { start, end }: MinuteRange) =>
  start <= end ? minutes >= start && minutes <= end : minutes >= start || minutes <= end;

/** The minutes after midnight of an "H:MM" text. */
export function minutesOf(time: string) {
  const [hours, minutes] = time.split(':');
  return Number(hours) * 60 + Number(minutes);
}

/** A single time is a window of one minute. */
function windowOf(display: string) {
  const [start = '', end = start] = display.split(WINDOW_SEPARATOR);
  return { start: minutesOf(start), end: minutesOf(end) };
}

export function parseTimeSuggestionToRange(display: string) {
  const { start, end } = windowOf(display);
  return [String(start), String(end)];
}

/** Both are clock times of one day at the airport, so no date is needed. */
export const isTimeInSuggestion = (time: string | undefined, { display }: { display: string }) =>
  isWithinRange(minutesOf(time ?? ''), windowOf(display));
