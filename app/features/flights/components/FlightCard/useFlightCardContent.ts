import type { OperatingFlightSegment } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useFlightStatusText } from '@tarvo/core/domains/flights/useFlightStatusText';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { FlightCarouselItem } from '@tarvo/ui/molecules/FlightCarousel/FlightCarousel';
import { COLORS, colorByName } from '@tarvo/ui/tokens/colors';

/** What a ticket says of a flight, in the current language. */
export function useFlightCardContent(flight: OperatingFlightSegment, isMini: boolean) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { airport, viaPorts, getAirline } = useFlightMetaUtil(flight);
  const statusText = useFlightStatusText(flight);
  const city = airport?.city ?? '';

  function slideOf(airlineCode: string, flightCode: string): FlightCarouselItem {
    const airline = getAirline(airlineCode);
    return { logo: airline?.squareLogo?.url, airlineCode, airlineName: airline?.name ?? '', flightCode };
  }

  function viaText() {
    const via = viaPorts?.[0];
    if (isMini) return via ? t('flight_bookmarked_via_city', city, via.city ?? '') : city;
    return via && t('flight_details_via_city', via.city ?? '');
  }

  return {
    airlines: [
      slideOf(flight.iataOperatingAirline, flight.operatingAirlineFlightNumber),
      ...flight.codeShareFlights.map((share) =>
        slideOf(share.iataCodeShareAirline, share.codeShareFlightNumber),
      ),
    ],
    date: {
      value: convertTimestampToLocaleDate(flight.displayDate, language),
      previousValue: convertTimestampToLocaleDate(flight.previousDisplayDate?.trim(), language),
    },
    port: {
      label: t(flight.arrival ? 'flight_details_arrival_from' : 'flight_details_departure_to'),
      value: isMini ? (airport?.iata ?? '') : city,
      viaText: viaText(),
    },
    status: flight.statusLabel
      ? {
          text: statusText,
          color: colorByName(flight.statusColor ?? '') ?? COLORS.softBlack,
          isBlink: Boolean(flight.statusIsBlink),
        }
      : undefined,
  };
}
