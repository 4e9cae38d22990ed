/*
 * Lists the tappable rows for a flight: where to go, how to contact the airlines and, where Google
 * Maps is available, road traffic. An arriving flight gets the arrival rows; a departing or
 * missing one gets the departure rows. Tapping the contact row logs the tap and opens the contact
 * screen with codes taken from the flight.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useGoogleMapAvailability } from '@tarvo/core/domains/map/outdoor/GoogleMapAvailabilityProvider';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { IconArrowButton } from '@tarvo/ui/molecules/IconArrowButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { FlightDetail } from '../hooks/useFlightDetail';
import { ArrivalRows } from './ArrivalRows';
import { DepartureRows } from './DepartureRows';
import { TrafficRow } from './TrafficRow';

/**
 * The operating airline comes first, then one entry per code share in the flight's order, so a
 * flight with two code shares gives three entries. Optional codes that are missing become empty
 * strings.
 */
const airlineCodesOf = (flight: OperatingFlightSegment) => [
  {
    iata: flight.iataOperatingAirline,
    icao: flight.icaoOperatingAirline ?? '',
    flightCode: flight.operatingAirlineFlightNumber,
  },
  ...flight.codeShareFlights.map((share) => ({
    iata: share.iataCodeShareAirline,
    icao: share.icaoCodeShareAirline ?? '',
    flightCode: share.iataCodeShareFlightNumber ?? '',
  })),
];

export function InformationRows({ detail: { flight, events } }: { detail: FlightDetail }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { isGoogleMapAvailable } = useGoogleMapAvailability();

  // Takes the flight as an argument because the one in detail may be undefined; the row has no
  // press handler until there is one.
  function openContacts(shown: OperatingFlightSegment) {
    events.logTap('flightDetailAirline');
    navigation.navigate('GeneralStack', {
      screen: 'ContactAirlinesScreen',
      params: { airlineCodes: airlineCodesOf(shown) },
    });
  }

  return (
    <View style={styles.box}>
      {flight?.arrival ? <ArrivalRows flight={flight} /> : <DepartureRows flight={flight} />}
      <IconArrowButton
        icon="icFlightCodeGrey/icFlightCodeGrey"
        testID={TEST_IDS.flightDetailPage.underFlightCard.CONTACT_AIRLINE_TAP}
        onPress={flight && (() => openContacts(flight))}
      >
        {t('flight_details_contact_airlines')}
      </IconArrowButton>
      {isGoogleMapAvailable && <TrafficRow />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: SPACINGS.c16, borderRadius: 10, backgroundColor: COLORS.white },
});
