import { settings } from '@tarvo/settings';
import { LANGUAGES, type LanguageCode } from '../../language/languages';

/** The rewards site has home pages of its own for the two Chinese languages only. */
export function getRewardsHomeSSOLink(language: LanguageCode) {
  const locale = language.startsWith('zh') && LANGUAGES.find(({ code }) => code === language)?.webViewLocale;
  return settings.login.rewardsOrigin + (locale ? `/${locale}/home` : '');
}
