import { useSprintfTranslation } from './useSprintfTranslation';

/** The language whose texts are shown. */
export function useLanguage() {
  return useSprintfTranslation().i18n.resolvedLanguage;
}
