/*
 * Describes how a coupon attempt on a valet booking ended and merges an accepted result into the
 * held space. Failures become a state with a message key; fixed outcomes come from
 * `COUPON_STATES`.
 */
import type { ValetCouponResult, ValetParkingHoldSpace } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { refusalOf } from '../../http/failure';

export interface ValetCouponState {
  status: 'NONE' | 'SUCCESS' | 'ERROR' | 'CANCELLED';
  translateKey?: TranslationKey;
}

export const COUPON_STATES = {
  none: { status: 'NONE' },
  applied: { status: 'SUCCESS', translateKey: 'valet_parking_personal_info_discount_applied' },
  removed: { status: 'CANCELLED' },
  notRemoved: { status: 'SUCCESS', translateKey: 'valet_parking_personal_info_discount_removal_failed' },
} as const satisfies Record<string, ValetCouponState>;

/**
 * Keyed by the refusal's own `code`; a missing or unlisted code ends as `INVALID_COUPON`.
 */
const REFUSALS = new Map<number | undefined, TranslationKey>([
  [401, 'valet_parking_personal_info_discount_record_not_found'],
  [402, 'valet_parking_personal_info_discount_lose_effectiveness'],
  [403, 'valet_parking_personal_info_discount_expired'],
]);

const errorState = (translateKey: TranslationKey): ValetCouponState => ({ status: 'ERROR', translateKey });

export const INVALID_COUPON = errorState('valet_parking_personal_info_discount_error_invalid');

export function failedCouponState(failure: unknown) {
  const refusal = refusalOf(failure);
  // Without a refusal nothing was said about the coupon, so the message asks to try again.
  if (!refusal) return errorState('generic_error_occurred_try_again');
  const reason = REFUSALS.get(refusal.code);
  return reason ? errorState(reason) : INVALID_COUPON;
}

/**
 * Fields that the result lacks keep the hold's value, while a total of 0 does replace it.
 * `couponCode` has no such fallback, so a result without one clears it.
 */
export const withCouponResult = (
  hold: ValetParkingHoldSpace,
  result: ValetCouponResult,
): ValetParkingHoldSpace => ({
  ...hold,
  secureHash: result.secureHash ?? hold.secureHash,
  breakdownList: result.breakdownList ?? hold.breakdownList,
  totalParkingFee: result.totalParkingFee ?? hold.totalParkingFee,
  refNoForPay: result.refNoForPay ?? hold.refNoForPay,
  couponCode: result.couponCode,
});
