import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useState } from 'react';
import type { DetailsSheet } from './DetailsSheets';
import { useCouponedHold } from './useCouponedHold';
import { useHoldExpiry } from './useHoldExpiry';
import { useStoreDetail } from './useStoreDetail';
import { useValetForm } from './useValetForm';

/** Joins the hold, its countdown and the storing of the form, and says which sheet is open. */
export function useDetailsStep(
  params: RouteParams['ValetParkingBookingPersonalDetailsScreen'],
  restartCountdown: () => void,
) {
  const navigation = useTypedNavigation();
  const booking = params.isEditBooking ? params.bookingDetails : undefined;
  const [sheet, setSheet] = useState<DetailsSheet>();
  const form = useValetForm(params.pickUpDate, booking);
  const { hold, replaceHold, coupon, couponSettled } = useCouponedHold(params.holdSpace, booking);
  const storing = useStoreDetail(params, () => setSheet(undefined));

  function showSheet(name: DetailsSheet) {
    keyboard.dismiss();
    setSheet(name);
  }

  const expiry = useHoldExpiry({
    hold,
    carWash: params.carWash,
    booking,
    // A new hold would displace one whose details are stored and about to be paid for.
    needsRenewal: () =>
      couponSettled()
        .then(storing.isStored)
        .then((isStored) => !isStored),
    onRenewed: replaceHold,
    restartCountdown,
    showSheet,
  });

  const sheets = {
    open: sheet,
    storing,
    onClose: (name: DetailsSheet) => setSheet((open) => (open === name ? undefined : open)),
    onConfirm() {
      if (!expiry.isExpired) storing.store(form, hold);
      else if (!expiry.isRenewing) expiry.remind();
    },
    onContinue() {
      setSheet(undefined);
      expiry.resume();
    },
    onExit() {
      setSheet(undefined);
      if (booking)
        navigation.navigate('GeneralStack', {
          screen: 'ValetParkingEditBookingDateSelectionScreen',
          params: { bookingDetails: booking },
        });
      else navigation.navigate('GeneralStack', { screen: 'ValetParkingBookingSelectionScreen' });
    },
  };

  return {
    form,
    hold,
    coupon,
    sheets,
    /** While the price to pay is about to change. */
    isRepricing: coupon.isPending || expiry.isRenewing,
    onExpire: expiry.renew,
    proceed: () => (expiry.isExpired ? expiry.remind() : showSheet('note')),
  };
}
