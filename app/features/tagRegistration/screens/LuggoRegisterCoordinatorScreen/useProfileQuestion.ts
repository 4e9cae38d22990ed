import { useAuth } from '@tarvo/core/auth/authContext';
import type { Question } from '@tarvo/core/http/question';
import { useState } from 'react';

/** The profile, for a page that depends on it. While it is missing the app keeps asking, which must not hide the failure. */
export function useProfileQuestion(): Question {
  const { isFetchingUserProfile, loadUserProfile, userProfile } = useAuth();
  const [hasFailed, setHasFailed] = useState(false);
  const [isTrying, setIsTrying] = useState(false);
  if (!userProfile && !isFetchingUserProfile && !hasFailed) setHasFailed(true);

  return {
    data: userProfile,
    error: hasFailed && !isTrying,
    isLoading: !userProfile,
    async refetch() {
      setIsTrying(true);
      await loadUserProfile();
      setIsTrying(false);
    },
  };
}
