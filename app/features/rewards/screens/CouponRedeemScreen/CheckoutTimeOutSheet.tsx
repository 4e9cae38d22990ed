/*
 * Asks what to do when the checkout has expired: go on with the code or leave for the rewards
 * page. Both buttons log the answer and ask the owner to hide the sheet. Polling is not restarted
 * here but is left to the owner's onDismiss.
 */
import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

interface CheckoutTimeOutSheetProps {
  isVisible: boolean;
  onHide(): void;
  /** The sheet has gone, whichever way. */
  onDismiss(): void;
}

export function CheckoutTimeOutSheet({ isVisible, onHide, onDismiss }: CheckoutTimeOutSheetProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  // The button name goes to the crash log, the selected label to analytics. Hiding comes last, and
  // it is the owner that changes isVisible.
  function answer(button: string, selected: string) {
    logUserAction(`Pressed "${button}" button`, 'CouponRedeemScreen');
    logTap('couponCheckoutExpired', { selected });
    onHide();
  }

  const refresh = () => answer('Refresh', TAP_TAGGING_PARAMS_MAPPING.couponCheckoutExpiredGotIt);

  function cancel() {
    answer('Cancel', TAP_TAGGING_PARAMS_MAPPING.couponCheckoutExpiredCancel);
    // shouldClearSelected tells the rewards page to drop the picked coupons, which going back
    // alone would not do.
    navigation.navigate('MyRewardScreen', { shouldClearSelected: true });
  }

  return (
    <CustomBottomSheetModal
      visible={isVisible}
      onDismiss={onDismiss}
      title={t('coupon_checkout_timeout_header')}
      message={t('coupon_checkout_renew_code_subtitle')}
      buttons={[
        { children: t('coupon_checkout_got_it_button'), onPress: refresh },
        { children: t('generic_cancel'), variant: 'secondaryWhite', onPress: cancel },
      ]}
    />
  );
}
