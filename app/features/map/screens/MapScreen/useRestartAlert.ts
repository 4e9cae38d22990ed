/*
 * Compares the language stored for the map with the app's current one when the screen mounts, and
 * asks for a restart if they differ.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { mmkvStorage } from '@tarvo/core/storage/mmkvStorage';
import { ASYNC_STORAGE_KEYS } from '@tarvo/core/storage/storageKeys';
import { useEffect, useEffectEvent } from 'react';

/** On iOS the map keeps the language that it was started in until the app restarts. */
export function useRestartAlert() {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const language = useLanguage();

  const check = useEffectEvent(() => {
    // With ja stored and the app in en the alert appears; with en stored nothing happens.
    if (!isIOS() || mmkvStorage.getItem(ASYNC_STORAGE_KEYS.MAP_LANGUAGE) === language) return;
    alerts.show({
      title: t('map_ios_change_language_title'),
      message: t('map_ios_change_language_description'),
      buttons: [{ text: t('map_ios_change_language_confirm_button') }],
    });
  });
  // Runs once per mount, so a language changed while the screen stays open is not noticed until it
  // is opened again.
  useEffect(() => check(), []);
}
