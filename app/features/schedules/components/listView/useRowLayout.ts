/*
 * Computes how tall each row is and which date group the sticky header should name. The heights
 * feed `getDateGroups`, and a scroll position is then matched against those groups. `ScheduleRow`
 * reads the same result to decide which date headings to draw.
 */
import type { TransportListRow } from '@tarvo/core/domains/schedules/listAtoms';
import { dateGroupAt, getDateGroupIdentity, getDateGroups } from '@tarvo/core/domains/schedules/listRows';
import {
  isFlightRecord,
  type TransportItem,
  type TransportType,
} from '@tarvo/core/domains/timetables/scheduleStore';
import { useState } from 'react';
import { hasMovedToAnotherDay } from '../cards/cardProps';
import { cardHeight } from '../cards/TransportListCard';
import { DEFAULT_DISCLAIMER_HEIGHT, dateGroupHeaderHeight, LIST_CARD_PADDING_TOP } from '../listMeasures';

export type RowLayout = ReturnType<typeof useRowLayout>;

/**
 * Without an item this is the height of a card whose time is not vertical, which serves as the
 * estimate for a type.
 */
export const cardRowHeight = (type: TransportType, item?: TransportItem) =>
  cardHeight({ type, isTimeVertical: item && isFlightRecord(item) && hasMovedToAnotherDay(item) }) +
  LIST_CARD_PADDING_TOP;

/** The rows' heights, and from them the date group that the header names. */
export function useRowLayout(
  type: TransportType,
  rows: TransportListRow[],
  records: Record<string, TransportItem> | null,
) {
  // Keeps an identity and not a group, since the groups are rebuilt on each render. When it
  // matches none, as at the start or after the rows have changed, the first group is used.
  const [stickyIdentity, setStickyIdentity] = useState<string | null>(null);

  function heightOf(row: TransportListRow, index: number) {
    if (row.type === 'id') return cardRowHeight(type, records?.[row.value]);
    if (row.type === 'disclaimer') return DEFAULT_DISCLAIMER_HEIGHT;
    // The first date of a flight list takes no room because `ScheduleRow` draws nothing for it.
    // Both conditions have to change together, or the rows below would be misplaced.
    return type === 'flight' && index === 0 ? 0 : dateGroupHeaderHeight();
  }

  const groups = getDateGroups(rows, heightOf);

  return {
    heightOf,
    groups,
    stickyGroup: groups.find((group) => getDateGroupIdentity(group) === stickyIdentity) ?? groups[0],
    /** `position` is the point of the rows that lies at the header's lower edge. */
    updateStickyDateGroup(position: number) {
      setStickyIdentity(getDateGroupIdentity(dateGroupAt(groups, position, dateGroupHeaderHeight())));
    },
  };
}
