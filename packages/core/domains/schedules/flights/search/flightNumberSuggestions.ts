import type { FlightStore, FlightsById } from '../../../flights/flightStore';
import type { AirlineMeta } from '../../../flights/metaAtoms';
import { atStart, rankOnLadder, whole } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import { weakMemo } from '../../weakMemo';

interface FlightNumber {
  number: string;
  lowerCase: string;
  airline: string;
  isCodeShare: boolean;
}

// Most numbers fly every day, so a key press scans a fraction of what the store holds.
const distinctNumbers = weakMemo((flights: FlightsById) => {
  const numbers = new Map<string, FlightNumber>();

  function add(number: string | undefined, airline: string, isCodeShare: boolean) {
    if (!number) return;
    const known = numbers.get(number);
    if (!known || (known.isCodeShare && !isCodeShare))
      numbers.set(number, { number, lowerCase: number.toLowerCase(), airline, isCodeShare });
  }

  for (const flight of Object.values(flights)) {
    add(flight.operatingAirlineFlightNumber, flight.iataOperatingAirline, false);
    for (const share of flight.codeShareFlights)
      add(share.codeShareFlightNumber, share.iataCodeShareAirline, true);
  }
  return [...numbers.values()];
});

export function findFlightNumbers(
  text: string,
  store: Pick<FlightStore, 'idMap'> | undefined,
  airlines?: Record<string, AirlineMeta> | null,
): FlightSuggestion[] {
  const query = text.toLowerCase();
  if (!query || !store?.idMap) return [];

  return distinctNumbers(store.idMap).flatMap(({ number, lowerCase, airline, isCodeShare }) => {
    const rank = rankOnLadder([whole(lowerCase, query), atStart(lowerCase, query), lowerCase.indexOf(query)]);
    if (!rank) return [];
    return {
      id: number,
      type: 'flight',
      display: number,
      logo: airlines?.[airline]?.squareLogo?.url,
      // On each rung, code shares come right after operating numbers.
      priority: rank.priority * 2 - (isCodeShare ? 0 : 1),
      queryMatchIndex: rank.queryMatchIndex,
    };
  });
}
