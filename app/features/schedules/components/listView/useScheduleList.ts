/*
 * Joins the stored rows of a transport type with the selected day, the collapsing header, the row
 * heights and the automatic scrolling. The offset of the first row is derived from the header and
 * the placeholders, then used both for scrolling and for finding the sticky date. `useAutoScroll`
 * decides when to jump, and `jump` here decides where to.
 */
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { findNowIndex, PAST_THE_LAST, SHORTEST_LIST } from '@tarvo/core/domains/schedules/scrollTargets';
import { transportDataAtomFamily } from '@tarvo/core/domains/schedules/transportStores';
import type {
  ScheduleStore,
  TransportItem,
  TransportType,
} from '@tarvo/core/domains/timetables/scheduleStore';
import type { FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useAtom, useAtomValue } from 'jotai';
import { type RefObject, useState } from 'react';
import { useAutoScroll } from '../../hooks/useAutoScroll';
import { useCollapsingHeader } from '../../hooks/useCollapsingHeader';
import { LIST_CARD_PADDING_TOP } from '../listMeasures';
import { cardRowHeight, useRowLayout } from './useRowLayout';

/** They stand above and below a day of which only the flights around now have arrived. */
export const PLACEHOLDER_COUNT = 2;

export type ScheduleList = ReturnType<typeof useScheduleList>;

/** Everything about a list but its search: the day, the rows, their places and the scrolling. */
export function useScheduleList(
  type: TransportType,
  listRef: RefObject<FixedRowListHandle | null>,
  isDayIncomplete: boolean,
) {
  const rows = useAtomValue(getTransportDataAtoms(type).filteredDataAtom).list;
  const [selectedDate, setSelectedDate] = useAtom(getTransportFilterAtoms(type).selectedDateAtom);
  const { idMap, byDate } = useAtomValue<ScheduleStore<TransportItem>>(transportDataAtomFamily(type));
  // The target of the latest jump, 0 until one has run. It serves only to number the test ids.
  const [nowIndex, setNowIndex] = useState(0);
  const header = useCollapsingHeader(type);
  const layout = useRowLayout(type, rows, idMap);

  const { headerHeight, headerTranslateY } = header;
  const hasPlaceholders = isDayIncomplete && rows.length > 0;
  // Has to match what the skeleton cards above the rows occupy: two estimated card rows and one
  // more top padding.
  const placeholdersHeight = PLACEHOLDER_COUNT * cardRowHeight(type) + LIST_CARD_PADDING_TOP;
  const firstRowOffset = headerHeight + (hasPlaceholders ? placeholdersHeight : 0);

  const { isLoading, suspended, requestAutoScroll } = useAutoScroll({
    type,
    firstRowOffset,
    setHeaderPinned: header.setPinned,
    jump() {
      // The target is stored even when the scroll goes elsewhere. A list of `SHORTEST_LIST` rows
      // is scrolled to its first row, and a day whose rows have gone by is scrolled to its end.
      // `headerHeight` is passed along because the header covers the top of the list.
      const target = findNowIndex(rows, idMap, selectedDate);
      setNowIndex(target);
      if (rows.length === SHORTEST_LIST) listRef.current?.scrollToIndex(0, headerHeight);
      else if (target === PAST_THE_LAST) listRef.current?.scrollToEnd();
      else listRef.current?.scrollToIndex(target, headerHeight);
    },
  });

  return {
    rows,
    header,
    layout,
    firstRowOffset,
    hasPlaceholders,
    hasStoredRows: Boolean(byDate?.[selectedDate]?.length),
    isLoading,
    suspended,
    requestAutoScroll,
    selectedDate,
    selectDay(date: string) {
      // Choosing the day already selected would leave the atom unchanged and so cause nothing,
      // hence the direct request to scroll.
      if (date === selectedDate) requestAutoScroll();
      else setSelectedDate(date);
    },
    followOffset(offset: number) {
      // Converts a scroll offset to a point within the rows. With a header of 200 shifted by -50,
      // its lower edge is at 150; at offset 300 that is 450 in the content, and rows that begin at
      // 200 give 250.
      layout.updateStickyDateGroup(offset + headerHeight + headerTranslateY.get() - firstRowOffset);
    },
    /** Today's cards are numbered from the next one to come. */
    cardTestId(index: number) {
      const { getFlightCardItem } = TEST_IDS.flightsPage.flightCard;
      if (selectedDate !== getQvxToday()) return getFlightCardItem(index);
      // With `nowIndex` 3, the card at index 5 gets number 2 and the one at index 1 gets -2.
      return isLoading ? '' : getFlightCardItem(index - nowIndex);
    },
  };
}
