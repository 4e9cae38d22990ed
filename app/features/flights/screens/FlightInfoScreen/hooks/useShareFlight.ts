/*
 * Returns a function that composes a message about the flight and opens the system's share sheet
 * with it. The text and its arguments depend on whether the flight has stopovers. The call returns
 * at once, and without a flight it does nothing.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { getFlightShareLink } from '@tarvo/core/domains/flights/flightLinks';
import { getFirstDisplayDate } from '@tarvo/core/domains/flights/flightStore';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { shareSheet } from '@tarvo/platform/share';

const debug = debugLogger('tarvo:app:screens:FlightInfoScreen');

export function useShareFlight(flight: OperatingFlightSegment | undefined) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // The default covers a flight whose stopovers are not known, which is then shared as one without
  // any.
  const { viaPorts = [], getAirportCityName } = useFlightMetaUtil(flight);

  return function share() {
    if (!flight) return;
    // The order matters, as these are spread into the translation as positional arguments. A city
    // without a name becomes an empty string, so the later values keep their places.
    const journey = [
      flight.operatingAirlineFlightNumber,
      convertTimestampToLocaleDate(getFirstDisplayDate(flight), language),
      getAirportCityName(flight.departureAirport) ?? '',
      getAirportCityName(flight.arrivalAirport) ?? '',
    ];
    // Two stops in Rome and Oslo give "Rome, Oslo", passed as one argument between the journey and
    // the link.
    const stopovers = viaPorts.map((port) => port.city ?? '').join(', ');
    const link = getFlightShareLink(flight);
    const message =
      viaPorts.length > 0
        ? t('flight_details_share_message_flight_with_stopovers', ...journey, stopovers, link)
        : t('flight_details_share_message_flight_without_stopovers', ...journey, link);

    // A failed share is only written to the debug log, and the traveller sees no message.
    shareSheet
      .share({ message, title: 'Flight Information' })
      .catch((error) => debug('Error sharing: %O', error));
  };
}
