import { ENGINE_OPTIONS, getI18nRef, i18n, NAMESPACE } from '@tarvo/core/language/engine';
import { FALLBACK_LANGUAGE, LANGUAGES_CODES, type LanguageCode } from '@tarvo/core/language/languages';

/** Puts the app into a language at once, without saving it. Wrap it in `act` while something is rendered. */
export function switchLanguage(language: LanguageCode) {
  void i18n.changeLanguage(language);
}

/** Holds all the built-in texts from the start, so that nothing suspends or asks the translation service. */
export function startInEnglish() {
  if (!i18n.isInitialized) {
    const resources = Object.fromEntries(
      LANGUAGES_CODES.map((code) => [code, { [NAMESPACE]: require(`../i18n/generated/${code}.json`) }]),
    );
    void i18n.init({ ...ENGINE_OPTIONS, resources, lng: FALLBACK_LANGUAGE, initAsync: false });
  }
  switchLanguage(FALLBACK_LANGUAGE);
  getI18nRef().isReady = true;
}
