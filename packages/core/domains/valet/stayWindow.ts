import { addDays, addHours, roundToNearestMin } from '../../dates/arithmetic';
import { MINUTE_MS } from '../../dates/units';
import type { Stay } from '../booking/bookingWindow';

export const VALET_STEP_MINUTES = 15;
const LEAD_HOURS = 2;
const SHORTEST_STAY_HOURS = 1;
const LONGEST_STAY_DAYS = 30;

export interface Bounds<Value = Date> {
  minDate: Value;
  maxDate: Value;
}

export function clampDate<Value extends Date | string>(date: Value, { minDate, maxDate }: Bounds<Value>) {
  if (date < minDate) return minDate;
  return date > maxDate ? maxDate : date;
}

export const getEarliestDropOff = () =>
  addHours(roundToNearestMin(new Date(), VALET_STEP_MINUTES), LEAD_HOURS);

/** For a new booking. */
export const getLatestDropOff = (earliest: Date) =>
  new Date(addHours(addDays(earliest, 60), LEAD_HOURS).getTime() + VALET_STEP_MINUTES * MINUTE_MS);

/** For an amendment or an enquiry. A day that the month lacks carries over into the next. */
export function getChangeBounds(): Bounds {
  const maxDate = new Date();
  maxDate.setMonth(maxDate.getMonth() + 2);
  return { minDate: getEarliestDropOff(), maxDate };
}

export const getPickUpBounds = (dropOff: Date): Bounds => ({
  minDate: addHours(dropOff, SHORTEST_STAY_HOURS),
  maxDate: addDays(dropOff, LONGEST_STAY_DAYS),
});

export const shortestStayFrom = (entryDate: Date): Stay => ({
  entryDate,
  exitDate: getPickUpBounds(entryDate).minDate,
});

export const withPickUp = ({ entryDate }: Stay, pickUp: Date): Stay => ({
  entryDate,
  exitDate: clampDate(pickUp, getPickUpBounds(entryDate)),
});

/** The pick-up is only ever pushed on: an earlier drop-off leaves it alone, even beyond the longest stay. */
export function withDropOff({ exitDate }: Stay, dropOff: Date, earliest: Date, latest?: Date): Stay {
  if (dropOff < earliest) return shortestStayFrom(earliest);
  if (latest && dropOff > latest) return shortestStayFrom(latest);
  const shortest = shortestStayFrom(dropOff);
  return shortest.exitDate > exitDate ? shortest : { entryDate: dropOff, exitDate };
}

/** In an amendment the pick-up always stays inside its window. */
export const withAmendedDropOff = (stay: Stay, entryDate: Date) =>
  withPickUp({ ...stay, entryDate }, stay.exitDate);

export const initialAmendedStay = (booked: Stay, earliest: Date): Stay => ({
  entryDate: booked.entryDate > earliest ? booked.entryDate : earliest,
  exitDate: booked.exitDate > addHours(earliest, 3) ? booked.exitDate : shortestStayFrom(earliest).exitDate,
});
