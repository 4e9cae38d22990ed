/*
 * Gathers what the rewards store shows for one kind of offer: the offers, the member's points and
 * the sort order. Both queries are for the current member and are fetched again on focus. One
 * answer holds coupons and gifts together, and the kind decides which part is returned.
 */
import type { OfferSortOption } from '@tarvo/api/records';
import { useMemberNumber } from '@tarvo/core/auth/useMemberId';
import {
  useProfileGetPointBalanceQuery,
  useProfileGetStoreOffersQuery,
} from '@tarvo/core/domains/member/rewardQueries';
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { filterContents } from '@tarvo/core/domains/rewards/storeOffers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { useState } from 'react';

const SORT_OPTIONS = [
  ['recommended', 'coupon_sorted_by_recommended'],
  ['requiredPointsAscending', 'coupon_sorted_by_points_low_to_high'],
  ['requiredPointsDescending', 'coupon_sorted_by_points_high_to_low'],
  ['newArrivals', 'coupon_sorted_by_new_arrival'],
] as const;

/** The backend does the sorting. Each kind keeps its own order. */
export function useRewardsStore(kind: OfferType) {
  const { t } = useSprintfTranslation();
  const memberNumber = useMemberNumber() ?? '';
  const [sorts, setSorts] = useState<Partial<Record<OfferType, OfferSortOption>>>({});
  // Until the member picks an order, 'recommended' is requested while selectedValue stays
  // undefined.
  const [store, offersQuery] = useProfileGetStoreOffersQuery(memberNumber, sorts[kind] ?? 'recommended');
  const [balance, balanceQuery] = useProfileGetPointBalanceQuery(memberNumber);
  const { ecoupon, gift } = filterContents(store?.content);
  const options = SORT_OPTIONS.map(([value, label]) => ({ value, label: t(label) }));

  useRefetchOnFocus(offersQuery.refetch);
  useRefetchOnFocus(balanceQuery.refetch);

  // A balance that has arrived without a totalPoint counts as 0, which keeps it apart from one
  // still unknown.
  return {
    offers: kind === OfferTypes.Coupon ? ecoupon : gift,
    offersQuery,
    /** Nothing until it is known. */
    totalPoint: balance && (balance.totalPoint ?? 0),
    sorting: {
      options,
      selectedValue: options.find(({ value }) => value === sorts[kind]),
      // Spreading the old record keeps the other kind's choice. The new order changes the argument
      // of the offers query.
      onValueChange: ({ value }: { value: OfferSortOption; label: string }) =>
        setSorts({ ...sorts, [kind]: value }),
    },
  };
}
