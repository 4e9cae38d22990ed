import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { linkableRowsOf, searchRows } from '@tarvo/core/domains/tags/flightSearch';
import { parseFlightList } from '@tarvo/core/domains/tags/flightSearchRows';
import type { LinkingData } from '../useLinkingData';

/** The flights of the picked day that match the text. Today's are fetched ahead while no day is picked. */
export function useFlightRows(
  pickedDay: string | undefined,
  text: string,
  { airlines, airports }: LinkingData,
) {
  const today = useVelmoraCalendarDay();
  const day = pickedDay ?? today;
  const { flightsForDate, isLoading } = useIndexedFlightsMapping({ date: day });
  const linkable = linkableRowsOf(parseFlightList(flightsForDate ?? [], airlines, airports), day, airports);
  return { rows: searchRows(linkable, text), isLoading };
}
