/*
 * Exercises the booking records through what ends up in storage. A payment whose booking is not
 * yet confirmed starts as unsettled, and settleBooking then lists it, leaves it waiting or marks
 * it as missing, depending on the backend's answer. Car park and valet bookings have separate
 * keys, which matters at logout.
 */
import { HOUR_MS } from '../../dates/units';
import { mmkvStorage } from '../../storage/mmkvStorage';
import { clearLocalUserData } from '../member/login/clearLocalUserData';
import {
  addParkingBookingRecord,
  addUnsettledBooking,
  addValetParkingBookingRecord,
  settleBooking,
} from './bookingRecords';

const record = { bookRefNo: 'CP1', emailAddress: 'ida@example.test' };
const stored = (key: string) => JSON.parse(mmkvStorage.getItem(key) ?? '');

test('adds to the records of earlier runs, skipping only an exact repeat', () => {
  // Differing capitals in the address make this another record, so it is added, while the equal
  // copy after it is not. The list ends at two.
  const inCapitals = { ...record, emailAddress: 'IDA@example.test' };
  mmkvStorage.setItem('parkingBookingRecords', JSON.stringify([record]));
  addParkingBookingRecord(inCapitals);
  addParkingBookingRecord({ ...record });
  expect(stored('parkingBookingRecords')).toEqual([record, inCapitals]);
});

// "VALID" and "CHECKED_IN" move the record to the list. A pending payment or an answer without a
// status leaves it unsettled as it was. "FAILED" or no booking at all keeps it too, but stamps it
// with missingSince.
test.each([
  [{ status: 'VALID' }, { listed: [record], unsettled: [] }],
  [{ status: 'CHECKED_IN' }, { listed: [record], unsettled: [] }],
  [{ status: 'PAYMENT_PENDING' }, { listed: [], unsettled: [record] }],
  [{}, { listed: [], unsettled: [record] }],
  [{ status: 'FAILED' }, { listed: [], unsettled: [{ ...record, missingSince: expect.any(Number) }] }],
  [undefined, { listed: [], unsettled: [{ ...record, missingSince: expect.any(Number) }] }],
])('a payment whose booking turns out %j leaves %j', (booking, expected) => {
  addUnsettledBooking('valetPark', record);
  settleBooking('valetPark', record, booking);
  expect({
    listed: JSON.parse(mmkvStorage.getItem('valetParkingBookingRecords') ?? '[]'),
    unsettled: stored('unsettledValetParkingBookings'),
  }).toEqual(expected);
});

test.each([undefined, { status: 'FAILED' }])(
  'a booking of which the backend says %j is forgotten after a day',
  (booking) => {
    jest.useFakeTimers({ now: 0 });
    addUnsettledBooking('park', record);
    // The first such answer comes at hour 0. The record is still there at 23 hours and gone at
    // exactly 24, so the limit itself counts as over.
    for (const [hours, left] of [
      [0, 1],
      [23, 1],
      [24, 0],
    ] as const) {
      jest.setSystemTime(hours * HOUR_MS);
      settleBooking('park', record, booking);
      expect(stored('unsettledParkingBookings')).toHaveLength(left);
    }
    jest.useRealTimers();
  },
);

test('a logout forgets the car park bookings and keeps the valet ones', async () => {
  // The same record goes into all three lists, so what stays depends on the list and not on the
  // booking.
  addParkingBookingRecord(record);
  addUnsettledBooking('park', record);
  addValetParkingBookingRecord(record);
  await clearLocalUserData();
  expect([stored('parkingBookingRecords'), stored('unsettledParkingBookings')]).toEqual([[], []]);
  expect(stored('valetParkingBookingRecords')).toEqual([record]);
});
