import { union } from 'es-toolkit';
import { get } from 'es-toolkit/compat';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import type { ParkingBookingRecord } from './bookingRecords';
import { isParkingBookingOutdate, stayOf } from './bookingWindow';
import { isChangeableStatus, paymentOutcomeOf } from './statuses';

export interface Changeable {
  change?: number;
}

/**
 * The bookings whose change the gateway has called paid. The backend may hear of the money late or never, and would take
 * it a second time.
 */
const paidChangesAtom = persistedAtom<string[]>('paidBookingChanges', []);

export const rememberPaidChange = (bookRefNo: string) =>
  globalStore.set(paidChangesAtom, (all) => union(all, [bookRefNo]));

export const isChangePaid = (bookRefNo: string) => globalStore.get(paidChangesAtom).includes(bookRefNo);

export interface ChangeableBooking extends Changeable {
  bookRefNo: string;
  status?: string;
  entryDateTime: string;
  exitDateTime: string;
}

/** Whether a change was paid for that the booking does not show yet. */
export const isChangeAwaited = (booking: ChangeableBooking) =>
  booking.change === 0 &&
  paymentOutcomeOf(booking) !== 'unpaid' &&
  !isParkingBookingOutdate(stayOf(booking).exitDate) &&
  isChangePaid(booking.bookRefNo);

/** A booking can be modified once. */
export function allowedChangesOf(booking: ChangeableBooking, isInTime: boolean) {
  const canCancel = isInTime && isChangeableStatus(booking.status);
  return { canModify: canCancel && booking.change === 0 && !isChangeAwaited(booking), canCancel };
}

export const hasChangedSince = (booked: Changeable, current?: Changeable) =>
  (current?.change ?? 0) > (booked.change ?? 0);

const bare = (value: unknown) => String(value).replaceAll(' ', '').toLowerCase();

/** The backend may leave a field out, or keep an address or a plate in a spelling of its own. */
const isAsAsked = (kept: unknown, asked: unknown) => !kept || !asked || bare(kept) === bare(asked);

/**
 * Whether a booking is already as asked, although the request failed: its answer was lost, or it is the second one. A
 * booking can be changed only once, and a change that costs nothing is complete as soon as its details are stored.
 */
export async function isAlreadyChanged<Asked extends ParkingBookingRecord>(
  booked: Changeable,
  asked: Asked,
  read: (record: ParkingBookingRecord) => Promise<Changeable | undefined>,
) {
  const { bookRefNo, emailAddress } = asked;
  const current = await read({ bookRefNo, emailAddress }).catch(() => undefined);
  if (!hasChangedSince(booked, current)) return false;
  return Object.entries(asked).every(([name, value]) => isAsAsked(get(current, name), value));
}
