/*
 * Picks the start language, hands it to the live activities and starts the engine, returning
 * before any text has loaded.
 */
import { flightLiveActivityBridge } from '../device/flightLiveActivityBridge';
import { debugLogger } from '../logging/debugLogger';
import { ENGINE_OPTIONS, getI18nRef, i18n } from './engine';
import { getPreferredLanguage } from './preferredLanguage';
import { translationBackend } from './translationBackend';

const debug = debugLogger('tarvo:i18n');

/** Starts loading the start language and English. Screens that translate suspend until both are there. */
export function initializeI18n() {
  const preferredLanguage = getPreferredLanguage();
  debug('initializeI18n: preferredLanguage=%s', preferredLanguage);
  flightLiveActivityBridge.seedLiveActivityLanguage(preferredLanguage);

  void i18n.use(translationBackend).init({ ...ENGINE_OPTIONS, lng: preferredLanguage });
  // The event comes again whenever more languages load; setting the flag once more changes
  // nothing. The flag never goes back to false.
  i18n.on('loaded', (loaded) => {
    debug('loaded: %O', Object.keys(loaded));
    getI18nRef().isReady = true;
  });
}
