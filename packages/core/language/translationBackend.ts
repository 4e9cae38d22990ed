/*
 * Feeds the engine one language and namespace at a time. The main namespace takes the published
 * set when it has texts; otherwise the built-in table fills in, except for English, which stays
 * empty there.
 */
import { loadBuiltInTexts } from '@tarvo/i18n/builtInTexts';
import { translations } from '@tarvo/platform/translations';
import type { BackendModule } from 'i18next';
import { debugLogger } from '../logging/debugLogger';
import packageManifest from '../package.json';
import { NAMESPACE } from './engine';
import { FALLBACK_LANGUAGE } from './languages';

const debug = debugLogger('tarvo:i18n');

async function requestTranslation(language: string) {
  debug('backendPhrase: language=%s', language);
  // The update comes first, so that the set read from the cache next is the newest one available.
  await translations.update(language, packageManifest.version);
  return translations.cachedSet(language);
}

async function loadTexts(language: string, namespace: string) {
  // For the built-in namespace this is false at once, and the service is not asked.
  const published = namespace === NAMESPACE && (await requestTranslation(language));
  if (published && Object.keys(published).length > 0) return published;
  // English left unpublished must not go before the built-in texts of another language.
  if (namespace === NAMESPACE && language === FALLBACK_LANGUAGE) return {};

  const builtIn = await loadBuiltInTexts(language);
  if (!builtIn) throw new Error(`No texts for the language "${language}"`);
  return builtIn;
}

/** The engine's source of texts: the over-the-air service first, then the built-in table. */
export const translationBackend: BackendModule = {
  type: 'backend',
  init() {},
  read(language, namespace, done) {
    // The engine takes a true second argument beside an error as a request to try again.
    const shouldRetry = false;
    loadTexts(language, namespace).then(
      (texts) => done(null, texts),
      (error) => done(error, shouldRetry),
    );
  },
};
