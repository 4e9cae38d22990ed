/*
 * Sends the form and the hold to the server, and on success records the booking as unsettled and
 * moves on to payment. A failure is shown as the server's own message inside the note sheet, or as
 * a generic alert when there is none.
 */
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import { addUnsettledBooking } from '@tarvo/core/domains/booking/bookingRecords';
import { isAlreadyChanged } from '@tarvo/core/domains/booking/changes';
import { serverMessageOf } from '@tarvo/core/domains/booking/failures';
import { storedDetailOf, type ValetForm } from '@tarvo/core/domains/valet/detailsForm';
import {
  readFreshValetBooking,
  useParkingValetParkingStoreBookingDetailMutation,
} from '@tarvo/core/domains/valet/valetQueries';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useState } from 'react';
import { useValetPaymentRoad } from './useValetPaymentRoad';

/** Stores the form on the server and takes the payment road. */
export function useStoreDetail(
  params: RouteParams['ValetParkingBookingPersonalDetailsScreen'],
  booked?: ValetParkingBooking,
) {
  const navigation = useTypedNavigation();
  const takePaymentRoad = useValetPaymentRoad(params);
  const [showGenericErrorAlert] = useGenericErrorAlert();
  const [, storing] = useParkingValetParkingStoreBookingDetailMutation();
  const [errorMessage, setErrorMessage] = useState<string>();

  function showFailure(failure: unknown) {
    const message = serverMessageOf(failure);
    if (message) setErrorMessage(message);
    else showGenericErrorAlert();
  }

  /** Says whether the details are stored. Then it has also led on, by now. */
  async function store(form: ValetForm, hold: ValetParkingHoldSpace) {
    const detail = storedDetailOf(form, hold);
    const { entryDateTime, exitDateTime } = hold;
    // Adds the hold's dates to the details, as an amendment is compared by its times too.
    const asked = { ...detail, entryDateTime, exitDateTime };
    try {
      await storing.mutateAsync(detail);
    } catch (failure) {
      // A failed amendment may still have arrived, so the booking is read afresh; if it already
      // has the asked changes, the code goes on as after a success. A new booking has nothing to
      // compare and fails at once.
      if (!booked || !(await isAlreadyChanged(booked, asked, readFreshValetBooking))) {
        showFailure(failure);
        return false;
      }
    }
    // Recorded before the payment road, so the entry exists even if that fails.
    addUnsettledBooking('valetPark', detail);
    // If the user has left the screen meanwhile, no navigation follows, yet the result is still
    // true.
    if (navigation.isFocused()) await takePaymentRoad(hold, detail.emailAddress);
    return true;
  }

  return {
    store,
    showFailure,
    errorMessage,
    clearErrorMessage: () => setErrorMessage(undefined),
  };
}
