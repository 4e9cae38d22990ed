/*
 * Shows whether biometrics are available as a switch row, and a press on it opens the system
 * settings. The status is read again on focus and on return to the foreground, because it can
 * change while the user is outside the app.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useBiometric } from '@tarvo/core/device/biometrics/useBiometric';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useCallback } from 'react';
import { Section } from './Section';
import { SystemSwitchRow } from './SwitchRow';

export function BiometricSection() {
  const { t } = useSprintfTranslation();
  const { isBiometricAvailable, refreshBiometricStatus } = useBiometric();

  // useCallback keeps the effect from running again on every render. void drops the return value,
  // since useFocusEffect treats a returned value as its cleanup function.
  useFocusEffect(useCallback(() => void refreshBiometricStatus(), [refreshBiometricStatus]));
  useOnForeground(refreshBiometricStatus);

  return (
    <Section title={t('settings_biometric_header')}>
      <SystemSwitchRow
        label={t('settings_biometric_enable_biometric')}
        value={isBiometricAvailable}
        onPress={openSystemSettings}
      />
      <Divider color={COLORS.separatorGray} />
    </Section>
  );
}
