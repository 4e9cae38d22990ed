import {
  issControllerCreatePurchase,
  issControllerGetMemberRewardsHistory,
  issControllerRedeemMemberStoresOffer,
  issControllerRedeemPromoCode,
} from '@tarvo/api/operations';
import {
  issControllerCreatePurchaseMutation,
  issControllerGetMemberBalancesOptions,
  issControllerGetMemberRewardsHistoryOptions,
  issControllerGetMemberRewardsProgressOptions,
  issControllerGetMemberStoresOfferOptions,
  issControllerGetMemberTierOptions,
  issControllerManualRedeemPromoCodeMutation,
} from '@tarvo/api/queries';
import type { GiftStatus, OfferSortOption } from '@tarvo/api/records';
import { DONE, usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { getResolvedLanguage } from '../../language/engine';
import { useLanguage } from '../../language/useLanguage';
import { hasNewReward } from '../rewards/newRewards';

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

export function useProfileRedeemMemberStoresOfferMutation(rewardStoreId: string, rewardOfferId: string) {
  const body = { rewardStoreId, rewardOfferId };
  return usePayloadMutation({
    mutationFn: async () => (await issControllerRedeemMemberStoresOffer({ body })).data,
    findOut: async (_, sentAt) =>
      (await hasNewReward(sentAt)) ? { ...DONE, data: { status: 'success' } } : undefined,
  });
}

/** Unlike the others, gives the whole envelope. */
export function useProfileRedeemPromoCodeMutation() {
  const mutation = useWrite({
    mutationKey: ['issControllerRedeemPromoCodeMutation'],
    mutationFn: async (promoCode: string) =>
      (await issControllerRedeemPromoCode({ body: { promoCode } })).data,
    findOut: async (_, sentAt) => ((await hasNewReward(sentAt)) ? DONE : undefined),
  });
  return [mutation.data, mutation] as const;
}

export const useProfileManualRedeemPromoCodeMutation = () =>
  usePayloadMutation({
    ...issControllerManualRedeemPromoCodeMutation(),
    async findOut({ body }) {
      const query = { lang: getResolvedLanguage(), status: 'redeemed', page: 1, size: 99 } as const;
      const { data } = await issControllerGetMemberRewardsHistory({ query });
      return data.data?.content?.some(({ userOfferId }) => userOfferId === body.userOfferId)
        ? DONE
        : undefined;
    },
  });

export const useProfileCreatePurchaseMutation = () =>
  usePayloadMutation({
    ...issControllerCreatePurchaseMutation(),
    // Registered a second time, a receipt earns nothing more, and tells of the first.
    async findOut({ body }) {
      const { data } = await issControllerCreatePurchase({ body });
      return data.data?.status === 'registered' ? { ...data, data: { status: 'success' as const } } : data;
    },
  });
