/*
 * Bundles what the login code needs from hooks into one plain object that can be called outside
 * rendering. That object is made once and kept in state, while the profile and the fetching flag
 * are returned anew on each render.
 */
import type { UserProfile } from '@tarvo/api/records';
import { useState } from 'react';
import { logAnalyticsFailure } from '../../../analytics/logAnalyticsFailure';
import { PERFORMANCE_TRACES } from '../../../analytics/traces';
import { useFirebasePerformanceTrace } from '../../../analytics/useFirebasePerformanceTrace';
import type { UserCredentials } from '../../../auth/credentials';
import { getBackendLanguage } from '../../../language/engine';
import { useNotification } from '../../notifications/notificationContext';
import { useProfileGetProfileLazyQuery, useProfileUpdateUserProfileMutation } from '../profileQueries';

/** What logging in and out needs from hooks. */
export interface AuthServices {
  fetchProfile(): Promise<UserProfile | undefined>;
  /** Tells the backend the language. Nobody waits for it, and a failure is ignored. */
  updateUserProfile(): void;
  clearEndPoints(sender?: UserCredentials): Promise<void>;
  linkEndPoints(): Promise<void>;
  startTrace(): void;
  stopTrace(): void;
}

/** The services keep their identity. */
export function useAuthServices() {
  const [profile, { refetch, isFetching }] = useProfileGetProfileLazyQuery();
  const [, { mutate }] = useProfileUpdateUserProfileMutation();
  const [startTrace, stopTrace] = useFirebasePerformanceTrace(PERFORMANCE_TRACES.LOAD_USER_PROFILE);
  const { clearEndPoints, linkEndPoints } = useNotification();
  // The initializer runs for the first render only, so whatever is captured here must stay valid
  // as long as the component lives.
  const [services] = useState<AuthServices>(() => ({
    // Without throwOnError, refetch would resolve even after a failure. This way a failed fetch
    // rejects, and undefined means an answer without data.
    fetchProfile: async () => (await refetch({ throwOnError: true })).data?.data,
    // The language is read at each call, so a later change of it is sent too.
    updateUserProfile: () => mutate({ body: { language: getBackendLanguage() } }),
    clearEndPoints,
    linkEndPoints,
    startTrace: () => void startTrace().catch(logAnalyticsFailure),
    stopTrace,
  }));

  return { services, profile, isFetchingUserProfile: isFetching };
}
