/*
 * Turns the chosen stay into a held space and passes the hold to the personal details screen. The
 * steps run strictly in turn, and both a rejected call and an answer without data end in the
 * shared failure message instead of navigation.
 */
import { wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import {
  useParkingValetParkingCancelHoldSpaceMutation,
  useParkingValetParkingHoldSpaceMutation,
} from '@tarvo/core/domains/valet/valetQueries';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useShowBookingFailure } from '../../../booking/hooks/useShowBookingFailure';

/** Holds a space and opens the details step. An amendment first lets go of its earlier hold. */
export function useHoldSpace(params: RouteParams['ValetParkingBookingServiceSelectionScreen']) {
  const { dropOffDate, pickUpDate, isEditBooking = false, bookingDetails } = params;
  const navigation = useTypedNavigation();
  const showFailure = useShowBookingFailure();
  const [, release] = useParkingValetParkingCancelHoldSpaceMutation();
  const [, hold] = useParkingValetParkingHoldSpaceMutation();

  async function holdAndProceed(carWash: boolean) {
    // Set only for an amendment with details. It identifies the earlier hold to release and is
    // then spread into the new request; undefined adds no fields.
    const amended =
      isEditBooking && bookingDetails
        ? { bookRefNo: bookingDetails.bookRefNo, emailAddress: bookingDetails.emailAddress }
        : undefined;
    // Awaited so that the new hold is not requested until the release has succeeded; if the
    // release fails, no hold is attempted.
    if (amended) await release.mutateAsync(amended);
    const answer = await hold.mutateAsync({
      ...wireTimesOf({ entryDate: dropOffDate, exitDate: pickUpDate }),
      carWash,
      ...amended,
    });
    const holdSpace = answer.data.data;
    if (!holdSpace) return showFailure(undefined);
    navigation.navigate('GeneralStack', {
      screen: 'ValetParkingBookingPersonalDetailsScreen',
      params: { ...params, isEditBooking, carWash, holdSpace },
    });
  }

  return {
    // Returns nothing to wait for, so callers follow progress through isHolding, which covers both
    // calls.
    proceed: (carWash: boolean) => void holdAndProceed(carWash).catch(showFailure),
    isHolding: release.isPending || hold.isPending,
  };
}
