/*
 * Works out which enquiries a booking's status allows and builds the request body for the one the
 * driver picks.
 */
import type { ValetParkingBookingStatus } from '@tarvo/api/records';
import { type Stay, wireTimesOf } from '../booking/bookingWindow';
import { isChangeableStatus } from '../booking/statuses';
import { isCarHandedOver } from './management';

/** What a driver can choose. Both amendments travel as "AMEND_TIME". */
export type EnquiryType = 'AMEND_DROPOFF_OR_PICKUP_TIME' | 'AMEND_PICKUP_TIME' | 'CANCEL_BOOKING' | 'OTHER';

export function enquiryChoicesOf(status?: ValetParkingBookingStatus): EnquiryType[] {
  const always = ['CANCEL_BOOKING', 'OTHER'] as const;
  // The order matters: a changeable booking is offered both times before the handed-over test is
  // reached. A status that passes neither test, such as CANCELLED, leaves only the two general
  // choices.
  if (isChangeableStatus(status)) return ['AMEND_DROPOFF_OR_PICKUP_TIME', ...always];
  return isCarHandedOver(status) ? ['AMEND_PICKUP_TIME', ...always] : [...always];
}

/** The message goes as typed: people read it. */
export function enquiryBodyOf(type: EnquiryType, message: string, stay: Stay) {
  const { entryDateTime: amendEnterDate, exitDateTime: amendExitDate } = wireTimesOf(stay);
  // Only the first and last bodies carry the message, so text typed for a pick-up amendment or a
  // cancellation is not sent. `as const` keeps each messageType a literal type.
  const bodies = {
    AMEND_DROPOFF_OR_PICKUP_TIME: { messageType: 'AMEND_TIME', message, amendEnterDate, amendExitDate },
    AMEND_PICKUP_TIME: { messageType: 'AMEND_TIME', amendExitDate },
    CANCEL_BOOKING: { messageType: 'CANCEL_BOOKING' },
    OTHER: { messageType: 'OTHER', message },
  } as const;
  return bodies[type];
}
