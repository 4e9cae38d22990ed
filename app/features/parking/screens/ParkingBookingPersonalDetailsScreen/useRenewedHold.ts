/*
 * Keeps the hold in state and gives useHoldStage the request that replaces it. Callers get the
 * hold together with the stage and the two functions that act on it.
 */
import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { useParkingParkingHoldSpaceMutation } from '@tarvo/core/domains/parking/carParkQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useState } from 'react';
import { useHoldStage } from '../../../booking/hooks/useHoldStage';

const debug = debugLogger('tarvo:app:screens:ParkingBookingPersonalDetailsScreen');

/** The current hold and its stage. It is asked for again when its countdown ends. */
export function useRenewedHold(firstHold?: ParkingHoldSpace, booking?: ParkingBooking) {
  const lang = useBackendLanguage();
  // firstHold counts on the first render alone; after that setHold decides.
  const [hold, setHold] = useState(firstHold);
  const [, holdSpace] = useParkingParkingHoldSpaceMutation();

  async function holdAgain({ entryDateTime, exitDateTime, parkingLocation }: ParkingHoldSpace) {
    // When a booking is being changed, its reference and email address go along. For a new booking
    // this is undefined, and spreading it adds nothing.
    const modified = booking && { bookRefNo: booking.bookRefNo, emailAddress: booking.emailAddress };
    const body = { lang, entryDateTime, exitDateTime, parkingLocation, ...modified };
    // The failure is logged and thrown on, so useHoldStage still sees the rejection.
    const answer = await holdSpace.mutateAsync({ body }).catch((error) => {
      debug('handleExpireTimerFinish err', error);
      throw error;
    });
    return answer.data;
  }

  // Without a hold there is nothing to ask for, and the answer is 'renewed' at once. An answer
  // without data gives 'unanswered' and leaves the old hold in place.
  const [stage, report, send] = useHoldStage(async () => {
    const renewed = hold && (await holdAgain(hold));
    if (renewed) setHold(renewed);
    return renewed || !hold ? 'renewed' : 'unanswered';
  });

  return { hold, stage, report, send };
}
