import { uniqBy } from 'es-toolkit';
import { BACKEND_LANGUAGES, type BackendLanguage } from '../../language/languages';
import type { MetaByLanguage } from '../timetables/metaAtom';
import type { FlightSuggestion } from './suggestions';
import { getGenericTimeSuggestion } from './timeQuery';

export const NO_MATCH = -1;

export const whole = (text: string | undefined, query: string) => (text === query ? 0 : NO_MATCH);
export const atStart = (text: string | undefined, query: string) => (text?.startsWith(query) ? 0 : NO_MATCH);

/** Takes where the query was found on each rung of a ladder, best first. The first rung that holds is the priority. */
export function rankOnLadder(positions: number[]) {
  const rung = positions.findIndex((position) => position !== NO_MATCH);
  return rung < 0 ? undefined : { priority: rung + 1, queryMatchIndex: positions[rung] };
}

/** The first language in which a code matches decides its rank. */
export const suggestAcrossLanguages = <Meta>(
  meta: MetaByLanguage<Meta> | null,
  suggest: (record: Meta, code: string, language: BackendLanguage) => FlightSuggestion | undefined,
) =>
  uniqBy(
    BACKEND_LANGUAGES.flatMap((language) =>
      Object.entries(meta?.[language] ?? {}).flatMap(
        ([code, record]) => (record && suggest(record, code, language)) ?? [],
      ),
    ),
    (suggestion) => suggestion.id,
  );

export function getTimeSuggestion(text: string): FlightSuggestion | undefined {
  const typed = text.normalize('NFKC').trimStart();
  // A blank behind a single time asks for the rest of its hour. Anywhere else it means nothing.
  const suggestion = getGenericTimeSuggestion(typed) ?? getGenericTimeSuggestion(typed.trimEnd());
  return suggestion && { ...suggestion, queryMatchIndex: 0 };
}
