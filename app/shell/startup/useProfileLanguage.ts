import { useProfileUpdateUserProfileMutation } from '@tarvo/core/domains/member/profileQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useEffect } from 'react';

/** Keeps the profile's language that of the app, so that pushes and e-mails arrive in it. */
export function useProfileLanguage(isDataReady: boolean) {
  const language = useBackendLanguage();
  const [, { mutate }] = useProfileUpdateUserProfileMutation();

  useEffect(() => {
    if (isDataReady) mutate({ body: { language } });
  }, [isDataReady, language, mutate]);
}
