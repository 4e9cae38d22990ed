import { isEqual } from 'es-toolkit';
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';

const debug = debugLogger('tarvo:core:stores:parkingAtom');

/** The backend does not know whose a booking is, so the phone remembers those made or looked up on it. */
export interface ParkingBookingRecord {
  bookRefNo: string;
  emailAddress: string;
}

export type BookingType = 'park' | 'valetPark';

export const parkingBookingRecordsAtom = persistedAtom<ParkingBookingRecord[]>('parkingBookingRecords', []);

export const valetParkingBookingRecordsAtom = persistedAtom<ParkingBookingRecord[]>(
  'valetParkingBookingRecords',
  [],
);

const STORES = {
  park: {
    records: parkingBookingRecordsAtom,
    unsettled: persistedAtom<ParkingBookingRecord[]>('unsettledParkingBookings', []),
  },
  valetPark: {
    records: valetParkingBookingRecordsAtom,
    unsettled: persistedAtom<ParkingBookingRecord[]>('unsettledValetParkingBookings', []),
  },
};

function addRecord(
  recordsAtom: typeof parkingBookingRecordsAtom,
  { bookRefNo, emailAddress }: ParkingBookingRecord,
) {
  const record = { bookRefNo, emailAddress };
  const records = globalStore.get(recordsAtom);
  if (!records.some((known) => isEqual(known, record))) globalStore.set(recordsAtom, [...records, record]);
}

export function addParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(parkingBookingRecordsAtom, record);
}

export function addValetParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(valetParkingBookingRecordsAtom, record);
}

/** Bookings whose details the backend has stored. They may be paid for without the app hearing of it. */
export const unsettledBookings = (type: BookingType) => globalStore.get(STORES[type].unsettled);

export const addUnsettledBooking = (type: BookingType, record: ParkingBookingRecord) =>
  addRecord(STORES[type].unsettled, record);

const NEVER_PAID = ['FAILED', 'CANCELLED'];

/** Remembers a booking that was paid for, and forgets one that the backend has given up or does not know. */
export function settleBooking(
  type: BookingType,
  record: ParkingBookingRecord,
  booking?: { status?: string },
) {
  const { status } = booking ?? { status: 'FAILED' };
  if (!status || status === 'PAYMENT_PENDING') return;
  const { records, unsettled } = STORES[type];
  globalStore.set(unsettled, (all) => all.filter((known) => !isEqual(known, record)));
  if (!NEVER_PAID.includes(status)) addRecord(records, record);
}

export function clearParkingBookingRecords() {
  debug('clearParkingBookingRecords');
  globalStore.set(parkingBookingRecordsAtom, []);
  globalStore.set(STORES.park.unsettled, []);
}
