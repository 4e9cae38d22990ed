/*
 * Ties traffic, parking and valet parking statuses to palette colours; the valet table starts from
 * the parking one, so a colour changed there changes in both.
 */
import { COLORS } from './colors';

/**
 * The contrast test reads this table, so a new colour must reach 4.5 on the page ground.
 */
export const TRAFFIC_CONDITION_COLORS = {
  NO_DELAY: COLORS.noDelayGreen,
  DELAY_TO_AIRPORT: COLORS.qvxOrange,
  DELAY_FROM_AIRPORT: COLORS.luggoProBatteryYellow,
  DELAY_FROM_AND_TO_AIRPORT: COLORS.red,
} as const;

export const PARKING_STATUS_COLORS = {
  VALID: COLORS.green,
  CANCELLED: COLORS.darkGray,
  FAILED: COLORS.red,
  PAYMENT_PENDING: COLORS.qvxOrange,
} as const;

export const VALET_PARKING_STATUS_COLORS = {
  ...PARKING_STATUS_COLORS,
  UPDATE_BOOKING: COLORS.green,
  CHECKED_IN: COLORS.primaryColor,
  WALKED_IN: COLORS.primaryColor,
  CHECKED_OUT: COLORS.darkBlue,
  NO_SHOW: COLORS.darkGray,
} as const;
