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
  const inCapitals = { ...record, emailAddress: 'IDA@example.test' };
  mmkvStorage.setItem('parkingBookingRecords', JSON.stringify([record]));
  addParkingBookingRecord(inCapitals);
  addParkingBookingRecord({ ...record });
  expect(stored('parkingBookingRecords')).toEqual([record, inCapitals]);
});

test.each([
  [{ status: 'VALID' }, { listed: [record], unsettled: [] }],
  [{ status: 'CHECKED_IN' }, { listed: [record], unsettled: [] }],
  [{ status: 'PAYMENT_PENDING' }, { listed: [], unsettled: [record] }],
  [{}, { listed: [], unsettled: [record] }],
  [{ status: 'FAILED' }, { listed: [], unsettled: [] }],
  [undefined, { listed: [], unsettled: [] }],
])('a payment whose booking turns out %j leaves %j', (booking, expected) => {
  addUnsettledBooking('valetPark', record);
  settleBooking('valetPark', record, booking);
  expect({
    listed: JSON.parse(mmkvStorage.getItem('valetParkingBookingRecords') ?? '[]'),
    unsettled: stored('unsettledValetParkingBookings'),
  }).toEqual(expected);
});

test('a logout forgets the car park bookings and keeps the valet ones', async () => {
  addParkingBookingRecord(record);
  addUnsettledBooking('park', record);
  addValetParkingBookingRecord(record);
  await clearLocalUserData();
  expect([stored('parkingBookingRecords'), stored('unsettledParkingBookings')]).toEqual([[], []]);
  expect(stored('valetParkingBookingRecords')).toEqual([record]);
});
