import { flightSourceAtom, flightsVOTAAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { FLIGHT_DATA_SOURCE } from '@tarvo/core/domains/flights/flightStore';
import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { linkableRowsOf, searchRows } from '@tarvo/core/domains/tags/flightSearch';
import { parseFlightList } from '@tarvo/core/domains/tags/flightSearchRows';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useAtomValue } from 'jotai';
import type { LinkingData } from '../useLinkingData';

/** The flights of the picked day that match the text. Today's are fetched ahead while no day is picked. */
export function useFlightRows(
  pickedDay: string | undefined,
  text: string,
  { airlines, airports }: LinkingData,
) {
  const today = useVelmoraCalendarDay();
  const day = pickedDay ?? today;
  const language = useLanguage();
  const { flightsForDate = [], isLoading, query } = useIndexedFlightsMapping({ date: day });
  const fallback = useAtomValue(flightsVOTAAtom);
  const isFallbackSource = useAtomValue(flightSourceAtom) === FLIGHT_DATA_SOURCE.VOTA;
  const flights = parseFlightList(isFallbackSource ? fallback.flights : flightsForDate, airlines, airports);
  const linkable = linkableRowsOf(flights, day, airports, language);
  return {
    rows: searchRows(linkable, text),
    // Of today, only the flights around now may be stored yet.
    question: { ...query, isLoading: isLoading || query.isLoading },
  };
}
