import type { TranslationKey } from '@tarvo/i18n/keys';
import { createInstance, type InitOptions } from 'i18next';
import {
  backendLanguageOf,
  FALLBACK_LANGUAGE,
  isLanguageCode,
  type LanguageCode,
  SUPPORTED_LANGUAGES,
} from './languages';

export const NAMESPACE = 'translation';

/** Read for what the published sets of the language and of English lack, such as texts newer than the set. */
const BUILT_IN_NAMESPACE = 'builtIn';

export const NAMESPACES = [NAMESPACE, BUILT_IN_NAMESPACE];

export const ENGINE_OPTIONS: InitOptions = {
  fallbackLng: FALLBACK_LANGUAGE,
  supportedLngs: SUPPORTED_LANGUAGES,
  load: 'currentOnly',
  ns: NAMESPACES,
  defaultNS: NAMESPACE,
  fallbackNS: BUILT_IN_NAMESPACE,
  // Keys are flat, and some hold a full stop.
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
};

/** The app's one translation engine. `initializeI18n` starts it. */
export const i18n = createInstance();

const readiness = { isReady: false };

/** Ready once the first translations have loaded. */
export const getI18nRef = () => readiness;

/** The language whose texts are shown. */
export function getResolvedLanguage(engine = i18n): LanguageCode {
  const language = engine.resolvedLanguage ?? engine.language;
  return isLanguageCode(language) ? language : FALLBACK_LANGUAGE;
}

/** The `lang` that requests send, and the language of their answers. */
export const getBackendLanguage = () => backendLanguageOf(getResolvedLanguage());

/** The engine's own lookup, for code outside screens: it fills no placeholders, and a missing key gives the key. */
export function translate(key: TranslationKey, language?: LanguageCode): string {
  return i18n.t(key, { lng: language }) ?? key;
}
