/*
 * Introduces the registration with a heading and a picture, and leads on to the QR code scanner.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoRegisterScanIntroductionScreen() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // The hook sets the header title and also returns the navigation object, which scan uses to move
  // on.
  const navigation = useHeaderNavigationV2({ headerTitle: t('luggo_register_intro_title') });
  useLogPageEvent({ pageName: 'luggoRegister', firebase: { eventType: 'screen' } });

  // The tap is logged first, while this screen is still in front. Navigating, rather than
  // replacing, leaves the introduction in the stack, so going back from the scanner returns to it.
  function scan() {
    logTap('luggoRegisterIntroScanTap');
    navigation.navigate('LuggoRegisterScanQRCodeScreen');
  }

  return (
    <ActionPage
      contentContainerStyle={styles.page}
      action={{
        children: t('luggo_register_intro_button_scan'),
        onPress: scan,
        testID: TEST_IDS.LuggoTrackMyBaggagePage.luggoRegisterScanIntroductionScreen.CONTINUE_BUTTON,
      }}
    >
      <Typography role="heading" variant="header3" style={styles.heading}>
        {t('luggo_register_intro_header')}
      </Typography>
      <Picture name="icLuggoGraphic/icLuggoGraphic" width={250} height={348} />
    </ActionPage>
  );
}

/**
 * The children are centred across the page by alignItems, so the picture keeps its fixed 250 by
 * 348 size instead of being stretched.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACINGS.c32 },
  heading: { textAlign: 'center', marginTop: SPACINGS.c20 },
});
