import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useProfileUpdateUserProfileMutation } from '@tarvo/core/domains/member/profileQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useEffect } from 'react';

/** Keeps the profile's language that of the app, also when it was chosen offline: pushes and e-mails arrive in it. */
export function useProfileLanguage(isDataReady: boolean) {
  const language = useBackendLanguage();
  const isConnected = useIsConnected();
  const [, { mutate }] = useProfileUpdateUserProfileMutation();

  useEffect(() => {
    if (isDataReady && isConnected) mutate({ body: { language } });
  }, [isDataReady, isConnected, language, mutate]);
}
