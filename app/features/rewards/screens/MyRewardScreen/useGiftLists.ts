import type { Gift } from '@tarvo/api/records';
import { useProfileGetMemberRewardsHistoryLazyQuery } from '@tarvo/core/domains/member/rewardQueries';
import type { StatusType } from '@tarvo/core/domains/rewards/coupon';

/** Without a code a gift cannot be collected at the counter. */
const filterGiftsWithPasscode = (gifts: Gift[] = []) => gifts.filter(({ passcode }) => passcode !== null);

export function useGiftLists() {
  const [, active] = useProfileGetMemberRewardsHistoryLazyQuery('active');
  const [, used] = useProfileGetMemberRewardsHistoryLazyQuery('redeemed');
  const [, expired] = useProfileGetMemberRewardsHistoryLazyQuery('expired');
  const queries = { active, used, expired };
  const isLoaded = Object.values(queries).every(({ data }) => data?.data);

  function reload() {
    for (const query of Object.values(queries)) void query.refetch();
  }

  return {
    ofStatus: (status: StatusType) => ({
      data: filterGiftsWithPasscode(queries[status].data?.data?.content),
      isLoading: queries[status].isFetching,
    }),
    isLoaded,
    /** Loads until all three lists are there. */
    request() {
      if (!isLoaded) reload();
    },
    reload,
  };
}
