/*
 * Turns items into flat list rows and works out which date heading belongs to a scroll position.
 * `buildRows` puts date rows between the ids, `getDateGroups` measures where each date begins, and
 * `dateGroupAt` picks the group from those offsets, which must be in rising order.
 */
import { getFlightId } from '../flights/flightStore';
import { isFlightRecord, type TransportItem } from '../timetables/scheduleStore';
import { addDateToList } from './addDateToList';
import type { TransportListRow } from './listAtoms';

export interface DateGroup {
  date: string;
  count: number;
  startIndex: number;
  /** The height of all the rows before the group. */
  offsetY: number;
}

interface RowOptions {
  withYear: boolean;
  /** Ends every date group. */
  disclaimer?: string;
  isVOTAMode: boolean;
}

export function buildRows(items: TransportItem[], { withYear, disclaimer, isVOTAMode }: RowOptions) {
  if (items.length === 0) return [];
  const groupEnd: TransportListRow[] = disclaimer ? [{ type: 'disclaimer', value: disclaimer }] : [];
  const rows = addDateToList(items, withYear).flatMap((entry, position): TransportListRow[] => {
    // A new date first closes the group before it, so the first date has nothing to close; the
    // last group is closed after the loop.
    if (typeof entry === 'string') return [...(position > 0 ? groupEnd : []), { type: 'date', value: entry }];
    const id = isVOTAMode && isFlightRecord(entry) ? getFlightId(entry) : entry.id;
    // An item without an id gets no row, though its date row remains.
    return id ? [{ type: 'id', value: id }] : [];
  });
  return [...rows, ...groupEnd];
}

export function getDateGroups(
  rows: readonly TransportListRow[],
  heightOf: (row: TransportListRow, index: number) => number,
) {
  const groups: DateGroup[] = [];
  let offsetY = 0;
  for (const [index, row] of rows.entries()) {
    const openGroup = groups.at(-1);
    if (row.type === 'date') groups.push({ date: row.value, count: 0, startIndex: index, offsetY });
    if (row.type === 'id' && openGroup) openGroup.count += 1;
    // Added after the group is opened, so a group's offset leaves out its own date row.
    offsetY += heightOf(row, index);
  }
  return groups;
}

export const getDateGroupIdentity = (group?: DateGroup | null) =>
  group ? `${group.date}_${group.startIndex}` : null;

/**
 * Lets a position a fraction short count as arrived: a date row that ends at 50 takes over from
 * 49.5.
 */
const ROUNDING_SLACK = 0.5;

/** A group takes over once its own date row has passed the position completely. */
export const dateGroupAt = (groups: readonly DateGroup[], position: number, dateRowHeight: number) =>
  groups.findLast((group) => group.offsetY + dateRowHeight <= position + ROUNDING_SLACK) ?? groups[0];
