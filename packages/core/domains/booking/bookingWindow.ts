/*
 * Turns the clock and a picked entry into the limits of a parking stay, and converts stays to and
 * from the backend's date strings. The entry limits depend on the present moment, while the exit
 * limits depend only on the entry. So an exit has to be checked again whenever its entry moves, by
 * one function for a new booking and by another for a modification.
 */
import { addDays, addHours, roundToNearestMin } from '../../dates/arithmetic';
import { formatDateToCompactDateWithTime } from '../../dates/homeTexts';
import { convertDateStringToDate } from '../../dates/parsing';
import { inHomeZone } from '../../dates/zones';

export const PARKING_STEP_MINUTES = 30;
const LEAD_HOURS = 2;
const FURTHEST_ENTRY_DAYS = 60;
const SHORTEST_STAY_DAYS = 3;
const LONGEST_STAY_DAYS = 30;
const KEPT_AFTER_EXIT_DAYS = 7;

export interface Stay {
  entryDate: Date;
  exitDate: Date;
}

export const stayOf = (record: { entryDateTime: string; exitDateTime: string }): Stay => ({
  entryDate: convertDateStringToDate(record.entryDateTime),
  exitDate: convertDateStringToDate(record.exitDateTime),
});

export const wireTimesOf = ({ entryDate, exitDate }: Stay) => ({
  entryDateTime: formatDateToCompactDateWithTime(entryDate),
  exitDateTime: formatDateToCompactDateWithTime(exitDate),
});

/**
 * Rounds before it adds the lead, so the result stays on a half-hour step: 10:01 becomes 10:30 and
 * then 12:30.
 */
export const getParkingEntryMinDate = () =>
  addHours(roundToNearestMin(new Date(), PARKING_STEP_MINUTES), LEAD_HOURS);

export const getParkingEntryInitialDate = () => getParkingEntryMinDate();

export const getParkingEntryMaxDate = () =>
  inHomeZone().add(FURTHEST_ENTRY_DAYS, 'day').startOf('day').hour(23).minute(30).toDate();

export const getParkingExitMinDate = (entry: Date) => addHours(entry, SHORTEST_STAY_DAYS * 24);

export const getParkingExitMaxDate = (entry: Date) => addDays(entry, LONGEST_STAY_DAYS);

/**
 * Counts calendar days in the home zone, not hours. On the 17th an exit on the 10th gives -7 and
 * is kept, and one on the 9th gives -8.
 */
export const isParkingBookingOutdate = (exit: Date) =>
  inHomeZone(exit).startOf('day').diff(inHomeZone().startOf('day'), 'day') < -KEPT_AFTER_EXIT_DAYS;

/** The stay, with its exit pulled into the window that its entry allows. */
export function withAllowedExit({ entryDate, exitDate }: Stay): Stay {
  const [earliest, latest] = [getParkingExitMinDate(entryDate), getParkingExitMaxDate(entryDate)];
  if (exitDate < earliest) return { entryDate, exitDate: earliest };
  return { entryDate, exitDate: exitDate > latest ? latest : exitDate };
}

/** The stay of a modification after its entry was picked. The server has the last word on its length. */
export function withModifiedEntry(entryDate: Date, current: Stay, booked: Stay): Stay {
  // An earlier entry drops any extension. For a booking of the 10th to the 15th, extended to the
  // 20th, the 9th gives the 9th to the 15th.
  if (entryDate < booked.entryDate) return { entryDate, exitDate: booked.exitDate };
  // With an exit on the 20th, an entry on the 18th lies past the 17th, so the exit moves to the
  // 21st.
  const isTooShort = entryDate > addDays(current.exitDate, -SHORTEST_STAY_DAYS);
  return { entryDate, exitDate: isTooShort ? addDays(entryDate, SHORTEST_STAY_DAYS) : current.exitDate };
}
