/*
 * Puts the settings page together from the language, biometric and notification sections. The
 * screen owns whether the language picker is open, and that state also decides whether the
 * notification section or a closing overlay is drawn. Push settings are obtained here and passed
 * down. Each return to the foreground sets up the notification handlers again.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useNotification } from '@tarvo/core/domains/notifications/notificationContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { isBiometricPermissionRequestedAtom } from '@tarvo/core/startup/startupAtoms';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BiometricSection } from './BiometricSection';
import { LanguageSection } from './LanguageSection';
import { logAction } from './logAction';
import { NotificationSection } from './NotificationSection';
import { usePushSettings } from './usePushSettings';

export function SettingsScreen() {
  const { t } = useSprintfTranslation();
  const { setupNotificationHandlers } = useNotification();
  const [contentStyle] = usePageContainerFloatingButtonLayout();
  // Biometrics get a section only on iOS, and only once the app has asked for them.
  const hasUsedBiometrics = useAtomValue(isBiometricPermissionRequestedAtom);
  // Called here and not in NotificationSection, which unmounts while the picker is open: the last
  // confirmed settings and a save under way thus outlive it.
  const pushSettings = usePushSettings();
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  useHeaderNavigationV2({
    headerTitle: t('settings_title'),
    headerLeftButtonTestID: TEST_IDS.settingsPage.SETTINGS_BACK_BUTTON,
  });

  // The user may be back from allowing notifications in the system settings. This never prompts.
  useOnForeground(() => {
    logAction('setupNotificationManually from SettingsScreen (app to foreground)');
    void setupNotificationHandlers(true, true);
  });

  // Reached only through the overlay; LanguageSection reports its own opening and closing through
  // onOpenChange.
  function closePicker() {
    logAction('Pressed overlay to close picker');
    setIsPickerOpen(false);
  }

  return (
    <PageContainer contentContainerStyle={[styles.content, contentStyle]}>
      <LanguageSection isOpen={isPickerOpen} onOpenChange={setIsPickerOpen} />
      {isIOS() && hasUsedBiometrics && <BiometricSection />}
      {isPickerOpen ? (
        <Pressable
          role="button"
          aria-label={t('close_button')}
          style={styles.overlay}
          onPress={closePicker}
        />
      ) : (
        <NotificationSection {...pushSettings} />
      )}
    </PageContainer>
  );
}

/**
 * absoluteFill takes the overlay out of the layout and stretches it over the container, so a press
 * beside the picker can close it.
 */
const styles = StyleSheet.create({
  content: { gap: SPACINGS.c32 },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1 },
});
