/*
 * Gathers the translated texts of a flight card from the flight's airport data and its facts.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useFlightFacts } from '@tarvo/ui/hooks/useFlightFacts';

/** What a ticket says of a flight, in the current language. */
export function useFlightCardContent(flight: OperatingFlightSegment, isMini: boolean) {
  const { t } = useSprintfTranslation();
  const { airport, viaPorts } = useFlightMetaUtil(flight);
  const { airlines, date, status } = useFlightFacts(flight);
  const city = airport?.city ?? '';

  function viaText() {
    const via = viaPorts?.[0];
    // A mini card has the airport code as its main value, so the city goes here, with or without a
    // stop. A full card already shows the city and gets text only for a stop. Only the first stop
    // is named.
    if (isMini) return via ? t('flight_bookmarked_via_city', city, via.city ?? '') : city;
    return via && t('flight_details_via_city', via.city ?? '');
  }

  // Without a statusLabel the status is dropped.
  return {
    airlines,
    date,
    port: {
      label: t(flight.arrival ? 'flight_details_arrival_from' : 'flight_details_departure_to'),
      value: isMini ? (airport?.iata ?? '') : city,
      viaText: viaText(),
    },
    status: flight.statusLabel ? status : undefined,
  };
}
