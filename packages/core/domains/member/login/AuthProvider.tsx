import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { logAnalyticsFailure } from '../../../analytics/logAnalyticsFailure';
import { PROPERTY_LOGIN_STATUS, setLoginStatusProperty } from '../../../analytics/userProperties';
import { AuthContext } from '../../../auth/authContext';
import { getUserCredentialsStore, onIdentityChange, storedMemberIdAtom } from '../../../auth/credentials';
import { isLoggedInAtom, userProfileAtom, wasLoggedInAtom } from '../../../auth/loginState';
import { forgetPersonalQueries } from '../../../auth/personalQueries';
import { useAnotherTry } from '../../../device/useAnotherTry';
import { useOnForeground } from '../../../device/useAppState';
import { useIsConnected } from '../../../device/useIsConnected';
import { logError } from '../../../logging/crashLog';
import { globalStore } from '../../../storage/globalStore';
import { createAuthOperations } from './authOperations';
import { useAuthServices } from './authServices';
import { bookingOwnerIdAtom, giveBookingsTo } from './clearLocalUserData';
import { createProfileLoader } from './profileLoader';

async function checkStoredCredentials() {
  const credentials = await getUserCredentialsStore();
  globalStore.set(wasLoggedInAtom, Boolean(credentials?.accessToken));
  const memberId = globalStore.get(storedMemberIdAtom);
  // An earlier version of the app has not noted it at the login.
  if (memberId && !globalStore.get(bookingOwnerIdAtom)) giveBookingsTo(memberId);
}

/** Owns the member's login state. Belongs inside the query cache and the notification provider. */
export function AuthProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const wasLoggedIn = useAtomValue(wasLoggedInAtom);
  const userProfile = useAtomValue(userProfileAtom);
  const isConnected = useIsConnected();
  const queryClient = useQueryClient();
  const { services, profile, isFetchingUserProfile } = useAuthServices();
  const [profileLoader] = useState(() => createProfileLoader(services));
  const [operations] = useState(() => createAuthOperations(services, profileLoader));

  useEffect(
    () =>
      onIdentityChange(() => {
        // Another user's profile would pass for this one's, and keep that from being loaded.
        globalStore.set(userProfileAtom, null);
        void forgetPersonalQueries(queryClient);
        void checkStoredCredentials();
      }),
    [queryClient],
  );

  useEffect(() => {
    void checkStoredCredentials();
    setLoginStatusProperty(PROPERTY_LOGIN_STATUS[isLoggedIn ? 'login' : 'logout']).catch(logAnalyticsFailure);
  }, [isLoggedIn]);

  useEffect(() => {
    if (profile) void profileLoader.renew(profile).catch(logError);
  }, [profile, profileLoader]);

  // Does nothing unless the keychain could not be read before.
  useOnForeground(() => void getUserCredentialsStore());

  // Follows the atoms themselves: a profile that arrives during a logout is gone again before any render shows it.
  useEffect(() => {
    function follow() {
      if (globalStore.get(userProfileAtom)) profileLoader.dropInheritedProfile();
      else if (isConnected) profileLoader.loadIfMissing();
    }
    // Not at once, so that a login which clears the profile can start its own load first.
    const followSoon = () => void Promise.resolve().then(follow);
    const stops = [globalStore.sub(userProfileAtom, followSoon), onIdentityChange(followSoon)];
    follow();
    return () => {
      for (const stop of stops) stop();
    };
  }, [isConnected, profileLoader]);

  // Without a profile the app acts as the member on some screens, and as a guest on others.
  useAnotherTry(!userProfile && isConnected === true, profileLoader.loadIfMissing);

  return (
    <AuthContext value={{ ...operations, isLoggedIn, wasLoggedIn, isFetchingUserProfile, userProfile }}>
      {children}
    </AuthContext>
  );
}
