/*
 * Collects the profile, the point balance and the bonus progress into one flat object for the
 * member's page. The balance depends on the profile's id, the bonus does not, and both are asked
 * for again when the screen regains focus. The profile is also wrapped as a question, so that its
 * absence can be shown as an error with a retry.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import {
  useProfileGetMemberRewardsProgressQuery,
  useProfileGetPointBalanceQuery,
} from '@tarvo/core/domains/member/rewardQueries';
import type { Question } from '@tarvo/core/http/question';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { noop } from 'es-toolkit';
import { useState } from 'react';

const LOST = new Error('The profile could not be loaded');

function useProfileQuestion(): Question {
  const { userProfile, isFetchingUserProfile, loadUserProfile } = useAuth();
  const isMissing = !userProfile && !isFetchingUserProfile;
  // It is asked for again and again, and the notice must not come and go with that.
  const [isLost, setIsLost] = useState(isMissing);
  // Setting state while rendering makes React render again at once, without showing the old value.
  // The flag turns on when the profile is missing and off when one arrives; a new fetch in between
  // changes nothing. After a flip the condition is false, which ends the loop.
  if (isLost ? userProfile : isMissing) setIsLost(!isLost);

  return {
    data: userProfile,
    error: isLost ? LOST : null,
    isLoading: isFetchingUserProfile,
    refetch: () => loadUserProfile(),
  };
}

export function useProfileFigures() {
  const { userProfile, isFetchingUserProfile } = useAuth();
  const [balance, balanceQuery] = useProfileGetPointBalanceQuery(userProfile?.id ?? '');
  const [bonus, bonusQuery] = useProfileGetMemberRewardsProgressQuery();
  // Hooks must run in the same order on each render, so without a profile a no-op is passed and
  // the call itself stays.
  useRefetchOnFocus(userProfile ? balanceQuery.refetch : noop);
  useRefetchOnFocus(bonusQuery.refetch);

  return {
    profileQuestion: useProfileQuestion(),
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
