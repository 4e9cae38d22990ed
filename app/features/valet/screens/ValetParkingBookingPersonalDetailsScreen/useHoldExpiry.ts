import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import { useParkingValetParkingHoldSpaceMutation } from '@tarvo/core/parking/valetQueries';
import { useState } from 'react';

export type ExpiryOutcome = 'available' | 'full';

interface HoldExpiryOptions {
  hold: ValetParkingHoldSpace;
  carWash: boolean;
  booking?: ValetParkingBooking;
  /** Waits for the calls under way, and says whether the hold is still wanted. */
  needsRenewal(): Promise<boolean>;
  onRenewed(hold: ValetParkingHoldSpace): void;
  restartCountdown(): void;
  showSheet(outcome: ExpiryOutcome): void;
}

/** Holds the space again when the countdown ends. */
export function useHoldExpiry({
  hold,
  carWash,
  booking,
  needsRenewal,
  onRenewed,
  restartCountdown,
  showSheet,
}: HoldExpiryOptions) {
  const [, holdSpace] = useParkingValetParkingHoldSpaceMutation();
  /** Set while the countdown stands at zero. */
  const [expiry, setExpiry] = useState<{ outcome?: ExpiryOutcome }>();

  function resume() {
    setExpiry(undefined);
    restartCountdown();
  }

  function conclude(outcome: ExpiryOutcome) {
    setExpiry({ outcome });
    showSheet(outcome);
  }

  async function holdAgain() {
    setExpiry({});
    if (!(await needsRenewal())) return;
    const amended = booking && { bookRefNo: booking.bookRefNo, emailAddress: booking.emailAddress };
    const { entryDateTime, exitDateTime } = hold;
    const renewed = (await holdSpace.mutateAsync({ entryDateTime, exitDateTime, carWash, ...amended })).data
      ?.data;
    if (!renewed) return;
    onRenewed(renewed);
    conclude('available');
    if (booking) resume();
  }

  const renew = () => void holdAgain().catch(() => conclude('full'));

  return {
    renew,
    resume,
    isExpired: !!expiry,
    isRenewing: holdSpace.isPending,
    /** For a driver who dismissed the sheet, or was never shown one. */
    remind: () => (expiry?.outcome ? showSheet(expiry.outcome) : renew()),
  };
}
