/*
 * Searches flights by asking the backend first and falling back to the stored days when no answer
 * comes. The key map and the typed text become one request body, which `useSearchRequest` sends;
 * its result decides between the backend's list and `searchStore`. Both paths return the same
 * shape, cut to `maxResults`, and the fallback also passes on the promise of a late answer.
 */
import { operatingFlightSegmentControllerSearchFlightsListOptions } from '@tarvo/api/queries';
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
import { useSearchRequest } from '../../../../startup/useSearchRequest';
import { isSameNumber, numberKeyOf } from '../../../../text/codes';
import { flightsAtom } from '../../../flights/flightAtoms';
import type { FlightStore } from '../../../flights/flightStore';
import type { SearchKeyMap } from '../../suggestions';
import { findUpcoming } from '../../upcoming';
import { isKeywordMatch } from './flightMatchers';

interface FoundFlights {
  flights: OperatingFlightSegment[];
  showViewMore: boolean;
  /** The backend had no say in it. */
  isUnanswered?: boolean;
  /** Ends when the backend has answered after all. */
  late?: Promise<unknown>;
}

/** A whole flight number goes out as its airline writes it. */
function keywordOf({ flightNumbers = [] }: SearchKeyMap, query: string) {
  // Typing "zq 51" finds the suggestion ZQ051 and sends "zq051"; without such a match the trimmed
  // text is sent.
  const number = flightNumbers.find(({ display }) => isSameNumber(numberKeyOf(display), numberKeyOf(query)));
  return number?.display.toLowerCase() ?? query.trim();
}

const searchOf = (keyMap: SearchKeyMap, query: string) =>
  operatingFlightSegmentControllerSearchFlightsListOptions({
    body: {
      keyword: keywordOf(keyMap, query),
      ...(keyMap.airlines?.length ? { airlines: keyMap.airlines.map(({ id }) => id) } : {}),
      ...(keyMap.airports?.length ? { airports: keyMap.airports.map(({ id }) => id) } : {}),
    },
  });

const warn = (error: unknown) => console.warn('Flight search failed; searching the stored days', error);

function searchStore(keyMap: SearchKeyMap, maxResults: number, store: FlightStore) {
  // One flight more than the limit is asked for, just to learn whether more exist: with a limit of
  // 2, a third match sets `showViewMore` and is then cut off.
  const found = findUpcoming(store, maxResults + 1, (flight) => isKeywordMatch(flight, keyMap));
  return { flights: found.slice(0, maxResults), showViewMore: found.length > maxResults };
}

export function useFlightScheduleSearch() {
  const store = useAtomValue(flightsAtom);
  const request = useSearchRequest();

  /** Never rejects. */
  async function searchFlightSchedules(
    keyMap: SearchKeyMap,
    maxResults = 3,
    query = '',
  ): Promise<FoundFlights> {
    // A falsy query skips the request and leaves both values undefined, which leads to the stored
    // search below.
    const { answer, late } = query ? await request(searchOf(keyMap, query), warn) : {};
    if (!answer) return { ...searchStore(keyMap, maxResults, store), isUnanswered: true, late };
    const { flights = [], viewMore = false } = answer.data ?? {};
    return { flights: flights.slice(0, maxResults), showViewMore: viewMore };
  }

  return { searchFlightSchedules };
}
