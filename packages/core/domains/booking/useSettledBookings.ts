import { parkingControllerGetBookings, valetParkingControllerGetBookings } from '@tarvo/api/operations';
import { useScreenQuery } from '../../http/useScreenQuery';
import { getResolvedLanguage } from '../../language/engine';
import { useRefetchOnFocus } from '../../navigation/useRefetchOnFocus';
import { type BookingType, settleBooking, unsettledBookings } from './bookingRecords';

const GET_BOOKINGS = { park: parkingControllerGetBookings, valetPark: valetParkingControllerGetBookings };

/** Asks what became of the payments that the app did not see end. Without an answer they stay open. */
export async function settleBookings(type: BookingType) {
  const asked = unsettledBookings(type);
  if (asked.length === 0) return;
  const answer = await GET_BOOKINGS[type]({ body: { lang: getResolvedLanguage(), bookings: asked } });
  const bookings = answer.data?.data?.bookings;
  if (!bookings) return;
  // A logout may have emptied the list meanwhile.
  const stillOpen = new Set(unsettledBookings(type).map(({ bookRefNo }) => bookRefNo));
  for (const record of asked.filter(({ bookRefNo }) => stillOpen.has(bookRefNo)))
    settleBooking(
      type,
      record,
      bookings.find(({ bookRefNo }) => bookRefNo === record.bookRefNo),
    );
}

/** Settles them each time the screen is shown. True while it does. */
export function useSettledBookings(type: BookingType) {
  const { isFetching, refetch } = useScreenQuery({
    queryKey: ['settleBookings', type],
    queryFn: () => settleBookings(type).then(() => true),
  });
  useRefetchOnFocus(refetch);
  return isFetching;
}
