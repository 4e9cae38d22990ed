import { getCurrentTimestamp, getQvxToday } from '../../dates/homeTexts';
import type { TransportListRow } from './listAtoms';

interface Timed {
  displayDate: string;
  displayTime: string;
  scheduledDate?: string;
  previousDisplayTime?: string | null;
}

type Records = Record<string, Timed> | null;

/** Where a list comes to rest: at a row, or with -1 at its end. */
export const PAST_THE_LAST = -1;

/** A date row, one card and what closes it. */
export const SHORTEST_LIST = 3;

const plannedDate = (item: Timed) => item.scheduledDate || item.displayDate;

/** A list is in the order of the first announced times, so a delayed flight keeps its place. */
const isStillToCome = (item: Timed, now: string) =>
  (item.previousDisplayTime || item.displayTime || '').padStart(now.length, '0') >= now;

const findCard = (rows: readonly TransportListRow[], records: Records, test: (item: Timed) => boolean) =>
  rows.findIndex((row) => {
    const item = row.type === 'id' ? records?.[row.value] : undefined;
    return item !== undefined && test(item);
  });

/** The row of today's next departure or arrival. Any other day starts at its top. */
export function findNowIndex(rows: readonly TransportListRow[], records: Records, date: string) {
  if (date !== getQvxToday()) return 0;
  const now = getCurrentTimestamp();
  return findCard(
    rows,
    records,
    (item) => item.displayDate === date && plannedDate(item) === date && isStillToCome(item, now),
  );
}

/** The fallback source's list holds several days, so after today's last flight comes tomorrow's first. */
export function findFallbackNowIndex(rows: readonly TransportListRow[], records: Records) {
  const today = getQvxToday();
  const now = getCurrentTimestamp();
  const next = findCard(rows, records, (item) => plannedDate(item) === today && isStillToCome(item, now));
  if (next !== PAST_THE_LAST) return next;
  return rows.length === SHORTEST_LIST ? 0 : findCard(rows, records, (item) => plannedDate(item) > today);
}
