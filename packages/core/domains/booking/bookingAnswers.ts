import type { QueryClient } from '@tanstack/react-query';

const OPERATIONS = [
  'parkingControllerGetBooking',
  'parkingControllerGetBookings',
  'valetParkingControllerGetBooking',
  'valetParkingControllerGetBookings',
];

/** After a change, lest the old car park or price pass for the new one when the booking cannot be read again. */
export function forgetBookingAnswers(queryClient: QueryClient) {
  for (const _id of OPERATIONS) void queryClient.resetQueries({ queryKey: [{ _id }] });
}

/** For the mutations that change a booking. */
export const CHANGES_BOOKINGS = {
  onSuccess: (_data: unknown, _variables: unknown, _result: unknown, context: { client: QueryClient }) =>
    forgetBookingAnswers(context.client),
};
