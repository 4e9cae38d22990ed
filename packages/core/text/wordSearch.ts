import { isHan, isLetterOrNumber } from './characterClasses';

/**
 * How every search reads words, typed or stored: without accents, case, full-width forms or spare blanks. The result stays
 * decomposed, so a half-typed Korean syllable matches too.
 */
export const normalizeString = (text?: string | null) =>
  (text ?? '')
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/\s+/g, ' ')
    .trim();

function codePointBefore(text: string, position: number) {
  const pair = text.codePointAt(position - 2) ?? 0;
  return pair > 0xffff ? pair : text.charCodeAt(position - 1);
}

/** Where the query first starts a word, or -1. Both texts come from `normalizeString`. */
export function indexOfQueryAtWordStartNormalized(text?: string | null, query?: string | null) {
  if (!text || !query) return -1;
  let position = text.indexOf(query);
  while (position > 0 && isLetterOrNumber(codePointBefore(text, position))) {
    position = text.indexOf(query, position + 1);
  }
  return position;
}

/** Normalises only the text: callers normalise the query once for a whole list. */
export const indexOfQueryAtWordStart = (text: string | null | undefined, normalizedQuery: string) =>
  indexOfQueryAtWordStartNormalized(normalizeString(text), normalizedQuery);

export const hasChineseCharacter = (text?: string | null) =>
  Array.from(text ?? '').some((character) => isHan(character.codePointAt(0) ?? 0));

/** For normalised texts: whether one of their words starts as typed. Chinese has no gaps, so there it may stand anywhere. */
export function wordStartTest(typed: string) {
  const query = normalizeString(typed);
  return hasChineseCharacter(typed)
    ? (text: string) => text.includes(query)
    : (text: string) => indexOfQueryAtWordStartNormalized(text, query) >= 0;
}

export const isInAnyName = (query: string, names: (string | null | undefined)[]) =>
  names.some((name) => name && normalizeString(name).includes(normalizeString(query)));
