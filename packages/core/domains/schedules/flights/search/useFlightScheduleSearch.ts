import { operatingFlightSegmentControllerSearchFlightsList } from '@tarvo/api/operations';
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { network } from '@tarvo/platform/network';
import { useAtomValue } from 'jotai';
import { unlessStalled } from '../../../../startup/unlessStalled';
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
}

/** Gives nothing when the request failed, which is not the same as finding no flights. */
async function searchBackend({ airlines, airports }: SearchKeyMap, maxResults: number, query: string) {
  try {
    const { data } = await operatingFlightSegmentControllerSearchFlightsList({
      body: {
        keyword: query.trim(),
        ...(airlines?.length ? { airlines: airlines.map(({ id }) => id) } : {}),
        ...(airports?.length ? { airports: airports.map(({ id }) => id) } : {}),
      },
    });
    const { flights, viewMore } = data.data ?? {};
    return { flights: flights?.slice(0, maxResults) ?? [], showViewMore: viewMore ?? false };
  } catch (error) {
    console.warn('Flight search failed; searching the stored days', error);
    return undefined;
  }
}

function searchStore(keyMap: SearchKeyMap, maxResults: number, store: FlightStore) {
  const found = findUpcoming(store, maxResults + 1, (flight) => isKeywordMatch(flight, keyMap));
  return { flights: found.slice(0, maxResults), showViewMore: found.length > maxResults };
}

export function useFlightScheduleSearch() {
  const store = useAtomValue(flightsAtom);

  /** Never rejects. */
  async function searchFlightSchedules(
    keyMap: SearchKeyMap,
    maxResults = 3,
    query = '',
  ): Promise<FoundFlights> {
    const answer =
      query && network.isConnected()
        ? await unlessStalled(searchBackend(keyMap, maxResults, query))
        : undefined;
    return answer ?? { ...searchStore(keyMap, maxResults, store), isUnanswered: true };
  }

  return { searchFlightSchedules };
}
