import type { QueryClient } from '@tanstack/react-query';
import { get } from 'es-toolkit/compat';
import { getBackendLanguage } from '../../language/engine';
import type { BookingType, ParkingBookingRecord } from './bookingRecords';

export interface BookingAnswer extends ParkingBookingRecord {
  status?: string;
}

/** A backend may leave out the address that it was asked with. */
export const withAskedAddress = <Booking extends BookingAnswer>(
  booking: Booking,
  { emailAddress }: ParkingBookingRecord,
): Booking => ({ ...booking, emailAddress: booking.emailAddress || emailAddress });

const LISTS = 'bookings';

/** Names no booking, so that those last known stay when one is added. */
export const bookingListKey = (type: BookingType, language = getBackendLanguage()) => [LISTS, type, language];

const without = (bookRefNo: unknown, bookings: BookingAnswer[] = []) =>
  bookings.filter((booking) => booking.bookRefNo !== bookRefNo);

/** Puts a booking that was read by itself into the landing's list. */
export const listBooking = (queryClient: QueryClient, type: BookingType, booking: BookingAnswer) =>
  queryClient.setQueryData<BookingAnswer[]>(bookingListKey(type), (listed) => [
    ...without(booking.bookRefNo, listed),
    booking,
  ]);

const LOOKUPS = ['parkingControllerGetBooking', 'valetParkingControllerGetBooking'];

/** After a change, lest the old car park or price pass for the new one when the booking cannot be read again. */
export function forgetBooking(queryClient: QueryClient, bookRefNo: unknown) {
  for (const _id of LOOKUPS) void queryClient.resetQueries({ queryKey: [{ _id }] });
  queryClient.setQueriesData<BookingAnswer[]>(
    { queryKey: [LISTS] },
    (listed) => listed && without(bookRefNo, listed),
  );
}

/** For the mutations that change a booking. Some take the whole request, and some its body. */
export const CHANGES_BOOKING = {
  onSuccess: (_data: unknown, request: unknown, _result: unknown, context: { client: QueryClient }) =>
    forgetBooking(context.client, get(request, 'body.bookRefNo') ?? get(request, 'bookRefNo')),
};
