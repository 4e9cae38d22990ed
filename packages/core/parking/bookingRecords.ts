/*
 * Keeps two persisted lists of booking references, one for car parks and one for valet parking.
 * Both add functions go through addRecord, which reads the current list from the global store and
 * writes back a longer copy. Only the car park list has a function here that empties it.
 */
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import { persistedAtom } from '../storage/persistedAtom';

const debug = debugLogger('tarvo:core:stores:parkingAtom');

/** The backend does not know whose a booking is, so the phone remembers those made or looked up on it. */
export interface ParkingBookingRecord {
  bookRefNo: string;
  emailAddress: string;
}

export const parkingBookingRecordsAtom = persistedAtom<ParkingBookingRecord[]>('parkingBookingRecords', []);

export const valetParkingBookingRecordsAtom = persistedAtom<ParkingBookingRecord[]>(
  'valetParkingBookingRecords',
  [],
);

function addRecord(
  recordsAtom: typeof parkingBookingRecordsAtom,
  { bookRefNo, emailAddress }: ParkingBookingRecord,
) {
  const records = globalStore.get(recordsAtom);
  // Both fields must match exactly, letter case included, so one reference can be listed under two
  // addresses.
  if (records.some((known) => known.bookRefNo === bookRefNo && known.emailAddress === emailAddress)) return;
  // Copies just the two fields, so extra properties on the caller's object never reach storage.
  globalStore.set(recordsAtom, [...records, { bookRefNo, emailAddress }]);
}

export function addParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(parkingBookingRecordsAtom, record);
}

export function addValetParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(valetParkingBookingRecordsAtom, record);
}

export function clearParkingBookingRecords() {
  debug('clearParkingBookingRecords');
  globalStore.set(parkingBookingRecordsAtom, []);
}
