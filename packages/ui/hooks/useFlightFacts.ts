/*
 * Gathers the facts of a flight in the form the tickets draw them, with texts in the current
 * language. Airline names and logos come from the app's airline data, looked up by code.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useFlightStatusText } from '@tarvo/core/domains/flights/useFlightStatusText';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import type { FlightCarouselItem } from '../molecules/FlightCarousel/FlightCarousel';
import { COLORS, colorByName } from '../tokens/colors';

/** What all tickets of a flight say alike: its numbers, its day and its status. */
export function useFlightFacts(flight: OperatingFlightSegment) {
  const language = useLanguage();
  const { getAirline } = useFlightMetaUtil();
  const statusText = useFlightStatusText(flight);

  // An airline that is not known still gets a slide with its code and flight number, only without
  // a logo and with an empty name.
  function slideOf(airlineCode: string, flightCode: string): FlightCarouselItem {
    const airline = getAirline(airlineCode);
    return { logo: airline?.squareLogo?.url, airlineCode, airlineName: airline?.name ?? '', flightCode };
  }

  // The operating airline comes first and its code shares follow in the order given. A status
  // colour that is missing or has no match becomes soft black, and a missing blink flag counts as
  // false.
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
    status: {
      text: statusText,
      color: colorByName(flight.statusColor ?? '') ?? COLORS.softBlack,
      isBlink: Boolean(flight.statusIsBlink),
    },
  };
}
