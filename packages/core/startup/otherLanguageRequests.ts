import { BACKEND_LANGUAGES, type BackendLanguage } from '../language/languages';

/** Starts the request for every language but the current one. The caller awaits and catches them. */
export function otherLanguageRequestPromiseMap<Answer>(
  request: (language: BackendLanguage) => Promise<Answer>,
  currentLanguage: string,
) {
  const requests: Partial<Record<BackendLanguage, Promise<Answer>>> = {};
  for (const language of BACKEND_LANGUAGES) {
    if (language !== currentLanguage) requests[language] = request(language);
  }
  return requests;
}
