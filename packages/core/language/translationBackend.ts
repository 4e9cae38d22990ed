import { loadBuiltInTexts } from '@tarvo/i18n/builtInTexts';
import { translations } from '@tarvo/platform/translations';
import type { BackendModule } from 'i18next';
import { debugLogger } from '../logging/debugLogger';
import packageManifest from '../package.json';

const debug = debugLogger('tarvo:i18n');

async function requestTranslation(language: string) {
  debug('backendPhrase: language=%s', language);
  await translations.update(language, packageManifest.version);
  return translations.cachedSet(language);
}

/** The sets are never merged: a key that a published set lacks shows in English. */
async function loadTexts(language: string) {
  const published = await requestTranslation(language);
  if (published && Object.keys(published).length > 0) return published;

  const builtIn = await loadBuiltInTexts(language);
  if (!builtIn) throw new Error(`No texts for the language "${language}"`);
  return builtIn;
}

/** The engine's source of texts: the over-the-air service first, then the built-in table. */
export const translationBackend: BackendModule = {
  type: 'backend',
  init() {},
  read(language, _namespace, done) {
    const shouldRetry = false;
    loadTexts(language).then(
      (texts) => done(null, texts),
      (error) => done(error, shouldRetry),
    );
  },
};
