interface FlightHistoryItemProps {
  record: LuggoHistoryRecordView;
  isShowCurrentRecord: boolean;
  onFlightCardPress(flight: OperatingFlightSegment): void;
}

export function FlightHistoryItem({ record, isShowCurrentRecord, onFlightCardPress }: FlightHistoryItemProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const navigation = useTypedNavigation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.baggageArrivalStatus });
  const [flight] = useFlightOperatingFlightSegmentsGetInfoQuery(record.flightIdentifier);
  const { airport, getAirport } = useFlightMetaUtil(flight);
  if (!flight) return null;

  const context: EventContext = {
    t, flight,
    landingCity: (flight.arrival ? getAirport(HOME_AIRPORT) : airport)?.city,
    openFlight: () => onFlightCardPress(flight),
    showBelt(belt) {
      logTap('luggoProLinkFlightBaggageArrivalStatusLinkToMapTap', { location: belt });
      navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds(convertToKDXBaggageReclaimIds(belt)) });
    },
  };

  return (
    <View style={styles.record}>
      <Touchable onPress={context.openFlight} style={styles.card}>
        <View style={styles.names}>
          <Typography variant="header3">{flight.operatingAirlineFlightNumber}</Typography>
          <Typography variant="header3">{`${t(flight.arrival ? 'baggage_card_flight_direction_arrival' : 'baggage_card_flight_direction_departure')} ${airport?.city ?? ''}`}</Typography>
        </View>
        <Typography variant="small6">{formatShortDisplayDateTime(`${flight.displayDate} ${flight.displayTime}`, language)}</Typography>
      </Touchable>
      <View role="list">
        {record.events.map((event, index) => (
          <TimelineRow key={index} event={event} isPrimary={isShowCurrentRecord && index === 0} isLast={index === record.events.length - 1}>
            {formatEventStatus(event, context)}
          </TimelineRow>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  record: { gap: SPACINGS.c16 },
  card: { gap: SPACINGS.c04, padding: SPACINGS.c16, borderRadius: 8, backgroundColor: COLORS.qvxBackgroundGray },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACINGS.c08 },
});
