import type { ParkingBooking, ParkingBookingStatus, ValetParkingBookingStatus } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { lookUp } from '../../analytics/lookUp';
import { isDateWithinHours } from '../../dates/comparisons';
import { convertDateStringToDate } from '../../dates/parsing';

/** What a hold asks of the app once the booking's details are stored. */
export const HoldSpaceResultCode = {
  NewBooking: 200,
  Refund: 500,
  ExtraPayment: 600,
  NoPayment: 700,
} as const;

export const PARKING_STATUS_TRANSLATIONS: Record<ParkingBookingStatus, TranslationKey> = {
  VALID: 'parking_booking_status_valid',
  CANCELLED: 'parking_booking_status_canceled',
  FAILED: 'parking_booking_status_payment_failed',
  PAYMENT_PENDING: 'parking_booking_status_payment_pending',
};

export const VALET_PARKING_STATUS_TRANSLATIONS: Record<ValetParkingBookingStatus, TranslationKey> = {
  VALID: 'valet_parking_booking_status_confirmed',
  CANCELLED: 'valet_parking_booking_status_cancelled',
  FAILED: 'valet_parking_booking_status_payment_failed',
  PAYMENT_PENDING: 'valet_parking_booking_status_payment_pending',
  UPDATE_BOOKING: 'valet_parking_booking_status_updated',
  CHECKED_IN: 'valet_parking_booking_status_checked_in',
  WALKED_IN: 'valet_parking_booking_status_walk_in',
  CHECKED_OUT: 'valet_parking_booking_status_checked_out',
  NO_SHOW: 'valet_parking_booking_status_no_show',
};

const PAYMENT_OUTCOMES: Record<ValetParkingBookingStatus, 'paid' | 'unpaid' | 'open'> = {
  VALID: 'paid',
  UPDATE_BOOKING: 'paid',
  CHECKED_IN: 'paid',
  WALKED_IN: 'paid',
  CHECKED_OUT: 'paid',
  NO_SHOW: 'paid',
  FAILED: 'unpaid',
  CANCELLED: 'unpaid',
  PAYMENT_PENDING: 'open',
};

/** Open until the backend has given a final status that this version knows. */
export const paymentOutcomeOf = (booking?: { status?: string }) =>
  lookUp(PAYMENT_OUTCOMES, booking?.status) ?? 'open';

const NOTICE_HOURS = 24;

export function allowedChangesOf(booking?: ParkingBooking) {
  const isInTime =
    !!booking && !isDateWithinHours(convertDateStringToDate(booking.entryDateTime), NOTICE_HOURS);
  return {
    canModify: isInTime && booking.change === 0,
    canCancel: isInTime && booking.status !== 'CANCELLED',
  };
}
