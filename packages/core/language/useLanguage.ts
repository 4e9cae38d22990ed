import { useSprintfTranslation } from './useSprintfTranslation';

/** The language whose texts are shown, and the `lang` that requests send. */
export function useLanguage() {
  return useSprintfTranslation().i18n.resolvedLanguage;
}
