/*
 * Lays out a scrolling row of tip cards about a flight's destination. TravelTips finds the home
 * airport and the far one and orders them by direction; Tips then loads the weather and decides
 * which cards have enough data. The origin serves as the reference for time and currency.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { TAP_TAGGING_PARAMS_MAPPING as LABELS } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useMetaWeatherQuery } from '@tarvo/core/domains/content/queries/weather';
import { HOME_AIRPORT } from '@tarvo/core/domains/flights/flightStore';
import type { AirportMeta } from '@tarvo/core/domains/flights/metaAtoms';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ElectricalOutletCard } from './ElectricalOutletCard';
import { EmergencyContactsCard } from './EmergencyContactsCard';
import { ExchangeRateCard } from './ExchangeRateCard';
import { TimeDifferenceCard } from './TimeDifferenceCard';
import { WeatherCard } from './WeatherCard';

const IDS = TEST_IDS.flightDetailPage.travelTips;

type AirportInCity = AirportMeta & { iata: string; city: string };

/**
 * Empty strings fail as well as missing ones. The type guard lets the code below use iata and city
 * without further checks.
 */
const hasCity = (airport?: AirportMeta | null): airport is AirportInCity =>
  Boolean(airport?.iata && airport.city);

/** About the place where the flight ends, compared with the one where it starts. */
export function TravelTips({ flight }: { flight: OperatingFlightSegment }) {
  const { airport: farEnd, getAirport } = useFlightMetaUtil(flight);
  const home = getAirport(HOME_AIRPORT);
  // The check stands in a separate component from the remaining hooks, so the weather query starts
  // only with a known destination, and no hook in Tips is skipped between renders.
  if (!hasCity(home) || !hasCity(farEnd)) return null;

  // An arrival runs from the far airport to home, a departure the other way round.
  return <Tips flight={flight} from={flight.arrival ? farEnd : home} to={flight.arrival ? home : farEnd} />;
}

function Tips({
  flight,
  from,
  to,
}: {
  flight: OperatingFlightSegment;
  from: AirportInCity;
  to: AirportInCity;
}) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const isConnected = useIsConnected();
  const [weather] = useMetaWeatherQuery(to.iata, '1');
  // Two missing currency codes also count as equal, which keeps the exchange card away when
  // neither is known.
  const isSameCurrency = from.country?.currencyCode === to.country?.currencyCode;
  const missing = t('generic_empty_value_placeholder');

  // Shared by the weather and socket cards, which differ only in the item they log. The flight
  // number falls back to an empty string.
  function logTip(item: string) {
    const type = flight.arrival ? LABELS.arrival : LABELS.departure;
    const eventParams = { item, flight: flight.iataOperatingAirlineFlightNumber ?? '', type };
    logTap('travelTipsCardClick', eventParams);
  }

  // The time card needs both time zones, the weather card a loaded result, and the exchange card
  // both countries, a connection and different currencies. The socket and emergency cards are
  // drawn regardless, with placeholders or empty lists for what is missing.
  return (
    <View>
      <Typography role="heading" variant="header3White" style={styles.heading}>
        {t('flight_details_travel_tips_header', to.city)}
      </Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        testID={IDS.SCROLL_VIEW}
      >
        {!!from.timezone && !!to.timezone && (
          <TimeDifferenceCard
            standardCityName={from.city}
            standardCityTimezone={from.timezone}
            compareCityTimezone={to.timezone}
          />
        )}
        {weather && (
          <WeatherCard
            {...weather}
            cityName={to.city}
            iata={to.iata}
            testID={IDS.WEATHER}
            onPress={() => logTip(LABELS.flightWeatherTips)}
          />
        )}
        {from.country && to.country && isConnected && !isSameCurrency && (
          <ExchangeRateCard
            originalCountry={from.country}
            destinationCountry={to.country}
            arrival={flight.arrival}
          />
        )}
        <ElectricalOutletCard
          country={to.country?.name ?? missing}
          socketTypes={to.country?.powerSocketTypes ?? []}
          voltages={to.country?.powerSocketVoltages ?? []}
          testID={IDS.SOCKET}
          onPress={() => logTip(LABELS.flightElectricalOutletTips)}
        />
        <EmergencyContactsCard
          policeNumber={to.country?.policePhoneNumber ?? missing}
          generalEmergencyNumber={to.country?.fireAmbulancePhoneNumber ?? missing}
        />
      </ScrollView>
    </View>
  );
}

/**
 * The side padding belongs to the scrolled content, so the first card lines up with the heading at
 * rest, yet cards can scroll to the screen's edge.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: SPACINGS.c20, marginBottom: SPACINGS.c12 },
  cards: { gap: SPACINGS.c10, paddingHorizontal: SPACINGS.c20 },
});
