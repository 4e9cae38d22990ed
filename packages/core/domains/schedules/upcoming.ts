import { isFlightInFuture } from '../../dates/comparisons';
import { inHomeZone } from '../../dates/zones';
import { recordsOfDate, type ScheduleStore, type TransportItem } from '../timetables/scheduleStore';

const DAYS_SEARCHED = 8;

export const homeDayFromToday = (days: number) => inHomeZone().add(days, 'day').format('YYYY-MM-DD');

const isAhead = ({ displayDate, displayTime }: TransportItem) =>
  Boolean(displayDate && displayTime) && isFlightInFuture(displayDate, displayTime);

/** The first matches that still lie ahead, among the stored records of today and the week after it. */
export function findUpcoming<Item extends TransportItem>(
  store: ScheduleStore<Item>,
  limit: number,
  isMatch: (item: Item, date: string) => boolean,
) {
  // A flight moved across midnight is listed under both days.
  const found = new Set<Item>();
  for (let days = 0; days < DAYS_SEARCHED; days += 1) {
    const date = homeDayFromToday(days);
    for (const item of recordsOfDate(store, date)) {
      if (found.size >= limit) return [...found];
      if (isMatch(item, date) && isAhead(item)) found.add(item);
    }
  }
  return [...found];
}
