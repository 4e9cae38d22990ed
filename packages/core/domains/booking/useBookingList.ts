import { uniqBy } from 'es-toolkit';
import { useAtomValue } from 'jotai';
import { useAnotherTry } from '../../device/useAnotherTry';
import { useRenewal, useScreenQuery } from '../../http/useScreenQuery';
import { getBackendLanguage } from '../../language/engine';
import type { BackendLanguage } from '../../language/languages';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { useRefetchOnFocus } from '../../navigation/useRefetchOnFocus';
import { globalStore } from '../../storage/globalStore';
import { type BookingAnswer, bookingListKey, withAskedAddress } from './bookingAnswers';
import {
  BOOKING_STORES,
  type BookingType,
  knownBookings,
  type ParkingBookingRecord,
  settleBooking,
} from './bookingRecords';
import { type ChangeableBooking, isChangeAwaited } from './changes';
import { paymentOutcomeOf } from './statuses';

type GetBookings<Booking> = (request: {
  body: { lang: BackendLanguage; bookings: ParkingBookingRecord[] };
}) => Promise<{ data: { data?: { bookings?: Booking[] } } }>;

const sameIn = <Booking extends ParkingBookingRecord>(
  bookings: Booking[],
  { bookRefNo }: ParkingBookingRecord,
) => bookings.find((booking) => booking.bookRefNo === bookRefNo);

async function readBookings<Booking extends BookingAnswer>(
  type: BookingType,
  getBookings: GetBookings<Booking>,
  lastKnown: Booking[] = [],
) {
  const asked = knownBookings(type);
  const body = { lang: getBackendLanguage(), bookings: asked };
  const { bookings } = (await getBookings({ body })).data.data ?? {};
  if (!bookings && asked.length > 0) throw new Error('The answer holds no bookings');
  for (const record of asked) settleBooking(type, record, sameIn(bookings ?? [], record));

  // The list may be behind the receipt that the driver has just read.
  const unsettled = globalStore.get(BOOKING_STORES[type].unsettled);
  const justPaid = lastKnown.filter(
    (booking) => paymentOutcomeOf(booking) === 'paid' && sameIn(unsettled, booking),
  );
  return uniqBy([...(bookings ?? []), ...justPaid], ({ bookRefNo }) => bookRefNo);
}

/**
 * The bookings that this phone knows, read each time that the screen is shown. What was last known stays meanwhile, and
 * when they cannot be read.
 */
export function useBookingList<Booking extends BookingAnswer & ChangeableBooking>(
  type: BookingType,
  getBookings: GetBookings<Booking>,
) {
  const records = useAtomValue(BOOKING_STORES[type].records);
  const unsettled = useAtomValue(BOOKING_STORES[type].unsettled);
  const queryKey = bookingListKey(type, useBackendLanguage());
  const { data, isFetching, isSuccess, isPaused, refetch } = useScreenQuery({
    queryKey,
    queryFn: ({ client }) => readBookings(type, getBookings, client.getQueryData<Booking[]>(queryKey)),
  });
  useRefetchOnFocus(refetch);

  const known = [...records, ...unsettled];
  const bookings = (data ?? []).flatMap((booking) => {
    const record = sameIn(known, booking);
    return record ? [withAskedAddress(booking, record)] : [];
  });

  const unconfirmed = unsettled.filter((record) => {
    const booking = sameIn(bookings, record);
    // The gateway has called it paid, or it would not be remembered. Its hold lapsed before the backend heard of that.
    return !booking || (booking.status === 'FAILED' && sameIn(records, record));
  });
  const awaitedChanges = bookings.filter(isChangeAwaited);
  const isPaymentOpen = bookings.some((booking) => paymentOutcomeOf(booking) === 'open');
  const renewList = useRenewal(queryKey);
  useAnotherTry(isPaymentOpen || unconfirmed.length + awaitedChanges.length > 0, () => void renewList());

  return {
    bookings,
    /** May be paid for, but the backend has not told of them yet. */
    unconfirmed,
    awaitedChanges,
    isFetching,
    /** Whether there are no others. */
    isWhole: known.length === 0 || (isSuccess && !isPaused),
  };
}
