/*
 * Shows a banner asking for a charge when a tag's battery level is classed as medium or low.
 */
import { BatteryLevelStatus, getBatteryLevelStatus } from '@tarvo/core/domains/tags/batteryLevel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

/**
 * Partial on purpose: a status without an entry yields no text, and so no banner.
 */
const WARNINGS: Partial<Record<BatteryLevelStatus, TranslationKey>> = {
  [BatteryLevelStatus.Medium]: 'luggo_detail_battery_please_charge',
  [BatteryLevelStatus.Low]: 'luggo_detail_battery_low_level',
};

/** A level of 0 means that the tag has not reported one. */
export function BatteryWarning({ level }: { level?: number }) {
  const { t } = useSprintfTranslation();
  // A missing level and 0 both skip the classification, so an unreported level is not announced as
  // a low battery. The banner stays mounted but hidden then.
  const warning = level ? WARNINGS[getBatteryLevelStatus(level)] : undefined;
  return (
    <Announcement
      visible={Boolean(warning)}
      hasUnderline={false}
      messageNumberOfLines={3}
      containerStyle={styles.banner}
    >
      {warning && t(warning)}
    </Announcement>
  );
}

const styles = StyleSheet.create({ banner: { paddingBottom: SPACINGS.c20 } });
