/*
 * Chooses between three contents under one header: a page for whoever has no tags, the search when
 * the route brings no flight, and otherwise the page of the given flight. useLinkingData supplies
 * the tags, which feed the selection together with a tag preselected by the route. Data and
 * selection are held here and passed down, so the search and the given flight work on them in the
 * same way.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';
import { GivenFlightView } from './GivenFlightView';
import { NoTagsPage } from './NoTagsPage';
import { FlightSearchView } from './search/FlightSearchView';
import { useLinkingData } from './useLinkingData';
import { useTagSelection } from './useTagSelection';

const { linkTagScreen, selectFlightScreen } = FIREBASE_SCREEN_NAME_MAPPING;

/** Links tags to the flight that it is given, or to one that is searched for. */
export function LuggoTrackBaggageScreen({ route }: ScreenProps<'LuggoTrackBaggageScreen'>) {
  const navigation = useTypedNavigation();
  // The params may be missing altogether. What is left after the three named ones are the caller's
  // callbacks.
  const { flightInfo, viaAirport, preselectedLuggoId, ...callbacks } = route.params ?? {};
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const data = useLinkingData();
  const selection = useTagSelection(data.tags, preselectedLuggoId);
  const flightNumber = flightInfo?.iataOperatingAirlineFlightNumber;

  useHeaderNavigationV2({
    headerTitle: flightNumber
      ? t('luggo_link_flight_select_luggo_title', flightNumber)
      : t('luggo_link_flight_search_flight_title'),
    onHeaderLeftButtonPress() {
      logTap('luggoProLinkFlightCloseSelectFlightScreenTap', { screen_name: selectFlightScreen });
      logTap('linkTAGCloseLinkTAGScreenTap', { screen_name: linkTagScreen });
      navigation.goBack();
      callbacks.onBackButtonPress?.();
    },
  });
  useLogPageEvent({
    pageName: 'linkTagScreen',
    firebase: { eventType: 'screen', eventParams: { screen_name: linkTagScreen } },
  });

  // Missing tags are looked at first, so even a given flight leads to the registration when there
  // is nothing to link.
  function drawContent() {
    if (data.hasNoTags) return <NoTagsPage />;
    if (!flightInfo) return <FlightSearchView data={data} selection={selection} />;
    return (
      <GivenFlightView
        flight={flightInfo}
        viaAirport={viaAirport}
        data={data}
        selection={selection}
        onSuccess={callbacks.onTrackBaggageSuccess}
        onError={callbacks.onTrackBaggageError}
      />
    );
  }

  // The loading cover is the later sibling and fills the page, so it lies over the content instead
  // of replacing it, and what the page holds survives while the rest of the data comes.
  return (
    <Answered by={data.questions} style={styles.page}>
      {drawContent()}
      <LoadingContainer isLoading={data.isRestComing} style={[StyleSheet.absoluteFill, styles.page]} />
    </Answered>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.white } });
