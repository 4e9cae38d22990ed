import type { OperatingFlightSegment } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import type { FlightMessage } from '@tarvo/core/domains/chat/protocol/llmItems';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useFlightStatusText } from '@tarvo/core/domains/flights/useFlightStatusText';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { FlightCarouselItem } from '@tarvo/ui/molecules/FlightCarousel/FlightCarousel';
import { COLORS, colorByName } from '@tarvo/ui/tokens/colors';

/** What the card says: the record's times, places and status under the bot's labels and names. */
export function useFlightTicket(message: FlightMessage, flight: OperatingFlightSegment) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { viaPorts, getAirline } = useFlightMetaUtil(flight);
  const { titles = {} } = message;
  const statusText = useFlightStatusText(flight) || message.gate_status;
  const viaCity = viaPorts?.[0]?.city;

  const labels = flight.arrival
    ? {
        port: titles.to || t('flight_details_arrival_from'),
        time: titles.arrivalTime || t('flight_details_arrival_time'),
        place: titles.baggageReclaim || t('flight_details_baggage_claim'),
      }
    : {
        port: titles.from || t('flight_details_departure_to'),
        time: titles.departureTime || t('flight_details_departure_time'),
        place: titles.gate || t('flight_details_gate'),
      };

  const viaText = (city: string) =>
    titles.via ? `${titles.via} ${city}` : t('flight_details_via_city', city);
  const getAirlineNameByIata = (code: string) =>
    message.flight_infos?.find((info) => info.airline_iata === code)?.airline ?? '';
  const slideOf = (airlineCode: string, flightCode: string): FlightCarouselItem => ({
    logo: getAirline(airlineCode)?.squareLogo?.url,
    airlineName: getAirlineNameByIata(airlineCode),
    airlineCode,
    flightCode,
  });

  return {
    airlines: [
      slideOf(flight.iataOperatingAirline, flight.operatingAirlineFlightNumber),
      ...flight.codeShareFlights.map((share) =>
        slideOf(share.iataCodeShareAirline, share.codeShareFlightNumber),
      ),
    ],
    time: {
      label: labels.time,
      value: flight.displayTime,
      previousValue: flight.previousDisplayTime ?? undefined,
    },
    place: {
      label: labels.place,
      value: (flight.arrival ? flight.baggageBelt : flight.gate) || t('generic_empty_value_placeholder'),
    },
    date: {
      value: convertTimestampToLocaleDate(flight.displayDate, language),
      previousValue: convertTimestampToLocaleDate(flight.previousDisplayDate?.trim(), language),
    },
    port: {
      label: labels.port,
      value: (message.arrival ? message.origin : message.destination) ?? '',
      viaText: viaCity ? viaText(viaCity) : undefined,
    },
    status: statusText
      ? {
          text: statusText,
          color: colorByName(flight.statusColor ?? '') ?? COLORS.softBlack,
          isBlink: Boolean(flight.statusIsBlink),
        }
      : undefined,
  };
}
