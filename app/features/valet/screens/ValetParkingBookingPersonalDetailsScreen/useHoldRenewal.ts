/*
 * Asks for the same space again and turns the answer into an event for the stage of the hold. The
 * dates come from the current hold, and the caller's callbacks take in the new hold or show the
 * refusal.
 */
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import type { HoldEvent } from '@tarvo/core/domains/booking/holdStage';
import { useParkingValetParkingHoldSpaceMutation } from '@tarvo/core/domains/valet/valetQueries';
import { refusalOf } from '@tarvo/core/http/failure';
import { useHoldStage } from '../../../booking/hooks/useHoldStage';

interface HoldRenewalOptions {
  hold: ValetParkingHoldSpace;
  carWash: boolean;
  booking?: ValetParkingBooking;
  onRenewed(hold: ValetParkingHoldSpace): Promise<void>;
  onRefused(): void;
}

/** The stage of the hold, which is asked for again after its countdown. That of an amendment then counts on. */
export function useHoldRenewal({ hold, carWash, booking, onRenewed, onRefused }: HoldRenewalOptions) {
  const [, holdSpace] = useParkingValetParkingHoldSpaceMutation();
  // Identifies the booking being amended. For a new one it is undefined, and spreading that adds
  // nothing to the request.
  const amended = booking && { bookRefNo: booking.bookRefNo, emailAddress: booking.emailAddress };

  return useHoldStage(async (): Promise<HoldEvent> => {
    const { entryDateTime, exitDateTime } = hold;
    const answer = await holdSpace
      .mutateAsync({ entryDateTime, exitDateTime, carWash, ...amended })
      .catch((failure) => {
        // Just a refusal opens the sheet; either way the failure is rethrown for `useHoldStage`.
        if (refusalOf(failure)) onRefused();
        throw failure;
      });
    const renewed = answer.data.data;
    if (!renewed) return 'unanswered';
    // Awaited so that the event follows the replaced hold and its coupon.
    await onRenewed(renewed);
    return booking ? 'extended' : 'renewed';
  });
}
