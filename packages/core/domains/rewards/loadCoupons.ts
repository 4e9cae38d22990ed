/*
 * Asks the loyalty service for the member's coupons and finds the one that belongs to a given
 * offer.
 */
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import type { LoyaltyId } from '@tarvo/platform/loyalty/types';
import { askLoyaltyService } from './askLoyaltyService';
import { CouponStatus } from './coupon';
import { type CouponListAnswer, covertToCouponsFromResponse } from './couponAnswers';

export const fetchCouponList = (): Promise<CouponListAnswer> =>
  askLoyaltyService((accessToken) => LoyaltyModule.getCouponList(accessToken));

/** Prefers a coupon that can still be used. */
export async function loadCouponByOfferId(offerId: LoyaltyId, language: string) {
  // Ids are compared as text, so 7 matches "7".
  const coupons = covertToCouponsFromResponse((await fetchCouponList()).data, language).filter(
    (coupon) => String(coupon.offerId) === String(offerId),
  );
  // One offer can have several groups, by status and date. Without an active one the first listed
  // is taken, and without any the result is undefined.
  return coupons.find(({ status }) => status === CouponStatus.Active) ?? coupons[0];
}
