/*
 * Turns a battery level into its display colour by way of the status from getBatteryLevelStatus,
 * so the thresholds are kept there and not here.
 */
import { BatteryLevelStatus, getBatteryLevelStatus } from '@tarvo/core/domains/tags/batteryLevel';
import { COLORS } from '@tarvo/ui/tokens/colors';

const BATTERY_COLORS = {
  [BatteryLevelStatus.Good]: COLORS.luggoProBatteryGreen,
  [BatteryLevelStatus.Medium]: COLORS.luggoProBatteryYellow,
  [BatteryLevelStatus.Low]: COLORS.luggoProBatteryRed,
  [BatteryLevelStatus.None]: COLORS.mediumGray,
};

export const batteryColor = (level: number) => BATTERY_COLORS[getBatteryLevelStatus(level)];
