/*
 * Suggests flight numbers found in the stored flights, both operating and code-share numbers. The
 * flights are first reduced to a memoized list of distinct numbers with prepared keys, and each
 * key is then compared with that of the typed text. Without a usable query or stored flights the
 * result is empty.
 */
import { isSameNumber, type NumberKey, numberKeyOf, placeInNumber } from '../../../../text/codes';
import type { FlightStore, FlightsById } from '../../../flights/flightStore';
import type { AirlineMeta } from '../../../flights/metaAtoms';
import { NO_MATCH, rankOnLadder } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import { weakMemo } from '../../weakMemo';

interface FlightNumber {
  number: string;
  key: NumberKey;
  airline: string;
  isCodeShare: boolean;
}

// Most numbers fly every day, so a key press scans a fraction of what the store holds.
const distinctNumbers = weakMemo((flights: FlightsById) => {
  const numbers = new Map<string, FlightNumber>();

  function add(number: string | undefined, airline: string, isCodeShare: boolean) {
    if (!number) return;
    const known = numbers.get(number);
    // An operating number replaces the same number known as a code share, never the reverse, so
    // the order of the flights doesn't matter. The airline, and with it the logo, then comes from
    // the operating flight.
    if (!known || (known.isCodeShare && !isCodeShare))
      numbers.set(number, { number, key: numberKeyOf(number), airline, isCodeShare });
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
  const query = numberKeyOf(text);
  if (!query.full || !store?.idMap) return [];

  return distinctNumbers(store.idMap).flatMap(({ number, key, airline, isCodeShare }) => {
    const place = placeInNumber(key, query);
    // The rungs are the same number, a match at the start, and a match elsewhere. Doubling them
    // leaves room for code shares: for "z4" both numbers reach rung 2, so operating Z4202 gets 3
    // and code share Z4101 gets 4.
    const rank = rankOnLadder([isSameNumber(key, query) ? 0 : NO_MATCH, place === 0 ? 0 : NO_MATCH, place]);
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
