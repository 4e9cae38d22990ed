import { LANGUAGES } from '../../language/languages';
import { useLanguage } from '../../language/useLanguage';

/** The first path segment of the rewards site's addresses. */
export function useVairoRewardsWebViewLocale() {
  const language = useLanguage();
  return LANGUAGES.find(({ code }) => code === language)?.webViewLocale ?? 'en_US';
}
