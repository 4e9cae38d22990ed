/*
 * Runs the redemption of picked coupons at the till, joining the checkout logic to the page, the
 * expiry sheet, the header and the analytics. Opening it starts the checkout. A scan replaces the
 * content with a waiting animation, a burn tells the opener and may close the page, and an expiry
 * brings up the sheet, whose dismissal polls again.
 */
import type { EventType } from '@tarvo/core/analytics/eventNames';
import { useLogPageEvent, useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { pickedEntries } from '@tarvo/core/domains/rewards/couponSelection';
import { couponPriceText } from '@tarvo/core/domains/rewards/rewardTexts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { LoadingAnimation } from '@tarvo/ui/atoms/LoadingAnimation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { CheckoutContent } from './CheckoutContent';
import { CheckoutTimeOutSheet } from './CheckoutTimeOutSheet';
import { useCouponCheckout } from './useCouponCheckout';

const IDS = TEST_IDS.redeemPage.couponRedeemPage;

export function CouponRedeemScreen({ route }: ScreenProps<'CouponRedeemScreen'>) {
  const navigation = useTypedNavigation();
  const { info, onCompleteRedeem } = route.params;
  const { t } = useSprintfTranslation();
  const { logButtonClick } = useTrackingHelper();
  const [isTimedOut, onTimeOut, hideTimeOut] = useCustomBottomSheetModal();

  // Each picked entry becomes first id, price text and pieces, and the entries are joined by
  // commas. Two pieces of a coupon with ids 71 and 72 read as 71, the price text and 2 with bars
  // between: one id stands for the whole entry.
  const eventParams = {
    selected_coupons: pickedEntries(info)
      .map(({ coupon, pieces }) => [coupon.ids[0], couponPriceText(t, coupon.faceValue), pieces].join('|'))
      .join(', '),
  };
  const report = (buttonName: string, eventType: EventType) =>
    logButtonClick({ buttonName, firebase: { eventType, eventParams } });

  const { code, isWaiting, hasError, pollAgain } = useCouponCheckout(info, {
    onTimeOut,
    onScanned: () => report('couponCheckoutProceed', 'tap'),
    onBurnt(isOpen) {
      // The opener is told first and whatever isOpen says, since the coupons are used either way.
      onCompleteRedeem?.();
      report('couponCheckoutSuccess', 'success');
      // Going back without this check could close a different page when the burn is reported with
      // isOpen false.
      if (isOpen) navigation.goBack();
    },
  });

  /** The code is on the screen again, so a till that scans it must be noticed. */
  function resume() {
    // The sheet can go away without a button press, in which case onHide has not run and the flag
    // would still be set.
    hideTimeOut();
    pollAgain();
  }

  useLogPageEvent({ pageName: 'couponCheckout', firebase: { eventType: 'screen', eventParams } });
  useHeaderNavigationV2({
    headerTitle: t('coupon_checkout_title'),
    headerLeftButtonType: 'close',
    headerLeftButtonTestID: IDS.headerLeftButtonTestID,
    onHeaderLeftButtonPress() {
      // Closing is reported before leaving; the hook then ends the checkout as the page unmounts.
      report('couponCheckoutClose', 'tap');
      navigation.goBack();
    },
  });

  return (
    <View style={styles.screen} testID={IDS.MAIN_CONTAINER}>
      {isWaiting ? (
        <View style={styles.waiting}>
          <LoadingAnimation size={80} />
        </View>
      ) : (
        <CheckoutContent selection={info} code={code} hasError={hasError} />
      )}
      <CheckoutTimeOutSheet isVisible={isTimedOut} onHide={hideTimeOut} onDismiss={resume} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white90 },
});
