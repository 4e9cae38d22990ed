/*
 * Runs the details step by matching the user's actions to the stage of the hold. Proceed opens the
 * sheet that fits the stage, confirming the note stores the details, and the end of the countdown
 * is reported so that the hold is renewed. Both storing and coupon changes go through `send` of
 * the renewal hook, so the stage knows of calls under way.
 */
import type { HoldStage } from '@tarvo/core/domains/booking/holdStage';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useState } from 'react';
import type { DetailsSheet } from './DetailsSheets';
import { useCouponedHold } from './useCouponedHold';
import { useHoldRenewal } from './useHoldRenewal';
import { useStoreDetail } from './useStoreDetail';
import { useValetForm } from './useValetForm';

/** Where Proceed leads. In the other stages it waits for an answer. */
const SHEET_AT: Partial<Record<HoldStage, DetailsSheet>> = {
  counting: 'note',
  stored: 'note',
  renewed: 'available',
  refused: 'full',
};

/** Joins the form, the hold and its coupon to the stage of the hold, and says which sheet is open. */
export function useDetailsStep(
  params: RouteParams['ValetParkingBookingPersonalDetailsScreen'],
  restartCountdown: () => void,
) {
  const navigation = useTypedNavigation();
  // Undefined for a new booking. Its presence is what makes the hooks below treat the step as an
  // amendment.
  const booking = params.isEditBooking ? params.bookingDetails : undefined;
  const [sheet, setSheet] = useState<DetailsSheet>();
  const form = useValetForm(params.pickUpDate, booking);
  const { hold, payableHold, replaceHold, coupon } = useCouponedHold(params.holdSpace, booking);
  const storing = useStoreDetail(params, booking);

  const [stage, report, send] = useHoldRenewal({
    hold,
    carWash: params.carWash,
    booking,
    // Waits for the new hold to get its coupon back, so the sheet opens over the final price. An
    // amendment restarts its countdown right away, while a new booking waits for Continue.
    async onRenewed(renewed) {
      await replaceHold(renewed);
      setSheet('available');
      if (booking) restartCountdown();
    },
    onRefused: () => setSheet('full'),
  });

  function proceed() {
    // For example, 'counting' opens the note and 'refused' the full sheet, while 'renewing' has no
    // entry and reports 'resumed' instead.
    const due = SHEET_AT[stage];
    if (due) setSheet(due);
    else report('resumed');
  }

  async function store() {
    // The order is settled before the details are stored. If that throws, `confirm` passes the
    // failure to `showFailure`.
    const isStored = await storing.store(form, await payableHold());
    // After a failure the note stays open, since the message is shown inside it.
    if (isStored) setSheet(undefined);
    return isStored;
  }

  function confirm() {
    // The countdown may have ended under the open note.
    if (SHEET_AT[stage] !== 'note') proceed();
    else void send(() => store().catch(storing.showFailure));
  }

  const sheets = {
    open: sheet,
    storing: { ...storing, isStoring: stage === 'sending' || stage === 'overdue' },
    // Closes a sheet only if it is still the open one: when 'available' has replaced 'note', a
    // late dismissal of the note changes nothing.
    onClose: (name: DetailsSheet) => setSheet((open) => (open === name ? undefined : open)),
    onConfirm: confirm,
    onContinue() {
      setSheet(undefined);
      report('resumed');
      restartCountdown();
    },
    // An amendment returns to its own date selection with the booking, a new booking to the start
    // of the selection.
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
    coupon: { ...coupon, applyOrRemove: () => send(coupon.applyOrRemove) },
    sheets,
    /** While the price to pay is about to change. */
    isRepricing: coupon.isPending || stage === 'renewing',
    onExpire: () => report('timeUp'),
    proceed,
  };
}
