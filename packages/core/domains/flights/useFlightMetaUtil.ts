/*
 * Joins a flight's codes to the stored airport and airline records, and tells whether a flight
 * qualifies for the configured flight token. The hook reads the two stores and the config, and
 * hands out lookups closed over their values. Without a flight the lookups still work, while
 * airport is null and viaPorts undefined.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
import { initConfigAtom } from '../content/config/initConfigAtom';
import { useMeta } from '../timetables/metaAtom';
import { getFarAirport, HOME_AIRPORT } from './flightStore';
import { airlineMetaAtom, airportMetaAtom } from './metaAtoms';

/**
 * Drops both ends of the route, so that only the stops between them stay. For an arrival from QBA
 * with the ports QBA and XVN, that leaves XVN.
 */
const viaCodesOf = (flight: OperatingFlightSegment) =>
  flight.ports
    .map((port) => port.viaAirport)
    .filter((code) => code !== HOME_AIRPORT && code !== getFarAirport(flight));

/** Turns codes into the airports and airlines of the current language. */
export function useFlightMetaUtil(flight?: OperatingFlightSegment | null) {
  const airports = useMeta(airportMetaAtom);
  const airlines = useMeta(airlineMetaAtom);
  const flightTokenAirlines = useAtomValue(initConfigAtom).flightToken?.flightTokenAvailableList?.airlines;

  const getAirport = (iata?: string | null) => (iata ? airports?.[iata] : null);

  function getAirline(iata?: string | null, icao?: string | null) {
    // An IATA code decides alone: if it is unknown, the ICAO code is not tried. The records are
    // keyed by IATA code, so an ICAO code needs a search through the values.
    if (iata) return airlines?.[iata];
    return icao ? Object.values(airlines ?? {}).find((airline) => airline.icao === icao) : undefined;
  }

  // Arrivals never qualify, and a missing config counts as an empty list. The airline and the
  // destination must match within the same entry.
  const isFlightTokenEnabled = ({ arrival, iataOperatingAirline, arrivalAirport }: OperatingFlightSegment) =>
    !arrival &&
    (flightTokenAirlines ?? []).some(
      ({ airlineIata, supportedAirports }) =>
        airlineIata === iataOperatingAirline && supportedAirports.includes(arrivalAirport),
    );

  // A stop without an airport record is left out of viaPorts, which can therefore be shorter than
  // the route.
  return {
    airport: flight ? getAirport(getFarAirport(flight)) : null,
    getAirline,
    getAirport,
    getAirportCityName: (iata?: string | null) => getAirport(iata)?.city ?? undefined,
    viaPorts: flight ? viaCodesOf(flight).flatMap((code) => getAirport(code) ?? []) : undefined,
    isFlightTokenEnabled,
  };
}
