/*
 * Renders the page for one flight, from the header down to the sheets and banners laid over it.
 * The exported screen turns the route params into a lookup, uses that as the key of the page, and
 * hands the params to an inner component. There useFlightDetail gathers the flight, its problem,
 * the tags and the actions into one object, which goes whole to the header, the buttons, the rows
 * and the sheets. A press in one of them can therefore open a sheet or banner drawn by another.
 */
import { toFlightLookup } from '@tarvo/core/domains/flights/flightLinks';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ReplaceablePage } from '@tarvo/core/navigation/ReplaceablePage';
import type { RouteParams, ScreenProps } from '@tarvo/core/navigation/routes';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { ErrorBanner } from '@tarvo/ui/molecules/ErrorBanner';
import { SuccessBanner } from '@tarvo/ui/molecules/SuccessBanner';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { PageWithFoot } from '@tarvo/ui/templates/PageWithFoot';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TransportTrackingBackground } from '../../../schedules/components/TransportTrackingBackground';
import { FlightCard } from '../../components/FlightCard/FlightCard';
import { TravelTips } from '../../components/travelTips/TravelTips';
import { FlightHeader } from './FlightHeader';
import { useFlightDetail } from './hooks/useFlightDetail';
import { InformationRows } from './rows/InformationRows';
import { FlightSheets } from './sheets/FlightSheets';
import { TrackButtons } from './TrackButtons';

const IDS = TEST_IDS.flightDetailPage.landingPage;
/**
 * Kept at module level so that a route without params gives the same object at each render.
 * useShownFlight compares params by identity, and a new object each time would set off its effect
 * after each render.
 */
const NO_PARAMS = {};

/** A link opens the next flight in this one's place, where no question about the last one may be left. */
export function FlightInfoScreen({ route }: ScreenProps<'FlightInfoScreen'>) {
  const params = route.params ?? NO_PARAMS;
  // A new key makes React mount the page afresh, which drops the open sheets, the banners, the
  // press lock and the spent autoTrack. Params that give the same lookup keep the mounted page,
  // and useShownFlight refetches instead.
  return (
    <ReplaceablePage key={toFlightLookup(params).join()}>
      <FlightInfo params={params} />
    </ReplaceablePage>
  );
}

function FlightInfo({ params }: { params: RouteParams['FlightInfoScreen'] }) {
  const { t } = useSprintfTranslation();
  // Called once, here. A child that called it again would get its own overlays and its own lock,
  // and the sheets it opened would not appear.
  const detail = useFlightDetail(params);
  const { flight, tags, overlays } = detail;

  // The loading card stands in while there is no flight, and also under a 'conflict', even if a
  // flight is already held. An 'unavailable' flight that is still held keeps its card.
  return (
    <TransportTrackingBackground testID={IDS.PAGE_VIEW}>
      <FlightHeader detail={detail} />
      <PageWithFoot ground="primaryColor" footStyle={styles.buttons} foot={<TrackButtons detail={detail} />}>
        {(room) => (
          <View style={styles.page}>
            <ScrollView
              testID={IDS.SCROLL_VIEW}
              contentContainerStyle={room}
              refreshControl={
                <PullToRefresh
                  refreshing={detail.isRefreshing}
                  onRefresh={detail.refresh}
                  title={`${t('flights_last_updated')} ${flight?.lastUpdateTime ?? ''}`}
                  titleColor={COLORS.white}
                  tintColor={COLORS.white}
                />
              }
            >
              <View style={styles.cards}>
                {flight && detail.problem !== 'conflict' ? (
                  <FlightCard
                    flightInfo={flight}
                    isLinkable={tags.isLinkable}
                    isLinked={tags.isLinked}
                    onPressLink={detail.onLinkLinePress}
                  />
                ) : (
                  <TransportDetailCard isLoading />
                )}
                <InformationRows detail={detail} />
              </View>
              {flight && <TravelTips flight={flight} />}
            </ScrollView>
            {overlays.error && (
              <ErrorBanner message={overlays.error} onHide={() => overlays.setError(undefined)} />
            )}
          </View>
        )}
      </PageWithFoot>
      <FlightSheets detail={detail} />
      {overlays.success && (
        <SuccessBanner message={overlays.success} onHide={() => overlays.setSuccess(undefined)} />
      )}
    </TransportTrackingBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { gap: SPACINGS.c16, paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c24 },
  buttons: { gap: SPACINGS.c10 },
});
