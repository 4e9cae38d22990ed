import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { type Coupon, couponKey } from '@tarvo/core/domains/rewards/coupon';
import { loadCouponByOfferId } from '@tarvo/core/domains/rewards/loadCoupons';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { HtmlDescriptionView } from '@tarvo/ui/organisms/Html/HtmlDescriptionView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CouponCard } from '../../components/CouponCard';

export function CouponTermsAndConditionsScreen({ route }: ScreenProps<'CouponTermsAndConditionsScreen'>) {
  const navigation = useTypedNavigation();
  const { coupon: givenCoupon, offerId } = route.params;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const logTap = useLogTap();
  const paddingBottom = useBottomClearance();
  const [foundCoupon, setFoundCoupon] = useState<Coupon>();
  const coupon = givenCoupon ?? foundCoupon;
  const eventParams = { coupon_id: coupon ? couponKey(coupon) : (offerId ?? '') };

  useEffect(() => {
    if (givenCoupon || offerId === undefined) return;
    let isWanted = true;
    void loadCouponByOfferId(offerId, language)
      .catch(() => undefined)
      .then((found) => isWanted && (found ? setFoundCoupon(found) : navigation.goBack()));
    return () => {
      isWanted = false;
    };
  }, [givenCoupon, offerId, language, navigation]);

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

  if (!coupon) return <LoadingSpinner />;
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
