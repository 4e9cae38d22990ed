import { getQvxToday } from './homeTexts';
import { type DateInput, inDeviceZone, inHomeZone } from './zones';

/** In unix seconds, both ends included. */
export interface TimeRange {
  startTime: number;
  endTime: number;
}

/** Yesterday, today and tomorrow at the airport. */
export function getDefaultTimeRange(today = getQvxToday()): TimeRange {
  const day = inHomeZone(today);
  return {
    startTime: day.subtract(1, 'day').startOf('day').unix(),
    endTime: day.add(1, 'day').endOf('day').unix(),
  };
}

/** A "YYYY-MM-DD" day at the airport. */
export function getSingleDayRange(date?: string | null): TimeRange | null {
  if (!date) return null;
  const day = inHomeZone(date);
  return { startTime: day.startOf('day').unix(), endTime: day.endOf('day').unix() };
}

/** From 06:00 to 23:30 of a "YYYY-MM-DD" day, by the phone's clock. */
export function getTimeRange(date: string): TimeRange {
  const day = inDeviceZone(date).startOf('day');
  return { startTime: day.hour(6).unix(), endTime: day.hour(23).minute(30).unix() };
}

/** The start and the end of the value's day, by the phone's clock. */
export function parseDateToTimestampRange(
  value?: DateInput | null,
): [number, number] | [undefined, undefined] {
  if (!value) return [undefined, undefined];
  const day = inDeviceZone(value);
  return [day.startOf('day').unix(), day.endOf('day').unix()];
}
