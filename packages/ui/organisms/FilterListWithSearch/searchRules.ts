import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { weakMemo } from '@tarvo/core/domains/schedules/weakMemo';
import {
  hasChineseCharacter,
  indexOfQueryAtWordStartNormalized,
  normalizeString,
} from '@tarvo/core/text/wordSearch';
import { compact, uniq } from 'es-toolkit';

export const DEFAULT_MIN_SEARCH_QUERY_LENGTH = 1;

const normalized = (texts: (string | undefined)[]) =>
  uniq(compact(texts.map((text) => normalizeString(text?.trim()))));

const getNormalizedSearchHaystacksByScope = weakMemo((item: FilterListItem) => {
  const names = [item.label, item.code, item.subCode, ...(item.searchMatchTexts ?? [])];
  return {
    withoutLocation: normalized(names),
    withLocation: normalized([...names, ...(item.searchMatchLocation ?? [])]),
  };
});

export function narrowItems(items: FilterListItem[], text: string, minLength: number) {
  const query = normalizeString(text.trim());
  if (!query || text.trim().length < minLength) return items;
  // Chinese is written without gaps, so a word may start anywhere.
  const isFoundIn = hasChineseCharacter(text)
    ? (haystack: string) => haystack.includes(query)
    : (haystack: string) => indexOfQueryAtWordStartNormalized(haystack, query) >= 0;
  return items.filter((item) => getNormalizedSearchHaystacksByScope(item).withLocation.some(isFoundIn));
}

/** A city or a country may have several airports, so it is never an exact match. */
export function findExactMatch(items: FilterListItem[], text: string) {
  const query = normalizeString(text.trim());
  return items.find((item) => getNormalizedSearchHaystacksByScope(item).withoutLocation.includes(query));
}
