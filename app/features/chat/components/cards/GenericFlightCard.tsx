/*
 * Shows one flight named by the bot as a ticket card, with a details button and a tracking button
 * below. The stored record of the flight drives the card, and a record mapped from the bot's
 * message stands in while there is none. `useFlightTicket` combines message and record into
 * display values, which are handed on to the carousel, time, place and ticket components. After a
 * tracking change the button calls `refetch`, so that the card can pick up the new state.
 */
import { mapFlightMessageToSegmentData } from '@tarvo/core/domains/chat/cards/flightRecord';
import type { FlightMessage } from '@tarvo/core/domains/chat/protocol/llmItems';
import { useIsTerminal2Enabled } from '@tarvo/core/domains/content/config/useIsTerminal2Enabled';
import { useIndexedFlightDetailMapping } from '@tarvo/core/domains/flights/useIndexedFlightDetailMapping';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { FlightCarousel } from '@tarvo/ui/molecules/FlightCarousel/FlightCarousel';
import { LocationDisplay } from '@tarvo/ui/molecules/LocationDisplay';
import { TimeDisplay } from '@tarvo/ui/molecules/TimeDisplay';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { GenericActionButton } from './GenericActionButton';
import { TrackFlightButton } from './TrackFlightButton';
import { useFlightTicket } from './useFlightTicket';

export function GenericFlightCard({ flightInfo }: { flightInfo: FlightMessage }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const [stored, { refetch }] = useIndexedFlightDetailMapping([flightInfo.flight_id]);
  // The test is on `id`, so a stored record without one gives way to the message as well. The
  // ticket, the navigation and the tracking button all read `flight`, and therefore switch
  // together once the stored record is there.
  const flight = stored?.id ? stored : mapFlightMessageToSegmentData(flightInfo);
  // What is not picked out here, namely `date`, `port` and `status`, is spread onto
  // `TransportDetailCard`. A field added to the hook's result would end up there too.
  const { airlines, time, place, ...ticket } = useFlightTicket(flightInfo, flight);
  // The hook runs on every render, ahead of the choice, which keeps the order of hooks fixed. The
  // record's terminal wins, and the bot's is used only if that is null or undefined. With the
  // setting off, the carousel gets no terminal from either source.
  const terminal = useIsTerminal2Enabled() ? (flight.terminal ?? flightInfo.terminal) : undefined;

  // Shared by the card and the button. The keyboard closes in any case, but without an id there is
  // no navigation, since the flight screen is addressed by `flightId`.
  function openDetails() {
    keyboard.dismiss();
    if (flight.id)
      navigation.navigate('GeneralStack', { screen: 'FlightInfoScreen', params: { flightId: flight.id } });
  }

  const timeAndPlace = (
    <View style={styles.row}>
      <View style={styles.time}>
        <TimeDisplay {...time} />
      </View>
      <View style={styles.place}>
        <LocationDisplay {...place} />
      </View>
    </View>
  );

  return (
    <View style={styles.column}>
      <Touchable activeOpacity={0.8} style={styles.card} onPress={openDetails}>
        <TransportDetailCard
          {...ticket}
          backgroundImage="flightBackground/flightBackground"
          carousel={
            <FlightCarousel
              items={airlines}
              isMini
              terminal={terminal}
              animatedPaginationContainerStyle={styles.dots}
            />
          }
          mainContent={timeAndPlace}
        />
      </Touchable>
      <GenericActionButton
        title={t('chatbot_view_details')}
        rightIconUri="icArrowRightPrimary/ic_arrow_right_blue"
        onPress={openDetails}
      />
      <TrackFlightButton flight={flight} onChanged={refetch} />
    </View>
  );
}

/**
 * `marginRight: 0` takes precedence over `margin`, so two neighbouring cards are kept apart by the
 * left margin of the second alone. The flex values split the row 1.2 to 0.8, which gives the time
 * 60% and the place 40%.
 */
const styles = StyleSheet.create({
  column: { flex: 1, width: 270, gap: SPACINGS.c16, margin: SPACINGS.c10, marginRight: 0 },
  card: {
    borderRadius: 16,
    backgroundColor: COLORS.lightGray,
    boxShadow: shadow({ color: COLORS.black70, radius: 6 }),
  },
  // Takes no room, so that cards with and without code shares line up.
  dots: { position: 'absolute', bottom: 0 },
  row: { flexDirection: 'row' },
  time: { flex: 1.2 },
  place: { flex: 0.8 },
});
