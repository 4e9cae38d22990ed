/*
 * Runs a parking booking search for a given reference and email, and reports why a result was
 * turned down. A usable booking is recorded and its details are opened; otherwise the refusal
 * state is set and stays until the caller clears it or another refusal replaces it.
 */
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { addParkingBookingRecord } from '@tarvo/core/parking/bookingRecords';
import { isParkingBookingOutdate, stayOf } from '@tarvo/core/parking/bookingWindow';
import { useParkingParkingGetBookingLazyQuery } from '@tarvo/core/parking/carParkQueries';
import { keyboard } from '@tarvo/platform/keyboard';
import { useState } from 'react';
import { useLogTap } from '../../hooks/useLogTap';

export type SearchRefusal = 'notFound' | 'tooOld';

export function useBookingSearch(reference: string, email: string) {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const [refusal, setRefusal] = useState<SearchRefusal>();
  const [, { isFetching, refetch }] = useParkingParkingGetBookingLazyQuery(reference, email);

  async function search() {
    keyboard.dismiss();
    logTap('parkingBookingSearch');
    const booking = (await refetch()).data?.data;
    if (!booking) return setRefusal('notFound');
    // The exit date decides, so a stay that has begun isn't refused on account of its entry date.
    if (isParkingBookingOutdate(stayOf(booking).exitDate)) return setRefusal('tooOld');

    const { bookRefNo, emailAddress } = booking;
    addParkingBookingRecord({ bookRefNo, emailAddress });
    // The user may have left while the request was running; the booking is still recorded, but no
    // screen is pushed over the current one.
    if (navigation.isFocused())
      navigation.navigate('GeneralStack', {
        screen: 'ParkingBookingDetailsScreen',
        params: { bookRefNo, emailAddress },
      });
  }

  return { search, isSearching: isFetching, refusal, clearRefusal: () => setRefusal(undefined) };
}
