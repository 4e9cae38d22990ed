/*
 * Checks, through the JSON text that ends up in storage, how booking records add up over time and
 * which of the two lists a logout empties.
 */
import { clearLocalUserData } from '../device/clearLocalUserData';
import { mmkvStorage } from '../storage/mmkvStorage';
import { addParkingBookingRecord, addValetParkingBookingRecord } from './bookingRecords';

const record = { bookRefNo: 'CP1', emailAddress: 'ida@example.test' };
const stored = (key: string) => JSON.parse(mmkvStorage.getItem(key) ?? '');

test('adds to the records of earlier runs, skipping only an exact repeat', () => {
  const inCapitals = { ...record, emailAddress: 'IDA@example.test' };
  mmkvStorage.setItem('parkingBookingRecords', JSON.stringify([record]));
  addParkingBookingRecord(inCapitals);
  // A fresh copy shows that a repeat is recognised by its field values, not by object identity,
  // while the address in capitals above counts as another record.
  addParkingBookingRecord({ ...record });
  expect(stored('parkingBookingRecords')).toEqual([record, inCapitals]);
});

test('a logout forgets the car park bookings and keeps the valet ones', async () => {
  addParkingBookingRecord(record);
  addValetParkingBookingRecord(record);
  await clearLocalUserData();
  expect([stored('parkingBookingRecords'), stored('valetParkingBookingRecords')]).toEqual([[], [record]]);
});
