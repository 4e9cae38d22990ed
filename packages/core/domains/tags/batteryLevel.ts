/**
 * Grades a battery level: from 70 good, from 41 medium, from 0 low, and none when it is missing or
 * negative.
 */
export enum BatteryLevelStatus {
  Good,
  Medium,
  Low,
  None,
}

/**
 * Highest first, because the first threshold reached wins.
 */
const THRESHOLDS = [
  { from: 70, status: BatteryLevelStatus.Good },
  { from: 41, status: BatteryLevelStatus.Medium },
  { from: 0, status: BatteryLevelStatus.Low },
];

export const getBatteryLevelStatus = (level?: number | null) =>
  THRESHOLDS.find(({ from }) => (level ?? Number.NaN) >= from)?.status ?? BatteryLevelStatus.None;
