import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useParkingParkingHoldSpaceMutation } from '@tarvo/core/parking/carParkQueries';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:ParkingBookingPersonalDetailsScreen');

export type ExpiryOutcome = 'available' | 'full';

/** The current hold, which is asked for again when its countdown ends. */
export function useRenewedHold(
  firstHold: ParkingHoldSpace | undefined,
  booking: ParkingBooking | undefined,
  isStored: () => Promise<boolean>,
) {
  const lang = useLanguage();
  const [hold, setHold] = useState(firstHold);
  const [outcome, setOutcome] = useState<ExpiryOutcome>();
  const [, holdSpace] = useParkingParkingHoldSpaceMutation();

  async function holdAgain({ entryDateTime, exitDateTime, parkingLocation }: ParkingHoldSpace) {
    const modified = booking && { bookRefNo: booking.bookRefNo, emailAddress: booking.emailAddress };
    const answer = await holdSpace
      .mutateAsync({ body: { lang, entryDateTime, exitDateTime, parkingLocation, ...modified } })
      .catch((error) => debug('handleExpireTimerFinish err', error));
    return answer ? answer.data : undefined;
  }

  async function handleExpireTimerFinish() {
    // A new hold would displace the one whose details are stored and about to be paid for.
    if (await isStored()) return;
    const renewed = hold && (await holdAgain(hold));
    if (await isStored()) return;
    if (renewed) setHold(renewed);
    setOutcome(renewed || !hold ? 'available' : 'full');
  }

  return {
    hold,
    outcome,
    isRenewing: holdSpace.isPending,
    handleExpireTimerFinish,
    clearOutcome: () => setOutcome(undefined),
  };
}
