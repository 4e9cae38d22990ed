/*
 * Renders one flight from a tag's history: a card with flight number, direction, city and time,
 * followed by a timeline of the baggage events on that flight. The record carries just a flight
 * identifier, so the flight is queried here, and the card and timeline wait for it. Once it is
 * there, a context object bundles the flight, the translator and the two navigation actions.
 * formatEventStatus uses that context to turn each event into text, which is placed inside a
 * TimelineRow.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { formatShortDisplayDateTime } from '@tarvo/core/dates/displayTexts';
import { useFlightOperatingFlightSegmentsGetInfoQuery } from '@tarvo/core/domains/flights/flightQueries';
import { HOME_AIRPORT } from '@tarvo/core/domains/flights/flightStore';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { convertToKDXBaggageReclaimIds, convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import type { LuggoHistoryRecordView } from '@tarvo/core/domains/tags/historyRecords';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { EventContext } from './formatEventStatus';
import { formatEventStatus } from './formatEventStatus';
import { TimelineRow } from './TimelineRow';

interface FlightHistoryItemProps {
  record: LuggoHistoryRecordView;
  /**
   * Decides two things: whether a flight that is not there shows its query state or nothing, and
   * whether the first event gets the primary marker.
   */
  isShowCurrentRecord: boolean;
  onFlightCardPress(flight: OperatingFlightSegment): void;
}

export function FlightHistoryItem({
  record,
  isShowCurrentRecord,
  onFlightCardPress,
}: FlightHistoryItemProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const navigation = useTypedNavigation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.baggageArrivalStatus });
  const [payload, query] = useFlightOperatingFlightSegmentsGetInfoQuery(record.flightIdentifier);
  const flight = payload?.flight;
  // Called while flight may still be undefined, because hooks must run in the same order on each
  // render and so have to come before the early return.
  const { airport, getAirport } = useFlightMetaUtil(flight);
  // Of many past flights one may be missing, but not the one on which the bag is now.
  if (!flight) return isShowCurrentRecord && <Answered by={[query]} />;

  // Built after the early return, so flight is defined in here and in the closures. For an
  // arriving flight the landing city is that of HOME_AIRPORT; for a departing one it is the city
  // of the airport that the card names.
  const context: EventContext = {
    t,
    flight,
    landingCity: (flight.arrival ? getAirport(HOME_AIRPORT) : airport)?.city,
    // Shared by the card and by the flight number links inside event titles, so both open the same
    // flight.
    openFlight: () => onFlightCardPress(flight),
    // The belt text passes through two conversions, first to reclaim ids and then to the map's
    // parameters, so their order matters.
    showBelt(belt) {
      logTap('luggoProLinkFlightBaggageArrivalStatusLinkToMapTap', { location: belt });
      navigation.push('MapStack', {
        screen: 'MapScreen',
        params: convertToKDXParamPoiIds(convertToKDXBaggageReclaimIds(belt)),
      });
    },
  };

  // Events are drawn in the order the record gives. With three events in the current view, index 0
  // gets the primary marker and index 2 ends the line; a single event does both. In the past view
  // no event is primary.
  return (
    <View style={styles.record}>
      <Touchable onPress={context.openFlight} style={styles.card}>
        <View style={styles.names}>
          <Typography variant="header3">{flight.operatingAirlineFlightNumber}</Typography>
          <Typography variant="header3">{`${t(flight.arrival ? 'baggage_card_flight_direction_arrival' : 'baggage_card_flight_direction_departure')} ${airport?.city ?? ''}`}</Typography>
        </View>
        <Typography variant="small6">
          {formatShortDisplayDateTime(`${flight.displayDate} ${flight.displayTime}`, language)}
        </Typography>
      </Touchable>
      <View role="list">
        {record.events.map((event, index) => (
          <TimelineRow
            key={index}
            event={event}
            isPrimary={isShowCurrentRecord && index === 0}
            isLast={index === record.events.length - 1}
          >
            {formatEventStatus(event, context)}
          </TimelineRow>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  record: { gap: SPACINGS.c16 },
  card: {
    gap: SPACINGS.c04,
    padding: SPACINGS.c16,
    borderRadius: 8,
    backgroundColor: COLORS.qvxBackgroundGray,
  },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SPACINGS.c08 },
});
