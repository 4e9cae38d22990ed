/*
 * Turns typed digits into a time suggestion, or into undefined when they fit no pattern or leave
 * the clock. A text is tried as a window first, then as an exact time, then as a bare start whose
 * end is filled in. The patterns only split the text into digit groups, so hours above 23 and
 * minutes above 59 get through them and are refused in suggest, which each path ends in.
 */
import { padZeros } from '../../text/formatting';
import type { FlightSuggestion } from './suggestions';

/** Both ends are included, to the minute. One that ends before it starts runs past midnight. */
interface TimeWindow {
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
}

type Time = [hour: number, minute: number];

// Blanks may stand around the hyphen only after a start with a colon.
const END_WITH_ONE_MINUTE_DIGIT = [
  /^(\d\d?):(\d\d)\s*-\s*(\d\d?):(\d)$/,
  /^(\d\d?)(\d\d)-(\d\d?):(\d)$/,
  /^(\d\d?)(\d\d)-(\d\d)(\d)$/,
  /^(\d\d?):(\d\d)\s*-\s*(\d\d)(\d)$/,
];
const END_WITHOUT_MINUTE = [
  /^(\d\d?):(\d\d)\s*-\s*(\d{0,2})$/,
  /^(\d\d?)(\d\d)-(\d{0,2})$/,
  /^(\d\d?):(\d\d)\s*-\s*(\d\d?):\s*$/,
  /^(\d\d?)(\d\d)-(\d\d?):\s*$/,
];
const COMPLETE_WINDOW = [
  /^(\d\d?):(\d\d)\s*-\s*(\d\d?):(\d\d)$/,
  /^(\d\d?)(\d\d)-(\d\d?)(\d\d)$/,
  /^(\d\d?):(\d\d)-(\d\d?)(\d\d)$/,
  /^(\d\d?)(\d\d)-(\d\d?):(\d\d)$/,
];

/**
 * Gives the captured groups of the first pattern that fits, or undefined when none does.
 */
const fieldsOf = (text: string, patterns: RegExp[]) =>
  patterns.map((pattern) => pattern.exec(text)?.slice(1)).find(Boolean);

function toWindow(fields: string[]): TimeWindow {
  const [startHour = 0, startMinute = 0, endHour = 0, endMinute = 0] = fields.map(Number);
  return { startHour, startMinute, endHour, endMinute };
}

/**
 * Runs to minute 59 of the same hour. A start at 59 would leave an empty window, so it runs on
 * through the next hour: 12:59 gives 12:59 to 13:59. From 23:59 the end hour is 24, which suggest
 * refuses.
 */
const hourTail = (startHour: number, startMinute: number): TimeWindow => ({
  startHour,
  startMinute,
  endHour: startMinute === 59 ? startHour + 1 : startHour,
  endMinute: 59,
});

/** No minute digit gives the hour, one its ten minutes, two the rest of the hour. */
function windowFrom(hour: number, minuteDigits: string) {
  // A lone digit is the tens: "3" becomes 30 and the window ends at 39. No digit becomes 00.
  const minute = Number(minuteDigits.padEnd(2, '0'));
  const tail = hourTail(hour, minute);
  return minuteDigits.length === 1 ? { ...tail, endMinute: minute + 9 } : tail;
}

function suggest(...times: Time[]): FlightSuggestion | undefined {
  if (times.some(([hour, minute]) => hour > 23 || minute > 59)) return undefined;
  return {
    id: times.map((time) => time.join(':')).join('-'),
    type: 'time',
    display: times.map(([hour, minute]) => `${padZeros(hour, 2)}:${padZeros(minute, 2)}`).join(' - '),
    priority: 1,
    icon: 'icTimeBlue',
  };
}

/**
 * Equal ends give no suggestion, while an end before the start is let through.
 */
const suggestWindow = ({ startHour, startMinute, endHour, endMinute }: TimeWindow) =>
  endHour * 60 + endMinute !== startHour * 60 + startMinute
    ? suggest([startHour, startMinute], [endHour, endMinute])
    : undefined;

function parseIncompleteRangeEnd(text: string): TimeWindow | undefined {
  const withDigit = fieldsOf(text, END_WITH_ONE_MINUTE_DIGIT);
  if (withDigit) {
    const window = toWindow(withDigit);
    // The one digit is the tens of the end minute, so 4 ends at 49. A 6 makes 69, which suggest
    // refuses.
    return { ...window, endMinute: window.endMinute * 10 + 9 };
  }
  const fields = fieldsOf(text, END_WITHOUT_MINUTE);
  if (!fields) return undefined;
  const window = toWindow(fields);
  // Only a two-digit end hour is believed. "10:30 - 11" ends at 11:59, but "10:30 - 9:" drops the
  // 9 and ends at 10:59.
  return fields[2]?.length === 2
    ? { ...window, endMinute: 59 }
    : hourTail(window.startHour, window.startMinute);
}

/** Reads a time or a window, complete or still being typed. */
export function getGenericTimeSuggestion(text: string): FlightSuggestion | undefined {
  // The last step strips non-digits, so without this test "a12" would pass as 12.
  if (!/^\d/.test(text)) return undefined;

  const complete = fieldsOf(text, COMPLETE_WINDOW);
  // The incomplete patterns must go first: "1030-114" means 11:4x and ends at 11:49, while the
  // complete ones would read its end as 1:14.
  const window = parseIncompleteRangeEnd(text) ?? (complete && toWindow(complete));
  if (window) return suggestWindow(window);

  const [, exactHour, exactMinute] = /^(\d\d?):(\d\d)$/.exec(text) ?? [];
  if (exactHour) return suggest([Number(exactHour), Number(exactMinute)]);

  // Without a colon only the digits count, so "12-13" is read as 1213 and gives 12:13 to 12:59.
  // With one, two minute digits get here only with a blank behind them, as the exact time has
  // already returned.
  const start = text.includes(':')
    ? /^(\d\d?):(?:(\d\d)\s+|(\d)|\s*)$/.exec(text)
    : /^(\d\d)(\d{0,2})$/.exec(text.replace(/\D/g, ''));
  return start ? suggestWindow(windowFrom(Number(start[1]), start[2] ?? start[3] ?? '')) : undefined;
}
