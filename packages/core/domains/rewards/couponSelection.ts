import { intersection, omit, sumBy } from 'es-toolkit';
import { type Coupon, couponKey } from './coupon';

/** The pieces picked for one checkout, under each coupon's key. */
export type CouponSelection = Record<string, { pieces: number; coupon: Coupon }>;

export const piecesOf = (selection: CouponSelection, coupon: Coupon) =>
  selection[couponKey(coupon)]?.pieces ?? 0;

/** A change of 0 puts all of the coupon's pieces back. */
export function withPiecesAdded(selection: CouponSelection, coupon: Coupon, change: number): CouponSelection {
  const key = couponKey(coupon);
  const pieces = Math.min(piecesOf(selection, coupon) + change, coupon.assetIds.length);
  return change === 0 || pieces <= 0 ? omit(selection, [key]) : { ...selection, [key]: { pieces, coupon } };
}

export const pickedEntries = (selection: CouponSelection) =>
  Object.values(selection).filter(({ pieces }) => pieces > 0);

/** The same picks among reloaded coupons, whose groups may have gained or lost pieces. */
export const picksAmong = (coupons: Coupon[], selection: CouponSelection) =>
  pickedEntries(selection).reduce<CouponSelection>((picks, { pieces, coupon }) => {
    const reloaded = coupons.find(({ assetIds }) => intersection(assetIds, coupon.assetIds).length > 0);
    return reloaded ? withPiecesAdded(picks, reloaded, pieces) : picks;
  }, {});

export const getCouponIds = (selection: CouponSelection) =>
  pickedEntries(selection).flatMap(({ pieces, coupon }) => coupon.assetIds.slice(0, pieces));

export const getTotalPrice = (selection: CouponSelection) =>
  sumBy(pickedEntries(selection), ({ pieces, coupon }) => pieces * coupon.faceValue);
