/*
 * Keeps the current hold together with its coupon, and replaces the hold whenever the server
 * prices it anew. Applying, removing and reapplying a coupon all pass through `send`, which stores
 * the repriced hold. Failures become a coupon state for the user, and an unclear one also marks
 * the order as unknown. `payableHold` settles that doubt before payment, so callers should pay
 * with its result and not with `hold`.
 */
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import {
  COUPON_STATES,
  failedCouponState,
  INVALID_COUPON,
  type ValetCouponState,
  withCouponResult,
} from '@tarvo/core/domains/valet/coupon';
import { useParkingValetParkingProccessCouponMutation } from '@tarvo/core/domains/valet/valetQueries';
import { refusalOf } from '@tarvo/core/http/failure';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { readCode } from '@tarvo/core/text/codes';
import { keyboard } from '@tarvo/platform/keyboard';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:ValetParkingBookingPersonalDetailsScreen');

/**
 * Null, undefined and an empty code all count as no coupon.
 */
const stateFor = (couponCode?: string | null) => (couponCode ? COUPON_STATES.applied : COUPON_STATES.none);

/** The current hold and its coupon. Each change of the coupon brings a new price and a new order to pay. */
export function useCouponedHold(firstHold: ValetParkingHoldSpace, booking?: ValetParkingBooking) {
  const [hold, setHold] = useState(firstHold);
  const [code, setCode] = useState(booking?.couponCode ?? '');
  const [state, setState] = useState<ValetCouponState>(stateFor(booking?.couponCode));
  // False after a failure that isn't a refusal: the server may have processed the coupon although
  // no answer came, so the order in `hold` may be outdated.
  const [isOrderKnown, setIsOrderKnown] = useState(true);
  const [, processing] = useParkingValetParkingProccessCouponMutation();

  // Takes the hold as an argument because `setHold` doesn't change the `hold` of the running
  // closure. Without a `couponCode` the call removes the coupon.
  async function send(priced: ValetParkingHoldSpace, couponCode?: string) {
    const result = (await processing.mutateAsync({ bookRefNo: priced.bookRefNo, couponCode })).data.data;
    if (!result) throw new Error('The answer holds no prices');
    const repriced = withCouponResult(priced, result);
    setHold(repriced);
    setIsOrderKnown(true);
    return repriced;
  }

  // Never rejects for a failed request, so `replaceHold` still completes when the old coupon can't
  // be applied to the new hold.
  async function apply(priced: ValetParkingHoldSpace, couponCode: string) {
    try {
      await send(priced, couponCode);
      setState(COUPON_STATES.applied);
    } catch (failure) {
      noteFailure(failure);
      setState(failedCouponState(failure));
    }
  }

  async function remove() {
    try {
      await send(hold);
      setState(COUPON_STATES.removed);
      // The typed code is cleared after a successful removal; if that fails, it stays in the box.
      setCode('');
    } catch (failure) {
      noteFailure(failure);
      setState(COUPON_STATES.notRemoved);
    }
  }

  function noteFailure(failure: unknown) {
    debug('The coupon was not processed', failure);
    if (!refusalOf(failure)) setIsOrderKnown(false);
  }

  async function applyOrRemove() {
    // One action serves both ways. With the status 'SUCCESS' it removes the coupon, whatever the
    // box holds; otherwise it applies the typed code, and a blank one is marked invalid without a
    // request.
    const isRemoval = state.status === 'SUCCESS';
    const typed = readCode(code);
    if (!isRemoval && !typed) return setState(INVALID_COUPON);
    keyboard.dismiss();
    await (isRemoval ? remove() : apply(hold, typed));
  }

  /** A new hold has no coupon, so that of the last one is applied again. */
  async function replaceHold(renewed: ValetParkingHoldSpace) {
    // Uses the code of the last hold and not the text in the box, which may be half typed.
    const couponCode = renewed.couponCode || hold.couponCode;
    setHold(renewed);
    setIsOrderKnown(true);
    setCode(couponCode ?? '');
    setState(stateFor(renewed.couponCode));
    if (couponCode && !renewed.couponCode) await apply(renewed, couponCode);
  }

  /** The hold with an order that can be paid, which a coupon whose answer was lost may have replaced. */
  async function payableHold() {
    if (isOrderKnown) return hold;
    return send(hold, hold.couponCode ?? undefined).catch((failure) => {
      // A refusal is a definite answer, so the known hold is still used. Other failures are thrown
      // on, which stops the storing.
      if (refusalOf(failure)) return hold;
      throw failure;
    });
  }

  return {
    hold,
    payableHold,
    replaceHold,
    coupon: { code, setCode, state, applyOrRemove, isPending: processing.isPending },
  };
}

export type Coupon = ReturnType<typeof useCouponedHold>['coupon'];
