// biome-ignore lint/style/noRestrictedImports: a redemption must not be asked for again by itself
import { useQuery } from '@tanstack/react-query';
import { issControllerRedeemMemberStoresOffer, issControllerRedeemPromoCode } from '@tarvo/api/operations';
import {
  issControllerCreatePurchaseMutation,
  issControllerGetMemberBalancesOptions,
  issControllerGetMemberRewardsHistoryOptions,
  issControllerGetMemberRewardsProgressOptions,
  issControllerGetMemberStoresOfferOptions,
  issControllerGetMemberTierOptions,
  issControllerManualRedeemPromoCodeMutation,
  issControllerRedeemMemberStoresOfferOptions,
} from '@tarvo/api/queries';
import type { GiftStatus, OfferSortOption } from '@tarvo/api/records';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { useBackendLanguage } from '../../language/useBackendLanguage';

export function useProfileGetPointBalanceQuery(memberNumber: string) {
  const query = { memberNumber, lang: useBackendLanguage() };
  return usePayloadQuery(issControllerGetMemberBalancesOptions({ query }));
}

export function useProfileGetMemberTierQuery() {
  const query = { lang: useBackendLanguage() };
  return usePayloadQuery(issControllerGetMemberTierOptions({ query }));
}

export const useProfileGetMemberRewardsProgressQuery = () =>
  usePayloadQuery(issControllerGetMemberRewardsProgressOptions());

export function useProfileGetMemberRewardsHistoryLazyQuery(status: GiftStatus, isWanted: boolean) {
  const query = { lang: useBackendLanguage(), status, page: 1, size: 99 };
  return usePayloadQuery({
    ...issControllerGetMemberRewardsHistoryOptions({ query }),
    enabled: isWanted,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
}

export function useProfileGetStoreOffersQuery(memberNumber: string, sortOption: OfferSortOption) {
  const query = { memberNumber, page: 1, size: 100, sortOption, lang: useBackendLanguage() };
  return usePayloadQuery({ ...issControllerGetMemberStoresOfferOptions({ query }), gcTime: 0 });
}

/** It writes: a lost answer would spend the points twice. So it is never retried, nor asked again as a page's data are. */
export function useProfileRedeemMemberStoresOfferLazyQuery(rewardStoreId: string, rewardOfferId: string) {
  const body = { rewardStoreId, rewardOfferId };
  const query = useQuery({
    ...issControllerRedeemMemberStoresOfferOptions({ body }),
    // Without the cache's abort signal, so that leaving the screen does not break the call off half way.
    queryFn: async () => (await issControllerRedeemMemberStoresOffer({ body })).data,
    enabled: false,
    gcTime: 0,
    staleTime: 0,
    retry: false,
  });
  return [query.data?.data?.status, query] as const;
}

/** Unlike the others, gives the whole envelope. */
export function useProfileRedeemPromoCodeMutation() {
  const mutation = useWrite({
    mutationKey: ['issControllerRedeemPromoCodeMutation'],
    mutationFn: (promoCode: string) => issControllerRedeemPromoCode({ body: { promoCode } }),
  });
  return [mutation.data?.data, mutation] as const;
}

export const useProfileManualRedeemPromoCodeMutation = () =>
  usePayloadMutation(issControllerManualRedeemPromoCodeMutation());

export const useProfileCreatePurchaseMutation = () =>
  usePayloadMutation(issControllerCreatePurchaseMutation());
