import { LANGUAGES_CODES, type LanguageCode } from '../language/languages';

/** Starts the request for every language but the current one. The caller awaits and catches them. */
export function otherLanguageRequestPromiseMap<Answer>(
  request: (language: LanguageCode) => Promise<Answer>,
  currentLanguage: string,
) {
  const requests: Partial<Record<LanguageCode, Promise<Answer>>> = {};
  for (const language of LANGUAGES_CODES) {
    if (language !== currentLanguage) requests[language] = request(language);
  }
  return requests;
}
