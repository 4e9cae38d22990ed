/*
 * Turns the form into a request body, stores it, and moves on according to what was stored. A hold
 * leads to payment, a refund or a plain confirmation, depending on its result code, while a
 * booking without a hold leads back to its details. The local bookkeeping is done between the
 * server's answer and the navigation.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { BookingReference, ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { forgetBooking } from '@tarvo/core/domains/booking/bookingAnswers';
import { addUnsettledBooking } from '@tarvo/core/domains/booking/bookingRecords';
import { isAlreadyChanged } from '@tarvo/core/domains/booking/changes';
import { HoldSpaceResultCode } from '@tarvo/core/domains/booking/statuses';
import {
  readFreshParkingBooking,
  useParkingParkingStoreDetailsMutation,
} from '@tarvo/core/domains/parking/carParkQueries';
import type { ParkingDetailsFormState } from '@tarvo/core/domains/parking/detailsForm';
import { storedDetailsOf } from '@tarvo/core/domains/parking/storedDetails';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useShowBookingFailure } from '../../../booking/hooks/useShowBookingFailure';
import { payForHold } from './paymentRoad';

/** Stores the form on the server, then goes where the hold's result code says. */
export function useStoreDetails(booked: ParkingBooking | undefined, onStored: () => void) {
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const queryClient = useQueryClient();
  const navigation = useTypedNavigation();
  const showFailure = useShowBookingFailure();
  const [, mutation] = useParkingParkingStoreDetailsMutation();

  // A new booking and an extra payment take the same road; booked tells them apart, being
  // undefined for a new one. For a refund, the hold's parkingFee is the amount paid back.
  function leaveFor(hold: ParkingHoldSpace, form: ParkingDetailsFormState, stored: BookingReference) {
    const { bookRefNo, emailAddress } = stored;
    switch (hold.resultCode) {
      case HoldSpaceResultCode.NewBooking:
      case HoldSpaceResultCode.ExtraPayment:
        return payForHold(hold, form, { t, queryClient, booked });
      case HoldSpaceResultCode.Refund:
        return navigation.navigate('ParkingBookingRefundScreen', {
          bookRefNo,
          emailAddress,
          refundCurrency: hold.currency,
          refundAmount: hold.parkingFee,
        });
      case HoldSpaceResultCode.NoPayment:
        return navigation.navigate('ParkingBookingNoExtraPaymentScreen', { bookRefNo, emailAddress });
    }
  }

  /** Says whether the details are stored. */
  async function store(form: ParkingDetailsFormState, subject: ParkingHoldSpace | ParkingBooking) {
    // If no body can be made from the form, nothing is sent and the result is false.
    const body = storedDetailsOf(form, subject, lang);
    if (!body) return false;
    // A request can fail here although the server carried it out, for instance when the reply is
    // lost. For an existing booking a fresh read therefore checks whether the change is already
    // there, and if so the body stands in for the answer. Otherwise the failure is shown, answer
    // stays undefined and the result is false.
    const answer = await mutation.mutateAsync({ body }).catch(async (failure) => {
      const { entryDateTime, exitDateTime } = subject;
      const asked = { ...body, entryDateTime, exitDateTime };
      if (booked && (await isAlreadyChanged(booked, asked, readFreshParkingBooking))) return { data: body };
      showFailure(failure);
    });
    if (!answer) return false;

    // The remembered answers for this booking are dropped before any navigation, so the next
    // screen does not start from the details as they were. The booking is noted as unsettled
    // before payment begins.
    forgetBooking(queryClient, body.bookRefNo);
    addUnsettledBooking('park', body);
    onStored();
    // The user may have left while the request ran. The details are stored, so the result is still
    // true, but the screen they went to is not replaced.
    if (!navigation.isFocused()) return true;
    // The result code is what tells a hold from a booking. If the answer has no data, the body
    // that was sent supplies the reference and email address.
    if ('resultCode' in subject) leaveFor(subject, form, answer.data ?? body);
    else
      navigation.navigate('ParkingBookingDetailsScreen', {
        bookRefNo: subject.bookRefNo,
        emailAddress: subject.emailAddress,
        isUpdateSuccess: true,
      });
    return true;
  }

  return { store, isStoring: mutation.isPending };
}
