/*
 * Shows one coupon with its terms. The coupon is either handed over in the route or looked up by
 * offer id among the member's coupons. Until it is known, the page shows the state of that query,
 * and if the query succeeds without a match, the page goes back.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { CouponStatus, couponKey } from '@tarvo/core/domains/rewards/coupon';
import { useCoupons } from '@tarvo/core/domains/rewards/useCoupons';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { HtmlDescriptionView } from '@tarvo/ui/organisms/Html/HtmlDescriptionView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CouponCard } from '../../components/CouponCard';

export function CouponTermsAndConditionsScreen({ route }: ScreenProps<'CouponTermsAndConditionsScreen'>) {
  const navigation = useTypedNavigation();
  const { coupon: givenCoupon, offerId } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const paddingBottom = useBottomClearance();
  // The flag is false when the route already brought a coupon, as the list is then not needed.
  const [coupons, query] = useCoupons(!givenCoupon);
  // Both sides are turned into strings because the route may carry the id as a number or as text:
  // 42 and "42" are the same offer.
  const offered = coupons?.filter((held) => String(held.offerId) === String(offerId));
  // Several coupons can belong to one offer, so an active one is preferred; failing that, the
  // first of them is shown whatever its status.
  const coupon = givenCoupon ?? offered?.find(({ status }) => status === CouponStatus.Active) ?? offered?.[0];
  // Waits for success, so a loading or failed query does not close the page.
  const isMissing = !coupon && query.isSuccess;
  const eventParams = { coupon_id: coupon ? couponKey(coupon) : (offerId ?? '') };

  // Navigation is a side effect and must not happen during rendering.
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);

  // The page name stays undefined until there is a coupon, so the view is not named before its
  // coupon id is known.
  useLogPageEvent({
    pageName: coupon && 'couponDetailScreen',
    firebase: { eventType: 'screen', eventParams },
  });
  useHeaderNavigationV2({
    headerTitle: t('coupon_my_coupon_title'),
    headerLeftButtonTestID: TEST_IDS.myRewardsPage.CouponTermsAndConditionsScreen.headerLeftButtonTestID,
    onHeaderLeftButtonPress() {
      logTap('couponDetailScreenClose', eventParams);
      navigation.goBack();
    },
  });

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!coupon)
    return (
      <Answered by={[query]}>
        <LoadingSpinner />
      </Answered>
    );
  return (
    <PageContainer contentContainerStyle={{ paddingBottom }}>
      <CouponCard coupon={coupon} />
      <Typography role="heading" variant="header3" style={styles.heading}>
        {coupon.name || t('coupon_cash_voucher_header')}
      </Typography>
      <Typography role="heading" variant="button2" style={styles.heading}>
        {t('coupon_terms_conditions_header')}
      </Typography>
      <HtmlDescriptionView content={coupon.termCondition ?? ''} style={styles.terms} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: SPACINGS.c20 },
  terms: { paddingHorizontal: 0 },
});
