import { isAfterToday } from '../../../dates/comparisons';
import { parseStringToDate } from '../../../dates/parsing';
import { inHomeZone } from '../../../dates/zones';
import type { AcceptedDate } from './acceptedTncDates';

/** Older than all terms, so any stored acceptance covers it. */
export const ANY_VERSION = '1970-01-01';

export function didAcceptMostRecentTnc(acceptedDate: AcceptedDate, activeSince: string | undefined) {
  const activeDay = parseStringToDate(activeSince);
  if (!acceptedDate || !activeDay) return false;
  // A version that is not in force yet asks for no new acceptance.
  if (isAfterToday(activeDay)) return true;
  return inHomeZone(acceptedDate).valueOf() >= activeDay.valueOf();
}
