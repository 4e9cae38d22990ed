import {
  issControllerGetMemberBalancesOptions,
  issControllerGetMemberRewardsHistoryOptions,
  issControllerGetMemberRewardsProgressOptions,
  issControllerGetMemberStoresOfferOptions,
  issControllerGetMemberTierOptions,
} from '@tarvo/api/queries';
import type { GiftStatus, OfferSortOption } from '@tarvo/api/records';
import { usePayloadQuery } from '../../http/payloadHooks';
import { useLanguage } from '../../language/useLanguage';

export function useProfileGetPointBalanceQuery(memberNumber: string) {
  const query = { memberNumber, lang: useLanguage() };
  return usePayloadQuery(issControllerGetMemberBalancesOptions({ query }));
}

export function useProfileGetMemberTierQuery() {
  const query = { lang: useLanguage() };
  return usePayloadQuery(issControllerGetMemberTierOptions({ query }));
}

export const useProfileGetMemberRewardsProgressQuery = () =>
  usePayloadQuery(issControllerGetMemberRewardsProgressOptions());

export function useProfileGetMemberRewardsHistoryLazyQuery(status: GiftStatus, isWanted: boolean) {
  const query = { lang: useLanguage(), status, page: 1, size: 99 };
  return usePayloadQuery({
    ...issControllerGetMemberRewardsHistoryOptions({ query }),
    enabled: isWanted,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
}

export function useProfileGetStoreOffersQuery(memberNumber: string, sortOption: OfferSortOption) {
  const query = { memberNumber, page: 1, size: 100, sortOption, lang: useLanguage() };
  return usePayloadQuery({ ...issControllerGetMemberStoresOfferOptions({ query }), gcTime: 0 });
}
