import {
  issControllerCreatePurchase,
  issControllerGetMemberRewardsHistory,
  issControllerRedeemMemberStoresOffer,
  issControllerRedeemPromoCode,
} from '@tarvo/api/operations';
import {
  issControllerCreatePurchaseMutation,
  issControllerManualRedeemPromoCodeMutation,
} from '@tarvo/api/queries';
import type { GiftStatus } from '@tarvo/api/records';
import { inDeviceZone } from '../../dates/zones';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { renewOperations } from '../../http/renewal';
import { getBackendLanguage } from '../../language/engine';
import { fetchCouponList } from './useCoupons';

async function readGifts(status: GiftStatus) {
  const query = { lang: getBackendLanguage(), status, page: 1, size: 99 };
  return (await issControllerGetMemberRewardsHistory({ query })).data.data?.content ?? [];
}

/** Whether the member has been given a coupon or a gift since then. Their dates may lack the milliseconds. */
async function hasNewReward(since: number) {
  const [gifts, coupons] = await Promise.all([readGifts('active'), fetchCouponList()]);
  return [
    ...gifts.map(({ acquireDate }) => acquireDate),
    ...(coupons.data?.offers ?? []).map(({ assignedDate }) => assignedDate),
  ].some((date) => !inDeviceZone(date || 0).isBefore(since, 'second'));
}

/** It writes, for all its name says. */
export function useProfileRedeemMemberStoresOfferLazyQuery(rewardStoreId: string, rewardOfferId: string) {
  const body = { rewardStoreId, rewardOfferId };
  return usePayloadMutation({
    mutationFn: async () => (await issControllerRedeemMemberStoresOffer({ body })).data,
    findOut: async (_, sentAt) =>
      (await hasNewReward(sentAt)) ? { ...DONE, data: { status: 'success' } } : undefined,
  });
}

export const useProfileRedeemPromoCodeMutation = () =>
  usePayloadMutation({
    mutationKey: ['issControllerRedeemPromoCodeMutation'],
    mutationFn: async (promoCode: string) =>
      (await issControllerRedeemPromoCode({ body: { promoCode } })).data,
    findOut: async (_, sentAt) => ((await hasNewReward(sentAt)) ? DONE : undefined),
  });

export const useProfileManualRedeemPromoCodeMutation = () =>
  usePayloadMutation({
    ...issControllerManualRedeemPromoCodeMutation(),
    findOut: async ({ body }) =>
      (await readGifts('redeemed')).some(({ userOfferId }) => userOfferId === body.userOfferId)
        ? DONE
        : undefined,
    // A gift that another phone has used must not be offered again.
    onError: (_error, _variables, _result, { client }) =>
      renewOperations(client, /^issControllerGetMemberRewardsHistory$/),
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
