import { backendLanguageOf } from './languages';
import { useLanguage } from './useLanguage';

/** The `lang` that requests send, and the language of their answers. */
export const useBackendLanguage = () => backendLanguageOf(useLanguage());
