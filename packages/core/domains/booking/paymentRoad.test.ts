/*
 * Tabulates the outcome for each pairing of the gateway's word with the booking's status. A
 * settled status overrules the gateway, and an open or missing one leaves the word to decide. With
 * an earlier booking given, a valid status counts as paid only if the change count has risen.
 */
import { outcomeOf } from './paymentRoad';

const [PAID, FAILED] = [true, false];

test.each([
  [PAID, { status: 'VALID' }, undefined, 'paid'],
  [PAID, { status: 'PAYMENT_PENDING' }, undefined, 'unconfirmed'],
  [PAID, undefined, undefined, 'unconfirmed'],
  [PAID, { status: 'FAILED' }, undefined, 'unpaid'],
  [PAID, { status: 'VALID', change: 1 }, { change: 0 }, 'paid'],
  [PAID, { status: 'VALID', change: 0 }, { change: 0 }, 'unconfirmed'],
  [FAILED, { status: 'VALID' }, undefined, 'paid'],
  [FAILED, { status: 'PAYMENT_PENDING' }, undefined, 'refused'],
  [FAILED, undefined, undefined, 'refused'],
  [FAILED, { status: 'FAILED' }, undefined, 'unpaid'],
  [FAILED, { status: 'VALID', change: 1 }, { change: 0 }, 'paid'],
  [FAILED, { status: 'VALID', change: 0 }, { change: 0 }, 'unpaid'],
])(
  'a payment that the gateway calls paid (%s), whose booking reads %j and was %j, is %s',
  (isCalledPaid, booking, booked, outcome) => expect(outcomeOf(isCalledPaid, booking, booked)).toBe(outcome),
);
