/*
 * Puts the landing page together: a search band that stays in place above a scrolling column of
 * banner, heading, category buttons, promotions and nearby shops. The hooks hold the behaviour,
 * and the component joins them through route params, refs and callbacks. The flag fromNative goes
 * to the actions, the promotions and the message alike, so they agree on where the page stands. A
 * pull refreshes the nearby list through its handle, and that list's onRefreshed runs the check
 * that may show the message.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ShopSearch } from '../../components/ShopSearch';
import { ExploreNearBy, type ExploreNearByHandle } from './ExploreNearBy';
import { NotAtAirportMessage } from './NotAtAirportMessage';
import { PromotionSection } from './PromotionSection';
import { ShopAndDineCategoryButtonsView } from './ShopAndDineCategoryButtonsView';
import { TrackFlightBannerView } from './TrackFlightBannerView';
import { useDueBanner } from './useDueBanner';
import { useLandingActions } from './useLandingActions';
import { useNotAtAirportMessage } from './useNotAtAirportMessage';
import { useScrollToNearby } from './useScrollToNearby';

const IDS = TEST_IDS.shopDinePage.landingPage;

/** The tab, and the same page as a screen of the general stack and over the map. */
export function ShopAndDineScreen({ route }: { route: { params?: RouteParams['ShopAndDineScreen'] } }) {
  // The tab can be opened without params, and both flags are then false.
  const { fromNative = false, scrollToNearby = false } = route.params ?? {};
  const { t } = useSprintfTranslation();
  const isFocused = useIsFocused();
  const { openSearch, openFilter, categories } = useLandingActions(fromNative);
  const banner = useDueBanner();
  // The second value does not show the message by itself: it starts a check of permissions and
  // location, which decides.
  const [isMessageShown, maybeShowRecommendationBanner] = useNotAtAirportMessage();
  // Both refs have to be attached below. The anchor is measured relative to its parent, so it must
  // stay a direct child of the scrolling content for its y to be a scroll offset. It has no
  // content of its own, and collapsable={false} keeps Android from flattening it away, which would
  // leave nothing to measure.
  const [scroller, anchor] = useScrollToNearby(scrollToNearby);
  const nearby = useRef<ExploreNearByHandle>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { left, right } = useCachedSafeAreaInsets();
  const paddingBottom = useBottomPadding();
  // The size of the scroller's visible part. Before the first layout there is none, so the nearby
  // section starts without a minimum height.
  const [visible, onLayout] = useLayout();

  // A tab stays mounted behind other screens, so the name is given only while this one has the
  // focus. On return it changes from undefined to 'shopDine' again.
  useLogPageEvent({ pageName: isFocused ? 'shopDine' : undefined, firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('shop_and_dine_index_title'),
    headerLeftButtonType: fromNative ? 'back' : 'none',
    headerLeftButtonTestID: IDS.SHOP_AND_DINE_LANDING_PAGE_NATIVE_BACK_BUTTON,
  });

  // The refresh control shows what isRefreshing says, so the flag is set before the wait and
  // cleared after it. If the nearby list has no handle yet, the await has nothing to wait for and
  // the spinner goes at once.
  async function refresh() {
    setIsRefreshing(true);
    await nearby.current?.refresh();
    setIsRefreshing(false);
  }

  return (
    <View style={styles.screen}>
      <View style={styles.searchBand}>
        <ShopSearch canInputSearch={false} onClickSearch={openSearch} onClickFilter={openFilter} />
      </View>
      <View
        style={[styles.body, { paddingLeft: left, paddingRight: right }]}
        testID={IDS.SHOP_AND_DINE_LANDING_PAGE_VIEW}
      >
        <ScrollView
          ref={scroller}
          onLayout={onLayout}
          contentContainerStyle={{ paddingBottom }}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
        >
          {banner && <TrackFlightBannerView {...banner} style={styles.banner} />}
          <Typography role="heading" variant="header1" style={styles.heading}>
            {t('shop_and_dine_index_header')}
          </Typography>
          <ShopAndDineCategoryButtonsView items={categories} />
          <PromotionSection fromNative={fromNative} />
          <View ref={anchor} collapsable={false} />
          {/* Fewer shops would make the page shorter, and it would slide away under the finger that chose a place. */}
          <ExploreNearBy
            ref={nearby}
            minHeight={visible?.height}
            onRefreshed={maybeShowRecommendationBanner}
          />
        </ScrollView>
      </View>
      <NotAtAirportMessage isShown={isMessageShown} fromNative={fromNative} />
    </View>
  );
}

/**
 * The space left under the scrolling content, so that its end can be scrolled clear of what lies
 * over the bottom edge.
 */
function useBottomPadding() {
  // Only an explicit false counts as offline; a connection state that is not known yet gets the
  // online padding.
  const isOffline = useIsConnected() === false;
  const tabBarHeight = useAtomValue(tabBarHeightAtom);
  const [{ paddingBottom }] = usePageContainerFloatingButtonLayout();
  const { bottom } = useCachedSafeAreaInsets();
  // Offline, the floating button's padding and the safe area are added up: 60 and 34 give 94.
  // Otherwise the height of the tab bar counts, with a small gap, and the safe area is not added
  // separately.
  return isOffline ? paddingBottom + bottom : tabBarHeight + SPACINGS.c10;
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.qvxBackgroundGray },
  searchBand: { backgroundColor: COLORS.darkBlue },
  body: { flex: 1 },
  banner: { marginHorizontal: SPACINGS.c20, marginVertical: 30 },
  heading: { fontSize: 20, marginHorizontal: SPACINGS.c20, marginTop: SPACINGS.c20 },
});
