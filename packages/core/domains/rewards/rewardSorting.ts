/*
 * Orders the member's coupons and gifts, and supplies the translated sort options for each list of
 * rewards. The option values double as keys into the labels and the coupon orders, so a new option
 * needs an entry in both. Sorting returns a new array and leaves the given one as it was.
 */
import type { Gift } from '@tarvo/api/records';
import { orderBy } from 'es-toolkit';
import { useSprintfTranslation } from '../../language/useSprintfTranslation';
import type { Coupon } from './coupon';

const LABELS = {
  faceValue: 'coupon_sorted_by_face_value',
  expiredDate: 'coupon_sorted_by_expiry_date',
  receivedDate: 'coupon_sorted_by_received_date',
  usedDate: 'coupon_sorted_by_used_date',
} as const;

export type SortPickOption = keyof typeof LABELS;

/**
 * All of these sort upwards. Received and used dates are negated to put the latest first: times 5
 * and 9 become -5 and -9, so 9 leads.
 */
const COUPON_ORDERS: Record<SortPickOption, (coupon: Coupon) => number> = {
  expiredDate: ({ expireDate }) => expireDate.getTime(),
  faceValue: ({ faceValue }) => faceValue,
  receivedDate: ({ assignedDate }) => -assignedDate.getTime(),
  usedDate: ({ redeemedDate }) => -redeemedDate.getTime(),
};

export const sortCoupons = (coupons: readonly Coupon[], option?: SortPickOption) =>
  option ? orderBy(coupons, [COUPON_ORDERS[option]], ['asc']) : [...coupons];

/**
 * Whatever option is not the received date, or none at all, puts the gift that ends soonest first.
 */
export const sortGifts = (gifts: readonly Gift[], option?: SortPickOption) =>
  option === 'receivedDate'
    ? orderBy(gifts, ['acquireDate'], ['desc'])
    : orderBy(gifts, ['redemptionEndDate'], ['asc']);

/** The first option of a list is its default. */
export function useMyRewardSortOptions() {
  const { t } = useSprintfTranslation();
  const options = (...values: SortPickOption[]) =>
    values.map((value) => ({ value, label: t(LABELS[value]) }));
  const unused = options('expiredDate', 'faceValue', 'receivedDate');
  return {
    myRewardSortOptions: {
      active: unused,
      used: options('usedDate', 'faceValue'),
      expired: unused,
      gift: options('expiredDate', 'receivedDate'),
    },
  };
}
