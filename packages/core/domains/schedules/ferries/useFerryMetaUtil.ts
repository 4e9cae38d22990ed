/*
 * Looks up ferry codes in the agent, port and airline tables, both for codes given later and for
 * the far end of the ferry passed in: the departure port when it arrives, otherwise the arrival
 * port.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { airlineMetaAtom } from '../../flights/metaAtoms';
import { useMetaLookup } from '../../timetables/metaAtom';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from './ferryAtoms';

/** Turns a ferry's codes into the records and names of the current language. */
export function useFerryMetaUtil(ferry?: OperatingFerry | null) {
  const getFerryAgent = useMetaLookup(ferryAgentMetaAtom);
  const getFerryPort = useMetaLookup(ferryPortMetaAtom);
  const getAirline = useMetaLookup(airlineMetaAtom);

  return {
    getFerryAgent,
    // Stays undefined without a record, so that callers choose their own fallback or drop the
    // entry.
    getFerryAgentName: (code?: string) => getFerryAgent(code)?.name,
    getFerryPort,
    getFerryPortName: (code?: string) => getFerryPort(code)?.name,
    getAirportCityName: (code?: string) => getFerryPort(code)?.city,
    getAirline,
    port: getFerryPort(ferry?.arrival ? ferry.departurePort : ferry?.arrivalPort),
  };
}
