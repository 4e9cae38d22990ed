import { settings } from '@tarvo/settings';
import { isTranslationSet, readCache, writeCache } from './cache';
import type { TranslationsPort } from './types';

const FILE_FORMAT = 'simple_json';
/** The splash waits for this on every launch. An answer that comes later still serves the next one. */
const TIME_LIMIT_MS = 3000;

/** The service redirects to an address that names the file's version. A plain file host tags the file instead. */
function versionOf({ url, headers }: Response) {
  return url.match(/[?&]version=([^&]+)/)?.[1] ?? headers.get('ETag');
}

async function download(language: string, appVersion: string) {
  if (!settings.optional.translations) return;
  const { origin, distributionId, secret } = settings.optional.translations;
  const held = readCache(language);
  const query = new URLSearchParams({
    app_version: appVersion,
    ...(held?.version && { current_version: held.version, last_update: String(held.updatedAt) }),
  });

  const response = await fetch(`${origin}/${distributionId}/${secret}/${language}/${FILE_FORMAT}?${query}`);
  if (!response.ok) return;
  const texts: unknown = await response.json();
  if (!isTranslationSet(texts)) return;
  writeCache(language, { texts, version: versionOf(response), updatedAt: Math.floor(Date.now() / 1000) });
}

/** Plain HTTP, so this one client serves phones and the browser alike. */
export const translations: TranslationsPort = {
  update: (language, appVersion) =>
    new Promise((resolve) => {
      const timer = setTimeout(resolve, TIME_LIMIT_MS);
      const end = () => {
        clearTimeout(timer);
        resolve();
      };
      download(language, appVersion).then(end, end);
    }),
  cachedSet: (language) => readCache(language)?.texts,
};
