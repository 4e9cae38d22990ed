/*
 * Merges the bot's message and the flight record into the props of a ticket card. Where both could
 * answer, there is a fixed order: the record's status text comes before the bot's, and the bot's
 * labels come before the translated ones. The hook keeps no state and works everything out anew on
 * each render.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import type { FlightMessage } from '@tarvo/core/domains/chat/protocol/llmItems';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useFlightFacts } from '@tarvo/ui/hooks/useFlightFacts';

/** What the card says: the record's times, places and status under the bot's labels and names. */
export function useFlightTicket(message: FlightMessage, flight: OperatingFlightSegment) {
  const { t } = useSprintfTranslation();
  const { viaPorts } = useFlightMetaUtil(flight);
  const { titles = {} } = message;
  const { airlines, date, status } = useFlightFacts(flight);
  // `||` also skips an empty text, which `??` would keep. When the bot's text steps in, the other
  // fields of the record's status stay as they are; with no text from either, the card gets no
  // status at all.
  const statusText = status.text || message.gate_status;
  // Only the first stop is named, so a flight with two of them shows the city of the first.
  const viaCity = viaPorts?.[0]?.city;

  // The record's direction picks the set of labels. An empty title counts as missing and gives way
  // to the translation.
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

  // A bot title is joined by hand, so 'via' and 'Rome' become 'via Rome'. Without one, the
  // translation places the city itself.
  const viaText = (city: string) =>
    titles.via ? `${titles.via} ${city}` : t('flight_details_via_city', city);
  // The code has to match exactly, and the first match counts. An unknown code gives an empty
  // name, which replaces the record's own because it is written after the spread.
  const getAirlineNameByIata = (code: string) =>
    message.flight_infos?.find((info) => info.airline_iata === code)?.airline ?? '';

  return {
    airlines: airlines.map((airline) => ({
      ...airline,
      airlineName: getAirlineNameByIata(airline.airlineCode),
    })),
    date,
    time: {
      label: labels.time,
      value: flight.displayTime,
      previousValue: flight.previousDisplayTime ?? undefined,
    },
    place: {
      label: labels.place,
      value: (flight.arrival ? flight.baggageBelt : flight.gate) || t('generic_empty_value_placeholder'),
    },
    port: {
      label: labels.port,
      value: (message.arrival ? message.origin : message.destination) ?? '',
      viaText: viaCity ? viaText(viaCity) : undefined,
    },
    status: statusText ? { ...status, text: statusText } : undefined,
  };
}
