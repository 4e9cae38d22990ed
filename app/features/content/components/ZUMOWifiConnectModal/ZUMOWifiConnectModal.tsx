/*
 * Draws the airport Wi-Fi set-up as a full-screen gradient with a picture, a heading, a text and
 * one or two buttons. The hook useWifiSetUp owns the flow: it hands over the current step, and
 * this component renders that step without knowing which one it is. Button presses go back into
 * the hook, which changes its state and so brings in the next step. The loading state and the
 * permission banner come from the same hook.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { ErrorBanner } from '@tarvo/ui/molecules/ErrorBanner';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useWifiSetUp } from './useWifiSetUp';

const IDS = TEST_IDS.stayConnectedZUMO.wifiConnectModal;

export function ZUMOWifiConnectModal() {
  const { t } = useSprintfTranslation();
  // The step holds translation keys and handlers, not finished text, so the wording is looked up
  // here on render. Its secondary button is optional and is present only on the introduction step.
  const { step, isJoining, isPermissionErrorShown, hidePermissionError } = useWifiSetUp();
  const { primary, secondary } = step;
  const { bottom } = useCachedSafeAreaInsets();
  useLogPageEvent({ pageName: 'connectedWifiScreen', firebase: { eventType: 'screen' } });

  // Titles may hold a backslash followed by the letter n as two plain characters; replaceAll turns
  // that pair into a real line break. The body text gets no such treatment. The bottom inset is
  // added to the padding to keep the buttons clear of the system area.
  return (
    <LinearGradient
      testID={IDS.WIFI_CONNECT_MODAL_VIEW}
      colors={GRADIENTS.defaultBackgroundGradient}
      style={styles.fill}
    >
      <Picture testID={IDS.WIFI_GRAPHIC} name="wifiGraphic/wifiGraphic" style={styles.graphic} />
      <View style={[styles.content, { paddingBottom: bottom + SPACINGS.c20 }]}>
        <Divider color={COLORS.white} width={SAFE_HAIRLINE_WIDTH} />
        <Typography testID={IDS.HEADER_TEXT} role="heading" variant="header6" style={styles.title}>
          {t(step.titleKey).replaceAll('\\n', '\n')}
        </Typography>
        <Typography testID={IDS.DESCRIPTION_TEXT} variant="body2" style={styles.fill}>
          {t(step.bodyKey)}
        </Typography>
        <View testID={IDS.BUTTON_CONTAINER} style={styles.buttons}>
          <PillButton
            testID={IDS.INTRODUCTION_YES_BUTTON}
            variant="primaryWhite"
            isCompact={false}
            isLoading={isJoining}
            onPress={primary.onPress}
          >
            {t(primary.labelKey)}
          </PillButton>
          {secondary && (
            <PillButton
              testID={IDS.INTRODUCTION_NO_BUTTON}
              variant="secondaryWhite"
              isCompact={false}
              onPress={secondary.onPress}
            >
              {t(secondary.labelKey)}
            </PillButton>
          )}
        </View>
      </View>
      {isPermissionErrorShown && (
        <ErrorBanner
          testID={IDS.ERROR_BANNER}
          message={t('wifi_connect_settings_permission_error_message')}
          fontVariant="navigationBarSubtitle"
          onHide={hidePermissionError}
        />
      )}
    </LinearGradient>
  );
}

/**
 * The description also uses fill, so it takes the spare height and pushes the buttons to the
 * bottom. The graphic is absolute and comes before the content in the tree, so the text and
 * buttons are painted over it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, paddingHorizontal: SPACINGS.c20 },
  graphic: { position: 'absolute', bottom: 95, start: SPACINGS.c40 },
  title: { marginTop: SPACINGS.c40, marginBottom: SPACINGS.c50 },
  buttons: { gap: SPACINGS.c20 },
});
