import { isPlainObject, mapValues } from 'es-toolkit';
import { BACKEND_LANGUAGES, FALLBACK_LANGUAGE } from '../../language/languages';
import type { PerLanguage } from '../../startup/referenceSource';

const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** Fills the fields that were left untranslated. Adds no key, and takes lists as they are. */
function fillBlanks<Value>(own: Value, fallback: Value): Value {
  if (isBlank(own)) return fallback ?? own;
  if (!isPlainObject(own) || !isPlainObject(fallback)) return own;
  return { ...own, ...mapValues(own, (field, key) => fillBlanks(field, fallback[key])) };
}

/** Like `fillBlanks`, and also takes over the keys that only the fallback has. */
function mergeRecords<Value>(own: Value, fallback: Value): Value {
  if (isBlank(own)) return fallback ?? own;
  if (!isPlainObject(own) || !isPlainObject(fallback)) return own;
  return { ...fallback, ...own, ...mapValues(own, (field, key) => mergeRecords(field, fallback[key])) };
}

/** Lays a language's entry over the fallback's. Lists are paired by position, if they are equally long. */
export function layOverFallback<Value>(own?: Value | null, fallback?: Value | null): Value | null;
export function layOverFallback(own: unknown, fallback: unknown) {
  if (!own || !fallback) return own || fallback || null;
  if (!Array.isArray(own) || !Array.isArray(fallback)) return mergeRecords(own, fallback);
  if (own.length !== fallback.length) return own;
  return own.map((element, index) => mergeRecords(element || null, fallback[index])).filter(Boolean);
}

/**
 * Fills each loaded language's blank fields from English. No language gains entries: the English data may be a
 * day older, and would bring back a shop that has closed since.
 */
export function getMergedDataByFallbackLangData<Value>(map: PerLanguage<Value>): PerLanguage<Value> {
  const fallback = map[FALLBACK_LANGUAGE];
  const merged = { ...map };
  for (const language of BACKEND_LANGUAGES) {
    const own = map[language];
    if (own && fallback && own !== fallback) merged[language] = fillBlanks<Value>(own, fallback);
  }
  return merged;
}
