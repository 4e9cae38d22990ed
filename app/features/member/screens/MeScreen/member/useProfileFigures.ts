import { useAuth } from '@tarvo/core/auth/authContext';
import {
  useProfileGetMemberRewardsProgressQuery,
  useProfileGetPointBalanceQuery,
} from '@tarvo/core/domains/member/rewardQueries';
import { useOnRefocus } from '@tarvo/core/navigation/useOnRefocus';

export function useProfileFigures() {
  const { userProfile, isFetchingUserProfile } = useAuth();
  const [balance, balanceQuery] = useProfileGetPointBalanceQuery(userProfile?.id ?? '');
  const [bonus, bonusQuery] = useProfileGetMemberRewardsProgressQuery();
  useOnRefocus(() => void balanceQuery.refetch());

  return {
    username: userProfile?.firstname,
    isAmountHidden: !userProfile,
    totalPoint: balance?.totalPoint,
    totalVLDollar: balance?.totalVLDollar,
    subPoints: balance?.subPoints ?? [],
    progress: bonus?.progress,
    isLoadingMemberInfo: isFetchingUserProfile,
    isLoading: balanceQuery.isFetching || bonusQuery.isFetching,
  };
}

export type ProfileFigures = ReturnType<typeof useProfileFigures>;
