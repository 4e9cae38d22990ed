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
  const { paymentInfo, onPaymentSuccess, onPaymentFail, onPaymentLost, onPaymentClose } = route.params;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { bottom } = useCachedSafeAreaInsets();
  const [progress, setProgress] = useState(0);
  const [lost, setLost] = useState<'first page' | 'outcome'>();
  const hasShownPage = useRef(false);
  const hasReported = useRef(false);

  useLogPageEvent({ pageName: 'ParkingPaymentScreen', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({ onHeaderLeftButtonPress: () => onPaymentClose?.() });

  function shouldStartLoad(url: string) {
    const status = paymentStatusOf(url);
    const report = lookUp(
      { success: onPaymentSuccess, failed: onPaymentFail, canceled: onPaymentFail },
      status,
    );
    if (report) reportOnce(report);
    return !status;
  }

  function reportOnce(report?: () => void) {
    if (hasReported.current) return;
    hasReported.current = true;
    report?.();
  }

  function onError() {
    setLost(hasShownPage.current ? 'outcome' : 'first page');
    if (hasShownPage.current) reportOnce(onPaymentLost);
  }

  // The order is posted again only if the gateway has shown no page: otherwise it may be paid. Nor may the page before stay
  // in sight, as on iOS, where it could be sent once more.
  const gateway = {
    data: undefined,
    error: lost === 'first page',
    isLoading: lost === 'outcome',
    refetch() {
      hasShownPage.current = false;
      setLost(undefined);
    },
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <Answered by={[gateway]}>
        <PageProgressBar progress={progress} />
        <WebView
          label={t('payment_page_label')}
          source={{
            uri: PAYMENT_FORM_URL,
            method: 'POST',
            body: getPostPaymentParamString(
              generatePaymentParams(paymentInfo, PAYMENT_LANG_MAPPER[language]),
            ),
          }}
          scalesPageToFit={false}
          shouldStartLoad={shouldStartLoad}
          onProgress={(event) => setProgress(event.progress)}
          onNavigation={({ url, hasArrived }) => {
            // The card can be sent off before all of the first page has arrived.
            hasShownPage.current ||= hasArrived || url !== PAYMENT_FORM_URL;
          }}
          onError={onError}
        />
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
});
