/*
 * Ties together the filter bar and the coupon and gift lists, one list per kind and status. The
 * filters decide which kind is requested and which single list is visible; the others are mounted
 * but hidden. When the screen is navigated to again with new parameters, it can switch kind,
 * reload the affected lists and have the coupon lists drop their picks. Reloads replace the data
 * here, and the lists receive it through their props.
 */
import { StackActions } from '@react-navigation/native';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { isAndroid } from '@tarvo/core/device/platform';
import type { StatusType } from '@tarvo/core/domains/rewards/coupon';
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useCoupons } from '@tarvo/core/domains/rewards/useCoupons';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CouponListView } from './CouponListView';
import { GiftListView } from './GiftListView';
import { RewardFilterBar, STATUS_TABS } from './RewardFilterBar';
import { useGiftLists } from './useGiftLists';
import { useRewardFilters } from './useRewardFilters';

const IDS = TEST_IDS.myRewardsPage.landingPage;

export function MyRewardScreen({ route: { params } }: ScreenProps<'MyRewardScreen'>) {
  const navigation = useTypedNavigation();
  const { tabType = OfferTypes.Coupon, successfulConfirm, shouldClearSelected } = params ?? {};
  const { t } = useSprintfTranslation();
  const { bottom } = useCachedSafeAreaInsets();
  // Lowers the clear flag once the lists have acted on it, since the route parameter itself stays
  // set. The coupon lists see the raised flag in the same commit, so each has cleared its picks
  // before the next render takes the flag away.
  const [wasCleared, setWasCleared] = useState(false);
  // `useState` keeps the parameters of the first render, which serve as a mark for "nothing new
  // has arrived".
  const [firstParams] = useState(params);
  // Anything other than the coupon type counts as gift, so the code below deals with two kinds
  // only. With no parameters at all, `tabType` defaults to coupon.
  const kind = tabType === OfferTypes.Coupon ? tabType : OfferTypes.Gift;
  const filters = useRewardFilters(kind);
  // The argument tells whether coupons are the kind on show. `coupons` may be undefined, and the
  // `?.` in the render passes that on to the lists.
  const [coupons, couponQuery, reloadCoupons] = useCoupons(filters.segment === OfferTypes.Coupon);
  const gifts = useGiftLists(filters.segment === OfferTypes.Gift);

  /** A member who comes back from the store or the till finds lists that no longer hold. */
  const showAgain = useEffectEvent(() => {
    // Without an explicit `tabType` the member stays on the kind last looked at; `kind` would say
    // coupon merely by default.
    if (params?.tabType) filters.chooseSegment(kind);
    // Plain navigation back here keeps the loaded lists. A confirmed redemption or a request to
    // clear picks means that their contents have changed.
    if (!successfulConfirm && !shouldClearSelected) return;
    if (kind === OfferTypes.Coupon) reloadCoupons();
    else gifts.reload();
  });
  // On the first render both values are the same object and nothing runs, which leaves the initial
  // load to the queries. A later navigation with parameters brings a new object and triggers
  // `showAgain`.
  useEffect(() => {
    if (params !== firstParams) showAgain();
  }, [params, firstParams]);

  useLogPageEvent({ pageName: 'meMyRewards', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('my_rewards_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    // The store takes this screen's place; on top of it, the two back buttons would lead to each other.
    onHeaderLeftButtonPress: () =>
      successfulConfirm
        ? navigation.dispatch(StackActions.popTo('RedeemScreen', { tabType }))
        : navigation.goBack(),
  });

  // All six lists stay mounted, so that a selection survives a look at the others.
  const styleOf = (segment: OfferType, status: StatusType) =>
    segment === filters.segment && status === filters.status ? styles.list : styles.hidden;

  return (
    <View style={[styles.screen, isAndroid() && { paddingBottom: bottom }]} testID={IDS.LANDING_PAGE_VIEW}>
      <RewardFilterBar
        filters={filters}
        couponsLoadedAt={couponQuery.dataUpdatedAt}
        areGiftsLoaded={gifts.isLoaded}
      />
      {STATUS_TABS.map(({ value: status }) => (
        <CouponListView
          key={status}
          query={couponQuery}
          data={coupons?.filter((coupon) => coupon.status === status)}
          sortOption={filters.sortOf(status)}
          style={styleOf(OfferTypes.Coupon, status)}
          onRedeemedSucess={reloadCoupons}
          shouldClearSelected={Boolean(shouldClearSelected) && !wasCleared}
          onClearSelectedHandled={() => setWasCleared(true)}
        />
      ))}
      {STATUS_TABS.map(({ value: status }) => (
        <GiftListView
          key={status}
          {...gifts.ofStatus(status)}
          sortOption={filters.sortOf(status)}
          style={styleOf(OfferTypes.Gift, status)}
          onRedeemedSucess={gifts.reload}
        />
      ))}
    </View>
  );
}

/**
 * Hiding with `display: 'none'` takes a list out of the layout without unmounting it, which is
 * what keeps its state.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  list: { flex: 1 },
  hidden: { display: 'none' },
});
