/*
 * Turns typed text into suggestions of operators, cities, stations, routes and times. Names are
 * searched across the stored languages by findByNames, but shown in the current one through
 * useCoachMetaUtil. Route codes are gathered by findRoutes from the coaches in the store, so only
 * routes already fetched can be suggested. Priority counts from 1, and a lower number is a better
 * match.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { compact, sortBy, uniq } from 'es-toolkit';
import { useAtomValue } from 'jotai';
import { normalizeCode } from '../../../text/codes';
import { normalizeString } from '../../../text/wordSearch';
import type { MetaByLanguage } from '../../timetables/metaAtom';
import { atStart, getTimeSuggestion, rankOnLadder, suggestAcrossLanguages, whole } from '../ranking';
import type { FlightSuggestion } from '../suggestions';
import { coachAgentMetaAtom, coachCityMetaAtom, coachesAtom, coachStationMetaAtom } from './coachAtoms';
import { useCoachMetaUtil } from './useCoachMetaUtil';

export type CoachSuggestionSearch = ReturnType<typeof useSuggestionSearch>;

/** The code itself ranks first, then each name that starts with the text, then each name that holds it. */
function findByNames<Meta>(
  text: string,
  meta: MetaByLanguage<Meta> | null,
  namesOf: (record: Meta) => (string | undefined)[],
  describe: (code: string, record: Meta) => Omit<FlightSuggestion, 'id'>,
) {
  const query = normalizeString(text);
  const typedCode = normalizeCode(text);
  // An empty query would be found at index 0 of every name, so all records would match.
  if (!query) return [];
  return suggestAcrossLanguages(meta, (record, code) => {
    const names = namesOf(record).map(normalizeString);
    // The first rung that matches sets the priority. With a name and a region, "delt" misses the
    // code and the name Lindau but starts the region Delta: priority 3 at index 0.
    const rank = rankOnLadder([
      whole(normalizeCode(code), typedCode),
      ...names.map((name) => atStart(name, query)),
      ...names.map((name) => name.indexOf(query)),
    ]);
    return rank && { id: code, ...describe(code, record), ...rank };
  });
}

function findRoutes(text: string, coaches: Record<string, OperatingCoach> | null) {
  const query = normalizeCode(text);
  if (!query) return [];
  // Coaches on the same route give one suggestion, and those with an empty code give none.
  const codes = uniq(compact(Object.values(coaches ?? {}).map((coach) => coach.routeCode)));
  const routes = codes.flatMap((code): FlightSuggestion[] => {
    const searched = normalizeCode(code);
    // For "k5", K5 is a whole match with priority 1, and K50 holds it at index 0 with priority 2.
    const rank = rankOnLadder([whole(searched, query), searched.indexOf(query)]);
    return rank ? [{ id: code, type: 'route', display: code, ...rank }] : [];
  });
  return sortBy(routes, ['priority']);
}

export function useSuggestionSearch() {
  const operators = useAtomValue(coachAgentMetaAtom);
  const cities = useAtomValue(coachCityMetaAtom);
  const stations = useAtomValue(coachStationMetaAtom);
  const { idMap } = useAtomValue(coachesAtom);
  const { getCoachAgentName, getCoachCityName, getCoachStationName } = useCoachMetaUtil();

  return {
    // Listing the full name first puts it on rungs 2 and 4 and the name on rungs 3 and 5.
    getOperatorSuggestion: (text: string) =>
      findByNames(
        text,
        operators,
        ({ fullName, name }) => [fullName, name],
        (code, { logo }) => ({ type: 'operator', display: getCoachAgentName(code), logo: logo?.url }),
      ),
    getCitySuggestion: (text: string) =>
      findByNames(
        text,
        cities,
        ({ name, region }) => [name, region],
        (code) => ({ type: 'city', display: getCoachCityName(code) }),
      ),
    getStationSuggestion: (text: string) =>
      findByNames(
        text,
        stations,
        ({ name }) => [name],
        (code) => ({ type: 'station', display: getCoachStationName(code) || code }),
      ),
    getRouteCodeSuggestion: (text: string) => findRoutes(text, idMap),
    getTimeSuggestion,
  };
}
