import {
  issControllerCreatePurchase,
  issControllerGetMemberBalances,
  issControllerGetMemberRewardsHistory,
  issControllerRedeemMemberStoresOffer,
  issControllerRedeemPromoCode,
} from '@tarvo/api/operations';
import {
  issControllerCreatePurchaseMutation,
  issControllerManualRedeemPromoCodeMutation,
} from '@tarvo/api/queries';
import type { GiftStatus } from '@tarvo/api/records';
import { useRef } from 'react';
import { useMemberNumber } from '../../auth/useMemberId';
import { inDeviceZone } from '../../dates/zones';
import { refusalOf } from '../../http/failure';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { renewOperations } from '../../http/renewal';
import { getBackendLanguage } from '../../language/engine';
import { unlessStalled } from '../../startup/unlessStalled';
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

const redeemCode = async (promoCode: string) =>
  (await issControllerRedeemPromoCode({ body: { promoCode } })).data;

export const useProfileRedeemPromoCodeMutation = () =>
  usePayloadMutation({
    mutationKey: ['issControllerRedeemPromoCodeMutation'],
    mutationFn: redeemCode,
    // A code works once, so it can be sent again. It is refused then if it is wrong, but also if it has worked.
    findOut: (promoCode, sentAt) =>
      redeemCode(promoCode).catch(async (error) => {
        if (refusalOf(error) && (await hasNewReward(sentAt))) return DONE;
        throw error;
      }),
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

export function useProfileCreatePurchaseMutation() {
  const memberNumber = useMemberNumber();
  const pointsBefore = useRef(Number.NaN);

  async function readPoints() {
    const query = { memberNumber, lang: getBackendLanguage() };
    const answer = await unlessStalled(issControllerGetMemberBalances({ query }));
    return answer?.data.data?.totalPoint ?? Number.NaN;
  }

  return usePayloadMutation({
    ...issControllerCreatePurchaseMutation(),
    async mutationFn({ body }) {
      pointsBefore.current = await readPoints();
      return (await issControllerCreatePurchase({ body })).data;
    },
    // Registered a second time, a receipt earns nothing more. Only the points tell whether the first time was just now.
    async findOut({ body }) {
      const { data } = await issControllerCreatePurchase({ body });
      if (data.data?.status !== 'registered') return data;
      const hasEarned = (await readPoints()) > pointsBefore.current;
      return hasEarned ? { ...data, data: { status: 'success' as const } } : data;
    },
  });
}
