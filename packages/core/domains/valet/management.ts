/*
 * Decides whether a valet booking can still be changed directly and prepares its status history
 * for display. Status and drop-off time are combined into one closeness flag, whose opposite is
 * handed to the shared rules on allowed changes. The history is handled separately, by comparing
 * each record with all the others, so records with equal times get equal marks.
 */
import type { BookingStatusRecord, ValetParkingBooking, ValetParkingBookingStatus } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { addHours } from '../../dates/arithmetic';
import { convertDateStringToDate } from '../../dates/parsing';
import { allowedChangesOf } from '../booking/changes';

/**
 * A drop-off exactly 24 hours ahead is not yet close. The comparison in isCloseToTime is negated,
 * so an entry time that yields no valid date counts as close.
 */
const NOTICE_HOURS = 24;

export const isCarHandedOver = (status?: ValetParkingBookingStatus) =>
  status === 'CHECKED_IN' || status === 'WALKED_IN';

/** Then it can only be changed by an enquiry. */
export const isCloseToTime = ({ status, entryDateTime }: ValetParkingBooking) =>
  isCarHandedOver(status) || !(convertDateStringToDate(entryDateTime) >= addHours(Date.now(), NOTICE_HOURS));

export const allowedValetChangesOf = (booking: ValetParkingBooking) =>
  allowedChangesOf(booking, !isCloseToTime(booking));

/**
 * A status without an entry, such as NO_SHOW, gets an undefined text, but its record stays in the
 * timeline.
 */
const STATUS_TEXTS: Partial<Record<ValetParkingBookingStatus, TranslationKey>> = {
  VALID: 'valet_parking_manage_booking_status_confirmed',
  CANCELLED: 'valet_parking_manage_booking_status_cancel',
  UPDATE_BOOKING: 'valet_parking_manage_booking_status_updated',
  CHECKED_IN: 'valet_parking_manage_booking_status_checked_in',
  WALKED_IN: 'valet_parking_manage_booking_status_walk_in',
  CHECKED_OUT: 'valet_parking_manage_booking_status_checked_out',
};

/** In the order given. The times are "YYYYMMDDHHmmss", so they compare as texts. */
export const timelineOf = (records: BookingStatusRecord[]) =>
  records.map(({ status, time }) => ({
    time,
    text: STATUS_TEXTS[status],
    isLatest: records.every((other) => other.time <= time),
    showsDate: records.find((other) => other.time.slice(0, 8) === time.slice(0, 8))?.time === time,
  }));
