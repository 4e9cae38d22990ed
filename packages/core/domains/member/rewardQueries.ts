/*
 * Reads a member's points, tier, progress, gifts and store offers through query hooks. Where the
 * backend language is part of the query, a change of language asks again.
 */
import {
  issControllerGetMemberBalancesOptions,
  issControllerGetMemberRewardsHistoryOptions,
  issControllerGetMemberRewardsProgressOptions,
  issControllerGetMemberStoresOfferOptions,
  issControllerGetMemberTierOptions,
} from '@tarvo/api/queries';
import type { GiftStatus, OfferSortOption } from '@tarvo/api/records';
import { usePayloadQuery } from '../../http/payloadHooks';
import { useBackendLanguage } from '../../language/useBackendLanguage';

/**
 * Asks nothing while the member number is empty.
 */
export function useProfileGetPointBalanceQuery(memberNumber: string) {
  const query = { memberNumber, lang: useBackendLanguage() };
  return usePayloadQuery({
    ...issControllerGetMemberBalancesOptions({ query }),
    enabled: memberNumber !== '',
  });
}

export function useProfileGetMemberTierQuery() {
  const query = { lang: useBackendLanguage() };
  return usePayloadQuery(issControllerGetMemberTierOptions({ query }));
}

export const useProfileGetMemberRewardsProgressQuery = () =>
  usePayloadQuery(issControllerGetMemberRewardsProgressOptions());

/**
 * Asks only while isWanted holds, for one page of up to 99 gifts. The answer never goes stale
 * while in use, but is dropped once unused, so the next use asks afresh.
 */
export function useProfileGetMemberRewardsHistoryLazyQuery(status: GiftStatus, isWanted: boolean) {
  const query = { lang: useBackendLanguage(), status, page: 1, size: 99 };
  return usePayloadQuery({
    ...issControllerGetMemberRewardsHistoryOptions({ query }),
    enabled: isWanted,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
}

/**
 * One page of up to 100 offers, also dropped once unused.
 */
export function useProfileGetStoreOffersQuery(memberNumber: string, sortOption: OfferSortOption) {
  const query = { memberNumber, page: 1, size: 100, sortOption, lang: useBackendLanguage() };
  return usePayloadQuery({ ...issControllerGetMemberStoresOfferOptions({ query }), gcTime: 0 });
}
