import { loadBuiltInTexts } from '@tarvo/i18n/builtInTexts';
import type { BackendModule } from 'i18next';
import { debugLogger } from '../logging/debugLogger';
import { ENGINE_OPTIONS, getI18nRef, i18n } from './engine';
import { getPreferredLanguage } from './preferredLanguage';

const debug = debugLogger('tarvo:i18n');

const backend: BackendModule = {
  type: 'backend',
  init() {},
  read(language, _namespace, done) {
    loadBuiltInTexts(language).then(
      (texts) => done(null, texts),
      (error) => done(error, false),
    );
  },
};

/** Starts loading the start language and English. Screens that translate suspend until both are there. */
export function initializeI18n() {
  const preferredLanguage = getPreferredLanguage();
  debug('initializeI18n: preferredLanguage=%s', preferredLanguage);

  i18n.on('loaded', (loaded) => {
    debug('loaded: %O', Object.keys(loaded));
    getI18nRef().isReady = true;
  });
  void i18n.use(backend).init({ ...ENGINE_OPTIONS, lng: preferredLanguage });
}
