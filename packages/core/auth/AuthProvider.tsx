import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { logAnalyticsFailure } from '../analytics/logAnalyticsFailure';
import { PROPERTY_LOGIN_STATUS, setLoginStatusProperty } from '../analytics/userProperties';
import { useIsConnected } from '../device/useIsConnected';
import { globalStore } from '../storage/globalStore';
import { AuthContext } from './authContext';
import { createAuthOperations } from './authOperations';
import { useAuthServices } from './authServices';
import { getUserCredentialsStore, onIdentityChange } from './credentials';
import { isLoggedInAtom, userProfileAtom, wasLoggedInAtom } from './loginState';
import { forgetPersonalQueries } from './personalQueries';
import { createProfileLoader } from './profileLoader';

async function checkStoredCredentials() {
  const credentials = await getUserCredentialsStore();
  globalStore.set(wasLoggedInAtom, Boolean(credentials?.accessToken));
}

/** Owns the member's login state. Belongs inside the query cache and the notification provider. */
export function AuthProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const wasLoggedIn = useAtomValue(wasLoggedInAtom);
  const userProfile = useAtomValue(userProfileAtom);
  const isConnected = useIsConnected();
  const queryClient = useQueryClient();
  const { services, isFetchingUserProfile } = useAuthServices();
  const [profileLoader] = useState(() => createProfileLoader(services));
  const [operations] = useState(() => createAuthOperations(services, profileLoader));

  useEffect(() => onIdentityChange(() => void forgetPersonalQueries(queryClient)), [queryClient]);

  useEffect(() => {
    void checkStoredCredentials();
    setLoginStatusProperty(PROPERTY_LOGIN_STATUS[isLoggedIn ? 'login' : 'logout']).catch(logAnalyticsFailure);
  }, [isLoggedIn]);

  // Follows the atom itself: a profile that arrives during a logout is gone again before any render shows it.
  useEffect(() => {
    function follow() {
      if (globalStore.get(userProfileAtom)) profileLoader.dropInheritedProfile();
      else if (isConnected) profileLoader.loadIfMissing();
    }
    follow();
    // Not at once, so that a login which clears the profile can start its own load first.
    return globalStore.sub(userProfileAtom, () => void Promise.resolve().then(follow));
  }, [isConnected, profileLoader]);

  return (
    <AuthContext value={{ ...operations, isLoggedIn, wasLoggedIn, isFetchingUserProfile, userProfile }}>
      {children}
    </AuthContext>
  );
}
