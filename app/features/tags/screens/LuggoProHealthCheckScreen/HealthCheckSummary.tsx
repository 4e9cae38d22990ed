/*
 * Lists the result of each system check under the time of the run, in a section that can be folded
 * away. The steps come from LUGGO_PRO_SYSTEM_CHECK_STEPS and their results from states, matched by
 * position, so both must have the same order. It keeps only the open or closed state of the
 * section.
 */
import type { LuggoProSystemCheckType } from '@tarvo/core/domains/tags/pro/systemCheck';
import { LUGGO_PRO_SYSTEM_CHECK_STEPS } from '@tarvo/core/domains/tags/pro/systemCheck';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { CollapsibleSection } from '@tarvo/ui/molecules/CollapsibleSection/CollapsibleSection';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HealthCheckState } from './healthCheckState';

/**
 * Being a full Record, this fails to compile when a check type is added without a name.
 */
const STEP_NAMES: Record<LuggoProSystemCheckType, TranslationKey> = {
  flash: 'luggo_pro_health_check_step_flash_memory',
  gps: 'luggo_pro_health_check_step_gps_module',
  gSensor: 'luggo_pro_health_check_step_g_sensor',
  pressureSensor: 'luggo_pro_health_check_step_pressure_sensor',
  sigfox: 'luggo_pro_health_check_step_sigfox_chipset',
  battery: 'luggo_pro_health_check_step_battery',
  charger: 'luggo_pro_health_check_step_charger',
  button: 'luggo_pro_health_check_step_power_button',
};

/**
 * The const assertion keeps the icon and label as literal types, as a plain string would not be
 * accepted as a translation key.
 */
const PASSED = {
  icon: 'LuggoPro/ic_luggopro_check_success/ic_lgp_check_success',
  label: 'luggo_pro_step_passed_label',
} as const;
const FAILED = {
  icon: 'LuggoPro/ic_luggopro_check_failed/ic_lgp_check_failed',
  label: 'luggo_pro_step_failed_label',
} as const;

export function HealthCheckSummary({ timestamp, states }: { timestamp: string; states: HealthCheckState[] }) {
  const { t } = useSprintfTranslation();
  // Starts open, so the results are visible without a press.
  const [isExpanded, setIsExpanded] = useState(true);

  return (
    <View style={styles.summary}>
      <Typography variant="small3Gray" style={styles.time}>
        {timestamp}
      </Typography>
      <Divider color={COLORS.separatorGray} />
      <CollapsibleSection
        title={t('luggo_pro_health_check_step_accordion_title')}
        headerTextVariant="button1"
        headerStyle={styles.header}
        hasSeparator={false}
        isExpanded={isExpanded}
        onToggle={setIsExpanded}
      >
        {LUGGO_PRO_SYSTEM_CHECK_STEPS.map((step, index) => {
          // There are just two looks here: a check that is idle, running or has no entry appears
          // as failed. The states should therefore be final before this is shown.
          const { icon, label } = states[index] === 'SUCCESS' ? PASSED : FAILED;
          // The row is read out as one element. Its label joins the step's name to the result,
          // which is otherwise given only by the icon.
          return (
            <View
              key={step}
              accessible
              role="group"
              aria-label={t(label, t(STEP_NAMES[step]))}
              style={styles.step}
            >
              <Typography variant="body4">{t(STEP_NAMES[step])}</Typography>
              <Picture name={icon} size={24} />
            </View>
          );
        })}
      </CollapsibleSection>
    </View>
  );
}

/**
 * The header drops its side padding so that its title lines up with the step rows, which have
 * none.
 */
const styles = StyleSheet.create({
  summary: { alignSelf: 'stretch', gap: SPACINGS.c08 },
  time: { textAlign: 'center' },
  header: { paddingHorizontal: 0 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: SPACINGS.c04,
  },
});
