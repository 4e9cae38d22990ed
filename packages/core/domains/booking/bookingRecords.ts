import { differenceWith, isEqual, uniqWith } from 'es-toolkit';
import { DAY_MS } from '../../dates/units';
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import { paymentOutcomeOf } from './statuses';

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

interface UnsettledBooking extends ParkingBookingRecord {
  /** When the backend first did not know it, or called it unpaid. */
  missingSince?: number;
}

/**
 * The unsettled ones are those whose details the backend has stored. They may be paid for without the app hearing
 * of it.
 */
export const BOOKING_STORES = {
  park: {
    records: parkingBookingRecordsAtom,
    unsettled: persistedAtom<UnsettledBooking[]>('unsettledParkingBookings', []),
  },
  valetPark: {
    records: valetParkingBookingRecordsAtom,
    unsettled: persistedAtom<UnsettledBooking[]>('unsettledValetParkingBookings', []),
  },
};

const pairOf = ({ bookRefNo, emailAddress }: ParkingBookingRecord) => ({ bookRefNo, emailAddress });

const isSame = (record: ParkingBookingRecord) => (other: ParkingBookingRecord) =>
  isEqual(pairOf(record), pairOf(other));

function addRecord(recordsAtom: typeof parkingBookingRecordsAtom, record: ParkingBookingRecord) {
  const records = globalStore.get(recordsAtom);
  if (!records.some(isSame(record))) globalStore.set(recordsAtom, [...records, pairOf(record)]);
}

export function addParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(parkingBookingRecordsAtom, record);
}

export function addValetParkingBookingRecord(record: ParkingBookingRecord) {
  addRecord(valetParkingBookingRecordsAtom, record);
}

export const addUnsettledBooking = (type: BookingType, record: ParkingBookingRecord) =>
  addRecord(BOOKING_STORES[type].unsettled, record);

/** Every booking that the phone remembers or waits for. */
export function knownBookings(type: BookingType) {
  const { records, unsettled } = BOOKING_STORES[type];
  return uniqWith([...globalStore.get(records), ...globalStore.get(unsettled)].map(pairOf), isEqual);
}

/** For one that was paid for. It stays unsettled until the list tells so too. */
export function rememberBooking(type: BookingType, record: ParkingBookingRecord) {
  const { records, unsettled } = BOOKING_STORES[type];
  // A logout may have emptied the list meanwhile.
  if (globalStore.get(unsettled).some(isSame(record))) addRecord(records, record);
}

/** For one whose driver has read that its payment failed. */
export const giveUpBooking = (type: BookingType, record: ParkingBookingRecord) =>
  globalStore.set(BOOKING_STORES[type].unsettled, (all) => all.filter((known) => !isSame(record)(known)));

/**
 * For each answer of the list: remembers a booking that was paid for. Forgets one that has been unpaid or unknown for a
 * day, since the backend may hear of the money late.
 */
export function settleBooking(
  type: BookingType,
  record: ParkingBookingRecord,
  booking?: { status?: string },
) {
  const { records, unsettled } = BOOKING_STORES[type];
  const open = globalStore.get(unsettled).find(isSame(record));
  // A logout may have emptied the list meanwhile.
  if (!open) return;

  const { missingSince = Date.now() } = open;
  const outcome = paymentOutcomeOf(booking);
  const isMissing = !booking || outcome === 'unpaid';
  const isOver = outcome === 'paid' || (isMissing && Date.now() - missingSince >= DAY_MS);
  const left = isOver ? [] : [{ ...pairOf(open), ...(isMissing && { missingSince }) }];
  globalStore.set(unsettled, (all) => all.flatMap((known) => (known === open ? left : [known])));
  if (outcome === 'paid') addRecord(records, record);
}

/** All of them, or only those given. */
export function clearParkingBookingRecords(given?: ParkingBookingRecord[]) {
  debug('clearParkingBookingRecords');
  const { records, unsettled } = BOOKING_STORES.park;
  for (const store of [records, unsettled])
    globalStore.set(store, (all) => differenceWith(all, given ?? all, (one, other) => isSame(one)(other)));
}
