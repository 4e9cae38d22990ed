import { flightLiveActivityBridge } from '../device/flightLiveActivityBridge';
import { debugLogger } from '../logging/debugLogger';
import { i18n } from './engine';
import type { LanguageCode } from './languages';
import { saveLanguage } from './preferredLanguage';
import { changeDigitalWalletLocale } from './walletLocale';

const debug = debugLogger('tarvo:core:i18n:i18n');

/** Switches the whole app, and saves the choice. Tells whether it did: a later choice may overtake a slow one. */
export async function setLanguage(language: LanguageCode) {
  debug('setLanguage: %s', language);
  try {
    await i18n.changeLanguage(language);
    if (i18n.language !== language) return false;
    flightLiveActivityBridge.updateAllLiveActivitiesForLanguage(language);
    void changeDigitalWalletLocale(language);
    saveLanguage(language);
    return true;
  } catch (error) {
    console.error('[i18n] Error setting language:', error);
    return false;
  }
}
