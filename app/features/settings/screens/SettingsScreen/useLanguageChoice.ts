/*
 * Handles the choice of a language from the press to the saved profile. A choice is refused with
 * an alert if its content is not there yet; otherwise the app's language changes first, and the
 * profile follows.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { isAndroid } from '@tarvo/core/device/platform';
import { useProfileUpdateUserProfileMutation } from '@tarvo/core/domains/member/profileQueries';
import { backendLanguageOf, type LanguageCode } from '@tarvo/core/language/languages';
import { setLanguage } from '@tarvo/core/language/setLanguage';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useState } from 'react';
import { isLanguageAvailable } from './isLanguageAvailable';
import { logAction } from './logAction';

export function useLanguageChoice(onChanged: () => void) {
  const language = useLanguage();
  const alerts = useAlerts();
  const { userProfile } = useAuth();
  const [, profileUpdate] = useProfileUpdateUserProfileMutation();
  // Kept apart from the active language so that the picker moves at once, while the texts may
  // still be loading.
  const [selected, setSelected] = useState(language);

  async function switchTo(code: LanguageCode) {
    setSelected(code);
    // A falsy result means the switch did not take effect, as when a later choice overtook it.
    // Stopping here keeps the outdated language out of the profile.
    if (!(await setLanguage(code))) return;
    onChanged();
    profileUpdate.mutate({ body: { language: backendLanguageOf(code) } });
    if (isAndroid()) IndoorMapModule.mapInit(code, userProfile?.id ?? '');
  }

  function choose(code: LanguageCode) {
    logAction(`Changed language to: ${code}`);
    if (isLanguageAvailable(code))
      switchTo(code).catch((error) => console.error('Failed to change language:', error));
    else alerts.show({ title: 'Not available', message: `Language content for ${code} is not available` });
  }

  return [selected, choose] as const;
}
