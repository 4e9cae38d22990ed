import { isHan, isLetterOrNumber } from './characterClasses';

/** Drops accents and case. The result stays decomposed, so a half-typed Korean syllable matches too. */
export const normalizeString = (text?: string | null) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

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
