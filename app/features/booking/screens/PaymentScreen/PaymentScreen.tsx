import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import {
  generatePaymentParams,
  getPostPaymentParamString,
  PAYMENT_FORM_URL,
  paymentStatusOf,
} from '@tarvo/core/domains/booking/payment';
import { PAYMENT_LANG_MAPPER } from '@tarvo/core/language/languages';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { WebView } from '@tarvo/platform/webView';
import { PageProgressBar } from '@tarvo/ui/atoms/PageProgressBar';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The gateway's own pages. The screen that opened it decides what an outcome leads to, and removes it. */
export function PaymentScreen({ route }: ScreenProps<'PaymentScreen'>) {
  const { paymentInfo, onPaymentSuccess, onPaymentFail, onPaymentClose } = route.params;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { bottom } = useCachedSafeAreaInsets();
  const [progress, setProgress] = useState(0);
  const [isLost, setIsLost] = useState(false);
  const hasReported = useRef(false);

  useLogPageEvent({ pageName: 'ParkingPaymentScreen', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({ onHeaderLeftButtonPress: () => onPaymentClose?.() });

  function shouldStartLoad(url: string) {
    const status = paymentStatusOf(url);
    const report = lookUp(
      { success: onPaymentSuccess, failed: onPaymentFail, canceled: onPaymentFail },
      status,
    );
    if (report && !hasReported.current) {
      hasReported.current = true;
      report();
    }
    return !status;
  }

  // The order may have gone out, so it is not sent again: the landing knows or asks what became of it. Nor may the page
  // before stay in sight, as on iOS, where it could be sent once more.
  const gateway = { data: undefined, error: isLost, isLoading: false, refetch: () => onPaymentClose?.() };

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <Answered by={[gateway]}>
        <PageProgressBar progress={progress} />
        <WebView
          label={t('payment_page_label')}
          source={{
            uri: PAYMENT_FORM_URL,
            method: 'POST',
            headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
            body: getPostPaymentParamString(
              generatePaymentParams(paymentInfo, PAYMENT_LANG_MAPPER[language]),
            ),
          }}
          scalesPageToFit={false}
          shouldStartLoad={shouldStartLoad}
          onProgress={(event) => setProgress(event.progress)}
          onError={() => setIsLost(true)}
        />
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
});
