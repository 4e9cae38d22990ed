/*
 * Lays out the end of a payment: a success picture with a title, then the receipt passed in as
 * children, and a Done button that calls `onDone`. It keeps no state and leaves it to the caller
 * where Done leads.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { ResultMessage } from './ResultMessage';

interface ConfirmationPageProps extends PropsWithChildren {
  title: string;
  onDone(): void;
  testIDs: { PAYMENT_SUCCESS_SCROLL_VIEW: string; PAYMENT_SUCCESS_BUTTON: string };
}

/** The page around a receipt. */
export function ConfirmationPage({ title, onDone, testIDs, children }: ConfirmationPageProps) {
  const { t } = useSprintfTranslation();
  const { bottom } = useCachedSafeAreaInsets();
  // The space below the content grows with the safe area: an inset of 34 gives 124 on iOS and 134
  // elsewhere. Without it the end of a long receipt could lie under the button.
  return (
    <ActionPage
      hasContentPadding={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + (isIOS() ? 90 : 100) }]}
      testID={testIDs.PAYMENT_SUCCESS_SCROLL_VIEW}
      action={{ children: t('generic_done'), onPress: onDone, testID: testIDs.PAYMENT_SUCCESS_BUTTON }}
    >
      <ResultMessage image="icPaymentSuccess/icPaymentSuccess" title={title} />
      {children}
    </ActionPage>
  );
}

/**
 * The page's own content padding is switched off above, so the side padding is set here.
 */
const styles = StyleSheet.create({ content: { gap: SPACINGS.c20, paddingHorizontal: SPACINGS.c20 } });
