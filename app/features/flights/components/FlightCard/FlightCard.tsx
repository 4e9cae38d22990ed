/*
 * Composes the ticket card of a flight in a full and a mini form. Texts come from
 * useFlightCardContent, the banner from useFlightTokenBanner and the gate or belt from GateOrBelt,
 * and all of it is laid out by TransportDetailCard. The mini form can be pressed to open the
 * flight's details; the full form has no press handler.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { FlightCarousel } from '@tarvo/ui/molecules/FlightCarousel/FlightCarousel';
import { TimeDisplay } from '@tarvo/ui/molecules/TimeDisplay';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { StyleSheet, View } from 'react-native';
import { GateOrBelt } from './GateOrBelt';
import { useFlightCardContent } from './useFlightCardContent';
import { useFlightTokenBanner } from './useFlightTokenBanner';

interface FlightCardProps {
  flightInfo: OperatingFlightSegment;
  isMini?: boolean;
  isLinked?: boolean;
  isLinkable?: boolean;
  onPressLink?(): void;
}

export function FlightCard({ flightInfo: flight, isMini = false, ...link }: FlightCardProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logItemTap = useLogItemTap();
  // The airlines are taken out because they feed the carousel element; the rest is spread onto the
  // card unchanged.
  const { airlines, ...content } = useFlightCardContent(flight, isMini);
  const banner = useFlightTokenBanner(flight);
  // While the second terminal is not enabled, the carousel gets no terminal, even if the flight
  // has one.
  const terminal = useIsTerminal2Enabled() ? flight.terminal : undefined;

  function openDetails() {
    const eventParams = { flight: flight.operatingAirlineFlightNumber, date: flight.scheduledDate };
    logItemTap('homeFlightCardTap', eventParams);
    navigation.navigate('GeneralStack', {
      screen: 'FlightInfoScreen',
      params: { flightId: flight.id, pageTrackingName: 'homeFlightListDetail' },
    });
  }

  // One element serves both forms: at the right of a mini card, and beside the time in a full one.
  const place = <GateOrBelt flight={flight} />;
  const time = (
    <TimeDisplay
      label={t(flight.arrival ? 'flight_details_arrival_time' : 'flight_details_departure_time')}
      value={flight.displayTime}
      previousValue={flight.previousDisplayTime ?? undefined}
      isMini={isMini}
    />
  );
  const timeAndPlace = (
    <View style={styles.row}>
      <View style={styles.time}>{time}</View>
      <View style={styles.place}>{place}</View>
    </View>
  );

  // The spreads come first, so the props written out after them win if a name occurs twice.
  return (
    <TransportDetailCard
      {...content}
      {...banner}
      {...link}
      isMini={isMini}
      backgroundImage="flightBackground/flightBackground"
      carousel={<FlightCarousel items={airlines} isShowIcon={!isMini} isMini={isMini} terminal={terminal} />}
      miniRightContent={place}
      mainContent={isMini ? time : timeAndPlace}
      onPress={isMini ? openDetails : undefined}
    />
  );
}

/**
 * The place takes 40% of the row until the row is narrower than 340, where 40% would fall below
 * 136 and the minimum holds. The time fills what is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  time: { flex: 1 },
  // A changed gate with its map button needs more than its share of a narrow screen.
  place: { width: '40%', minWidth: 136 },
});
