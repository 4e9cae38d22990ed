/*
 * Fills the transport detail card for one ferry with its operators, date, port and time, and adds
 * the counter and the departure port with their map buttons unless the ferry is arriving.
 * useOperators turns the record into carousel items, and FerryCard joins them with translated
 * labels. Missing fields mostly fall back to empty texts, so the card can be drawn before a record
 * is there.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { KDXMapIdentifiers } from '@tarvo/core/domains/map/identifiers';
import { useFerryMetaUtil } from '@tarvo/core/domains/schedules/ferries/useFerryMetaUtil';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { FlightCarousel, type FlightCarouselItem } from '@tarvo/ui/molecules/FlightCarousel/FlightCarousel';
import { LocationDisplay } from '@tarvo/ui/molecules/LocationDisplay';
import { TimeDisplay } from '@tarvo/ui/molecules/TimeDisplay';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { transportStyles } from '../../components/transportStyles';
import { useShowOnMap } from '../../hooks/useShowOnMap';

const IDS = TEST_IDS.transportListViewPage.transportDetailCard;

/** The operator, then its code-share partners, which are airlines. */
function useOperators(ferry?: OperatingFerry): FlightCarouselItem[] {
  const { getFerryAgent, getAirline } = useFerryMetaUtil();
  const agent = getFerryAgent(ferry?.operatingAgent);
  // Partners are looked up by airline code, whereas the operator is looked up as a ferry agent. A
  // partner whose airline is not found keeps its place with its code and number, but has an empty
  // name and no logo.
  const partners = (ferry?.codeShareFerries ?? []).map(({ codeShareAgent, codeShareFerryNumber }) => ({
    logo: getAirline(codeShareAgent)?.squareLogo?.url,
    airlineCode: codeShareAgent,
    airlineName: getAirline(codeShareAgent)?.name ?? '',
    flightCode: codeShareFerryNumber,
  }));
  // The operator's item is built even without a ferry, so the carousel has at least one item: two
  // partners make three items, and no partners make one.
  return [
    {
      logo: agent?.logo?.url,
      airlineCode: ferry?.operatingAgent ?? '',
      airlineName: agent?.name ?? '',
      flightCode: ferry?.operatingAgentFerryNumber ?? '',
    },
    ...partners,
  ];
}

export function FerryCard({ ferryInfo }: { ferryInfo?: OperatingFerry }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const showOnMap = useShowOnMap();
  // The ferry is passed here to get its port, while useOperators calls the same hook without one
  // and takes just the lookups.
  const { port } = useFerryMetaUtil(ferryInfo);
  const operators = useOperators(ferryInfo);
  // Without a ferry the arrival flag is undefined, so the card takes its departure form. The
  // default for the time covers undefined only, not null.
  const { arrival, displayDate, displayTime = '' } = ferryInfo ?? {};

  // The arrival flag decides the port's label and whether the two places with map buttons appear:
  // an arriving ferry shows just its time in the main content. The date is converted only if there
  // is one, so the converter is not called with an undefined value.
  return (
    <TransportDetailCard
      isFlightTicket={false}
      date={{ value: displayDate ? convertTimestampToLocaleDate(displayDate, language) : '' }}
      backgroundImage="ferryBackground/ferryBackground"
      backgroundImageStyle={styles.watermark}
      carousel={<FlightCarousel items={operators} />}
      port={{
        label: t(arrival ? 'ferry_details_arrival_from' : 'ferry_details_departure_to'),
        value: port?.name ?? '',
      }}
      mainContent={
        <View style={styles.facts}>
          <View style={transportStyles.columns}>
            <View style={transportStyles.fill}>
              <TimeDisplay label={t('ferry_details_arrival_time')} value={displayTime} />
            </View>
            {!arrival && (
              <View style={styles.counter}>
                <LocationDisplay
                  label={t('ferry_details_counter')}
                  value={t('ferry_details_counter_value')}
                  isShowLocationButton
                  locationTestID={IDS.MARIVO_MAP_ICON}
                  onLocationPress={() => showOnMap(KDXMapIdentifiers.transferDeskE2, 'shipDetailCounter')}
                />
              </View>
            )}
          </View>
          {!arrival && (
            <LocationDisplay
              label={t('ferry_details_departure_port')}
              value={t('ferry_details_marivo').trim()}
              isShowLocationButton
              locationTestID={IDS.COUNTER_MAP_ICON}
              onLocationPress={() => showOnMap(KDXMapIdentifiers.marivoServiceCounter, 'shipDetailPort')}
            />
          )}
        </View>
      }
    />
  );
}

/**
 * The watermark's height is above 100%, so it reaches a little past the box it is measured
 * against.
 */
const styles = StyleSheet.create({
  watermark: { width: '80%', height: '105%' },
  facts: { gap: SPACINGS.c10 },
  // Its label is the longer one.
  counter: { flex: 1.25 },
});
