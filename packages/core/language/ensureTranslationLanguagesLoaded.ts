import { i18n, NAMESPACE, NAMESPACES } from './engine';
import { LANGUAGES_CODES } from './languages';

/** For searches that match a typed text in every language. Never fails. */
export async function ensureTranslationLanguagesLoaded() {
  const missing = LANGUAGES_CODES.filter((language) => !i18n.hasResourceBundle(language, NAMESPACE));
  if (missing.length === 0) return;

  // Unlike `loadLanguages`, this also waits for a language that another caller is loading.
  const error = await new Promise((resolve) =>
    i18n.services.backendConnector.load(missing, NAMESPACES, resolve),
  );
  if (error)
    console.warn('[i18n] ensureTranslationLanguagesLoaded: failed to load languages', missing, error);
}
