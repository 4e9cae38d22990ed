import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import {
  COUPON_STATES,
  refusedCouponState,
  type ValetCouponState,
  withCouponResult,
} from '@tarvo/core/domains/valet/coupon';
import { useParkingValetParkingProccessCouponMutation } from '@tarvo/core/domains/valet/valetQueries';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { keyboard } from '@tarvo/platform/keyboard';
import { useState } from 'react';

const debug = debugLogger('tarvo:app:screens:ValetParkingBookingPersonalDetailsScreen');

const stateFor = (couponCode?: string | null) => (couponCode ? COUPON_STATES.applied : COUPON_STATES.none);

/** The current hold and its coupon. Each change of the coupon brings a new price and a new order to pay. */
export function useCouponedHold(firstHold: ValetParkingHoldSpace, booking?: ValetParkingBooking) {
  const [hold, setHold] = useState(firstHold);
  const [code, setCode] = useState(booking?.couponCode ?? '');
  const [state, setState] = useState<ValetCouponState>(stateFor(booking?.couponCode));
  const [, processing] = useParkingValetParkingProccessCouponMutation();

  async function send(couponCode?: string) {
    const result = (await processing.mutateAsync({ bookRefNo: hold.bookRefNo, couponCode })).data?.data;
    if (!result) throw new Error('The answer holds no prices');
    setHold((current) => withCouponResult(current, result));
    setState(couponCode ? COUPON_STATES.applied : COUPON_STATES.removed);
    if (!couponCode) setCode('');
  }

  async function applyOrRemove() {
    const isRemoval = state.status === 'SUCCESS';
    if (!isRemoval && !code) return setState(refusedCouponState());
    keyboard.dismiss();
    try {
      await send(isRemoval ? undefined : code);
    } catch (failure) {
      debug('The coupon was not processed', failure);
      setState(isRemoval ? COUPON_STATES.notRemoved : refusedCouponState(failure));
    }
  }

  return {
    hold,
    replaceHold(renewed: ValetParkingHoldSpace) {
      setHold(renewed);
      setCode(renewed.couponCode ?? '');
      setState(stateFor(renewed.couponCode));
    },
    coupon: { code, setCode, state, applyOrRemove, isPending: processing.isPending },
  };
}

export type Coupon = ReturnType<typeof useCouponedHold>['coupon'];
