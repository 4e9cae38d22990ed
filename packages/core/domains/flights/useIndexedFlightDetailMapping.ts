import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { lookUp } from '../../analytics/lookUp';
import { getCurrentTimestamp } from '../../dates/homeTexts';
import { flightsAtom } from './flightAtoms';
import {
  useFlightOperatingFlightSegmentControllerGetInfoByScheduledTimestampQuery,
  useFlightOperatingFlightSegmentsGetInfoQuery,
} from './flightQueries';
import type { StoredFlight } from './flightStore';
import { withLastTracking } from './trackingChanges';

/** Either the id alone, or the other three without it. */
export type FlightLookup = [
  id?: string,
  codeShareFlightNumber?: string,
  scheduledTimestamp?: string,
  scheduledDate?: string,
];

export const flightStoreKeyOf = ([id, flightNumber = '', timestamp = '']: FlightLookup) =>
  id || timestamp + flightNumber;

/** Fetches one flight into the store, and follows the store, so that later changes to the record show. */
export function useIndexedFlightDetailMapping(lookup: FlightLookup) {
  const [id, codeShareFlightNumber, scheduledTimestamp, scheduledDate] = lookup;
  const [{ idMap }, setStore] = useAtom(flightsAtom);
  const [byId, byIdQuery] = useFlightOperatingFlightSegmentsGetInfoQuery(id);
  const [byNumber, byNumberQuery] = useFlightOperatingFlightSegmentControllerGetInfoByScheduledTimestampQuery(
    {
      codeShareFlightNumber,
      scheduledTimestamp,
      scheduledDate,
    },
  );

  const key = flightStoreKeyOf(lookup);
  const query = id ? byIdQuery : byNumberQuery;
  const answered = id ? byId?.flight : byNumber?.flights?.[0];
  // While a fetch waits for the network, the cached answer may be older than the stored record.
  const isSettled = query.isSuccess && query.fetchStatus === 'idle';

  useEffect(() => {
    if (!isSettled || !answered) return;
    const record = withLastTracking({ ...answered, lastUpdateTime: getCurrentTimestamp() });
    setStore((store) => ({ ...store, idMap: { ...store.idMap, [key]: record } }));
  }, [isSettled, answered, key, setStore]);

  const flight: StoredFlight | undefined = lookUp(idMap ?? {}, key) ?? answered;
  return [flight, query] as const;
}
