/*
 * Checks a chosen stay in stages and reports the outcome through navigation, an alert or a
 * shortage. A drop-off that is too early is turned away without a request. Otherwise the server is
 * asked for a parking location; if it offers none, a second request fetches the full hours for the
 * sheet.
 */
import type { ValetFullBookList, ValetParkingBooking } from '@tarvo/api/records';
import { formatDateToCompactDate } from '@tarvo/core/dates/homeTexts';
import { type Stay, wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import { getEarliestDropOff } from '@tarvo/core/domains/valet/stayWindow';
import {
  useParkingValetParkingCheckAvailabilityMutation,
  useParkingValetParkingFullBookListMutation,
} from '@tarvo/core/domains/valet/valetQueries';
import { checkDateAvailability } from '@tarvo/core/domains/valet/valetQuota';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useState } from 'react';
import { useDatesAlert } from '../../../booking/hooks/useDatesAlert';

export interface Shortage {
  list?: ValetFullBookList;
  /**
   * The result of checkDateAvailability without its empty case, since a shortage is stored only
   * when a side is full.
   */
  fullSide: NonNullable<ReturnType<typeof checkDateAvailability>>;
  stay: Stay;
}

/** Leads on to the services when the stay can be booked, and otherwise finds out which of its hours are full. */
export function useAvailabilityCheck(stay: Stay, amended?: ValetParkingBooking) {
  const navigation = useTypedNavigation();
  const showTooClose = useDatesAlert('parking_booking_too_close_to_current_date_error');
  const showFailure = useDatesAlert('parking_options_list_empty_body');
  const [, availability] = useParkingValetParkingCheckAvailabilityMutation();
  const [, quota] = useParkingValetParkingFullBookListMutation();
  const [shortage, setShortage] = useState<Shortage>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { entryDate: dropOffDate, exitDate: pickUpDate } = stay;

  async function explainShortage() {
    const days = {
      entryDate: formatDateToCompactDate(dropOffDate),
      exitDate: formatDateToCompactDate(pickUpDate),
    };
    // Both days go out in compact form, whereas the check below uses the dates of the stay itself.
    const list = (await quota.mutateAsync(days)).data.data;
    const fullSide = checkDateAvailability(dropOffDate, pickUpDate, list);
    if (!fullSide) return;
    // The stay is stored with the list it was checked against, so later changes to the pickers do
    // not alter an open sheet.
    setShortage({ list, fullSide, stay });
    setIsSheetOpen(true);
  }

  async function ask() {
    const answer = await availability.mutateAsync(wireTimesOf(stay));
    const parkingLocation = answer.data.data?.availableParkingLocations?.[0];
    // The user may have left while the request ran; going on would then navigate or open a sheet
    // from a screen no longer in view.
    if (!navigation.isFocused()) return;
    // Returned rather than left to run alone, so that a failure of the second request also reaches
    // the catch in check.
    if (!parkingLocation) return explainShortage();
    // The first location offered is taken. The edit fields are added only for an amendment, as
    // spreading undefined adds nothing.
    navigation.navigate('GeneralStack', {
      screen: 'ValetParkingBookingServiceSelectionScreen',
      params: {
        dropOffDate,
        pickUpDate,
        parkingLocation,
        ...(amended && { isEditBooking: true, bookingDetails: amended }),
      },
    });
  }

  return {
    // The earliest drop-off is worked out on each press, because a page left open can let a once
    // valid time slip by.
    check: () => (getEarliestDropOff() > dropOffDate ? showTooClose() : void ask().catch(showFailure)),
    isChecking: availability.isPending || quota.isPending,
    shortage,
    isSheetOpen,
    closeSheet: () => setIsSheetOpen(false),
  };
}
