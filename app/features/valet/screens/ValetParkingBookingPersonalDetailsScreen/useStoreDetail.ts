import type { ValetParkingHoldSpace } from '@tarvo/api/records';
import { addUnsettledBooking } from '@tarvo/core/domains/booking/bookingRecords';
import { serverMessageOf } from '@tarvo/core/domains/booking/failures';
import { storedDetailOf, type ValetForm } from '@tarvo/core/domains/valet/detailsForm';
import { useParkingValetParkingStoreBookingDetailMutation } from '@tarvo/core/domains/valet/valetQueries';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useState } from 'react';
import { useValetPaymentRoad } from './useValetPaymentRoad';

/** Stores the form on the server and takes the payment road. */
export function useStoreDetail(
  params: RouteParams['ValetParkingBookingPersonalDetailsScreen'],
  onStored: () => void,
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

  /** Says whether the details are stored and lead on to the payment. */
  async function store(form: ValetForm, hold: ValetParkingHoldSpace) {
    const detail = storedDetailOf(form, hold);
    if (!(await storing.mutateAsync(detail).catch(showFailure))) return false;
    addUnsettledBooking('valetPark', detail);
    onStored();
    if (!navigation.isFocused()) return true;
    return takePaymentRoad(hold, detail.emailAddress);
  }

  return {
    store,
    isStoring: storing.isPending,
    errorMessage,
    clearErrorMessage: () => setErrorMessage(undefined),
  };
}
