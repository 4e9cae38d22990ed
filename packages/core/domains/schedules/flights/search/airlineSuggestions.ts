/*
 * Turns typed text into airline suggestions. The text is normalized once, each airline is ranked
 * against it across the languages, and a hit is shown by its name in the current language where
 * there is one.
 */
import type { BackendLanguage } from '../../../../language/languages';
import { indexOfQueryAtWordStartNormalized, normalizeString } from '../../../../text/wordSearch';
import type { AirlineMeta } from '../../../flights/metaAtoms';
import type { MetaByLanguage } from '../../../timetables/metaAtom';
import { atStart, rankOnLadder, suggestAcrossLanguages, whole } from '../../ranking';

/**
 * The position on the ladder becomes the priority, lower being better: "wing" starts Wingfield,
 * giving 3 at index 0, but only a later word of Zephyr Wings, giving 5 at index 7.
 */
function rankAirline(airline: AirlineMeta, query: string) {
  const name = airline.searchName ?? normalizeString(airline.name);
  const icao = airline.searchIcao ?? normalizeString(airline.icao);
  return rankOnLadder([
    whole(airline.iata?.toLowerCase(), query),
    whole(icao, query),
    atStart(name, query),
    atStart(icao, query),
    indexOfQueryAtWordStartNormalized(name, query),
  ]);
}

export function findAirlines(
  text: string,
  airlines: MetaByLanguage<AirlineMeta> | null,
  language: BackendLanguage,
) {
  const query = normalizeString(text);
  if (!query) return [];

  return suggestAcrossLanguages(airlines, (airline, code) => {
    const rank = rankAirline(airline, query);
    // The match may come from another language, so the current language's record is looked up by
    // code, with the matched one as fallback.
    const shown = airlines?.[language]?.[code] ?? airline;
    if (!rank || !shown.name) return undefined;
    return {
      id: code,
      type: 'airline',
      display: shown.name,
      logo: shown.squareLogo?.url,
      ...rank,
      originalPriority: rank.priority,
      airline,
    };
  });
}
