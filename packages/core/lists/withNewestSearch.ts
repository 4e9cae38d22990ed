import { normalizeString } from '../text/wordSearch';

const MAX_ENTRIES = 10;

/** Puts a search in front of the remembered ones. Letter case and accents do not make it another search. */
export function withNewestSearch<Entry extends { query: string }>(entries: Entry[], added: Entry) {
  const isSame = ({ query }: Entry) => normalizeString(query) === normalizeString(added.query);
  if (entries[0] && isSame(entries[0])) return entries;
  return [added, ...entries.filter((entry) => !isSame(entry))].slice(0, MAX_ENTRIES);
}
