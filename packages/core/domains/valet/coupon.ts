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

const REFUSALS = new Map<number | undefined, TranslationKey>([
  [401, 'valet_parking_personal_info_discount_record_not_found'],
  [402, 'valet_parking_personal_info_discount_lose_effectiveness'],
  [403, 'valet_parking_personal_info_discount_expired'],
]);

export const refusedCouponState = (failure?: unknown): ValetCouponState => ({
  status: 'ERROR',
  translateKey:
    REFUSALS.get(refusalOf(failure)?.code) ?? 'valet_parking_personal_info_discount_error_invalid',
});

export const withCouponResult = (
  hold: ValetParkingHoldSpace,
  result: Partial<ValetCouponResult>,
): ValetParkingHoldSpace => ({
  ...hold,
  secureHash: result.secureHash ?? hold.secureHash,
  breakdownList: result.breakdownList ?? hold.breakdownList,
  totalParkingFee: result.totalParkingFee ?? hold.totalParkingFee,
  refNoForPay: result.refNoForPay ?? hold.refNoForPay,
  couponCode: result.couponCode,
});
