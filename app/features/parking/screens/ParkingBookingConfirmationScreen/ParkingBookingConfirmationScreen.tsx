import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { PAGE_IDS } from '@tarvo/core/content/ids/pages';
import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ActionPage } from '../../components/ActionPage';
import { ResultMessage } from '../../components/ResultMessage';
import { useLogTap } from '../../hooks/useLogTap';
import { ParkingBookingConfirmationInfoView } from './ParkingBookingConfirmationInfoView';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.resultView;

export function ParkingBookingConfirmationScreen({ route }: ScreenProps<'ParkingBookingConfirmationScreen'>) {
  const { info, bookingRefNo, onConfirmClose } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { bottom } = useCachedSafeAreaInsets();

  useLogPageEvent({
    pageName: 'parkBookingPaymentSuccess',
    firebase: { eventType: 'screen', eventParams: { bookingReferenceNumber: bookingRefNo } },
  });
  useHeaderNavigationV2({
    onHeaderLeftButtonPress: () => onConfirmClose?.(),
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
  });

  function finish() {
    logTap('paymentResultScreenSuccessDone');
    onConfirmClose?.();
  }

  return (
    <ActionPage
      hasContentPadding={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + (isIOS() ? 90 : 100) }]}
      testID={IDS.PAYMENT_SUCCESS_SCROLL_VIEW}
      action={{ children: t('generic_done'), onPress: finish, testID: IDS.PAYMENT_SUCCESS_BUTTON }}
    >
      <ResultMessage image="icPaymentSuccess/icPaymentSuccess" title={t('payment_result_title_success')} />
      <ParkingBookingConfirmationInfoView info={info} />
    </ActionPage>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c20, paddingHorizontal: SPACINGS.c20 } });
