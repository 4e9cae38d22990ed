import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

interface CheckoutTimeOutSheetProps {
  isVisible: boolean;
  onHide(): void;
  onRefresh(): void;
}

export function CheckoutTimeOutSheet({ isVisible, onHide, onRefresh }: CheckoutTimeOutSheetProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function answer(button: string, selected: string) {
    logUserAction(`Pressed "${button}" button`, 'CouponRedeemScreen');
    logTap('couponCheckoutExpired', { selected });
    onHide();
  }

  function refresh() {
    answer('Refresh', TAP_TAGGING_PARAMS_MAPPING.couponCheckoutExpiredGotIt);
    onRefresh();
  }

  function cancel() {
    answer('Cancel', TAP_TAGGING_PARAMS_MAPPING.couponCheckoutExpiredCancel);
    navigation.navigate('MyRewardScreen', { shouldClearSelected: true });
  }

  return (
    <CustomBottomSheetModal
      visible={isVisible}
      onDismiss={onHide}
      title={t('coupon_checkout_timeout_header')}
      message={t('coupon_checkout_renew_code_subtitle')}
      buttons={[
        // The sheet takes presses while it slides away, and a second one would start a second poll.
        { children: t('coupon_checkout_got_it_button'), throttleMs: 1_000, onPress: refresh },
        { children: t('generic_cancel'), variant: 'secondaryWhite', onPress: cancel },
      ]}
    />
  );
}
