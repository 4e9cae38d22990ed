/*
 * Fetches the member's gifts as one query per status and offers them under the app's status names.
 * `reload` acts on the shared query cache, so the fresh answers come back through these same
 * queries.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { Gift } from '@tarvo/api/records';
import { useProfileGetMemberRewardsHistoryLazyQuery } from '@tarvo/core/domains/member/rewardQueries';
import type { StatusType } from '@tarvo/core/domains/rewards/coupon';

/** Without a code a gift cannot be collected at the counter. */
const filterGiftsWithPasscode = (gifts: Gift[] = []) => gifts.filter(({ passcode }) => passcode !== null);

export function useGiftLists(isShown: boolean) {
  const queryClient = useQueryClient();
  const [, active] = useProfileGetMemberRewardsHistoryLazyQuery('active', isShown);
  // The server's word for 'used' is 'redeemed'; the mapping is made here and in `queries`.
  const [, used] = useProfileGetMemberRewardsHistoryLazyQuery('redeemed', isShown);
  const [, expired] = useProfileGetMemberRewardsHistoryLazyQuery('expired', isShown);
  const queries = { active, used, expired };

  return {
    ofStatus: (status: StatusType) => ({
      data: filterGiftsWithPasscode(queries[status].data?.data?.content),
      query: queries[status],
    }),
    isLoaded: Object.values(queries).every(({ data }) => data?.data),
    // A key matches if it begins with an object containing this `_id`, so one call covers the
    // three statuses. Resetting, unlike invalidating, also drops the old data, and the lists go
    // back to loading.
    reload: () =>
      void queryClient.resetQueries({ queryKey: [{ _id: 'issControllerGetMemberRewardsHistory' }] }),
  };
}
