/*
 * Decides which filter items a search text finds and which one it names exactly. Both functions
 * compare normalized texts of the items; locations widen the search but do not count as exact.
 */
import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { weakMemo } from '@tarvo/core/domains/schedules/weakMemo';
import { normalizeString, wordStartTest } from '@tarvo/core/text/wordSearch';
import { compact, uniq } from 'es-toolkit';

export const DEFAULT_MIN_SEARCH_QUERY_LENGTH = 1;

const normalized = (texts: (string | undefined)[]) => uniq(compact(texts.map(normalizeString)));

const getNormalizedSearchHaystacksByScope = weakMemo((item: FilterListItem) => {
  const names = [item.label, item.code, item.subCode, ...(item.searchMatchTexts ?? [])];
  return {
    withoutLocation: normalized(names),
    withLocation: normalized([...names, ...(item.searchMatchLocation ?? [])]),
  };
});

export function narrowItems(items: FilterListItem[], text: string, minLength: number) {
  // A blank text, or one too short once trimmed, narrows nothing and gives back the same array.
  if (!normalizeString(text) || text.trim().length < minLength) return items;
  const isFoundIn = wordStartTest(text);
  // One matching text is enough: "fie" finds "Alder Field", "ield" does not.
  return items.filter((item) => getNormalizedSearchHaystacksByScope(item).withLocation.some(isFoundIn));
}

/** A city or a country may have several airports, so it is never an exact match. */
export function findExactMatch(items: FilterListItem[], text: string) {
  const query = normalizeString(text);
  return items.find((item) => getNormalizedSearchHaystacksByScope(item).withoutLocation.includes(query));
}
