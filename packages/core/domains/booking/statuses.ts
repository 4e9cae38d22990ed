import type { ParkingBookingStatus, ValetParkingBookingStatus } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { lookUp } from '../../analytics/lookUp';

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

interface StatusMeaning {
  payment: 'paid' | 'unpaid' | 'open';
  isChangeable?: boolean;
}

/**
 * What each status means to the driver. While a payment is open nothing may be changed: that would let go of the space
 * that is being paid for.
 */
const MEANINGS: Record<ValetParkingBookingStatus, StatusMeaning> = {
  VALID: { payment: 'paid', isChangeable: true },
  UPDATE_BOOKING: { payment: 'paid', isChangeable: true },
  CHECKED_IN: { payment: 'paid' },
  WALKED_IN: { payment: 'paid' },
  CHECKED_OUT: { payment: 'paid' },
  NO_SHOW: { payment: 'paid' },
  FAILED: { payment: 'unpaid' },
  CANCELLED: { payment: 'unpaid' },
  PAYMENT_PENDING: { payment: 'open' },
};

/** Open until the backend has given a final status that this version knows. */
export const paymentOutcomeOf = (booking?: { status?: string }) =>
  lookUp(MEANINGS, booking?.status)?.payment ?? 'open';

export const isChangeableStatus = (status?: string) => lookUp(MEANINGS, status)?.isChangeable ?? false;
