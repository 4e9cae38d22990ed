/*
 * Searches coaches and ferries for one keyword. The keyword is first matched to known operators,
 * ports, stations and the like, and their ids narrow a single backend request for both kinds. If
 * no answer comes, the same matches are run over the stored schedules, and the result is marked as
 * unanswered. `late` is passed on with it, so that the caller can ask again.
 */
import { transportControllerSearchCoachAndFerryTransportListOptions } from '@tarvo/api/queries';
import { compact } from 'es-toolkit';
import { useAtomValue } from 'jotai';
import { useSprintfTranslation } from '../../language/useSprintfTranslation';
import { useSearchRequest } from '../../startup/useSearchRequest';
import { coachesAtom } from '../schedules/coaches/coachAtoms';
import { createCoachConfig } from '../schedules/coaches/createCoachConfig';
import { useSuggestionSearch as useCoachSuggestions } from '../schedules/coaches/useSuggestionSearch';
import { createFerryConfig } from '../schedules/ferries/createFerryConfig';
import { ferriesAtom } from '../schedules/ferries/ferryAtoms';
import { useSuggestionSearch as useFerrySuggestions } from '../schedules/ferries/useSuggestionSearch';
import type { SearchKeyMap } from '../schedules/suggestions';
import { useTransportScheduleSearch } from '../schedules/useTransportScheduleSearch';
import { firstShown, shouldAddViewMore } from './limits';

const MOST_STORED_FERRIES = 4;
const MOST_STORED_COACHES = 10;

/** The ids of each kind that has any, or nothing when none has. */
function criteriaOf(keyMap: SearchKeyMap, kinds: Exclude<keyof SearchKeyMap, 'time'>[]) {
  // Missing and empty ids are dropped first, so a kind whose suggestions all lack an id is left
  // out of the request.
  const entries = kinds
    .map((kind) => [kind, compact((keyMap[kind] ?? []).map(({ id }) => id))] as const)
    .filter(([, ids]) => ids.length > 0);
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/**
 * "10:00 - 12:00" becomes the range "10:00-12:00", while "10:00" is sent as a single time. Without
 * a time the result is undefined, which adds no field when spread into the body.
 */
function timeCriterion({ time }: SearchKeyMap) {
  const text = time?.display.replace(/\s/g, '');
  if (!text) return undefined;
  return text.includes('-') ? { scheduledRange: text } : { scheduledTime: text };
}

/**
 * A missing list reads as empty and a missing flag as false, so callers need not check for either.
 */
const section = <Item>(found: Item[] | undefined, hasMore: boolean | undefined) => ({
  shown: firstShown(found ?? []),
  hasMore: hasMore ?? false,
});

const searchOf = (keyword: string, coachKeys: SearchKeyMap, ferryKeys: SearchKeyMap) =>
  transportControllerSearchCoachAndFerryTransportListOptions({
    body: {
      keyword,
      coaches: criteriaOf(coachKeys, ['operators', 'routes', 'cities', 'stations']),
      ferries: criteriaOf(ferryKeys, ['ferries', 'ports', 'agents']),
      ...timeCriterion(coachKeys),
    },
  });

/**
 * Only logs. The fallback itself depends on `answer` being absent.
 */
const reportFailure = (error: unknown) =>
  console.error('Online coach/ferry search failed, fallback to cache:', error);

/** Asks the backend, and looks through the stored schedules when it cannot. */
export function useCoachAndFerrySearch() {
  const { t } = useSprintfTranslation();
  const request = useSearchRequest();
  const ferryStore = useAtomValue(ferriesAtom);
  const coachConfig = createCoachConfig({}, t, useCoachSuggestions());
  const ferryConfig = createFerryConfig({}, t, useFerrySuggestions());
  const storedCoaches = useTransportScheduleSearch(coachesAtom, coachConfig.filterMatchers.matchKeyword);
  const storedFerries = useTransportScheduleSearch(ferriesAtom, ferryConfig.filterMatchers.matchKeyword);

  return async (keyword: string) => {
    // Without any match the criteria stay undefined, and the keyword alone goes to the backend.
    const coachKeys = coachConfig.getSearchKeyMap(keyword) ?? {};
    const ferryKeys = ferryConfig.getSearchKeyMap(keyword, ferryStore) ?? {};
    const { answer, late } = await request(searchOf(keyword, coachKeys, ferryKeys), reportFailure);
    // An answer without data still counts as an answer: both sections are empty and the stored
    // schedules are not searched.
    if (answer) {
      const { ferries, coaches } = answer.data ?? {};
      return {
        ferries: section(ferries?.data, ferries?.viewMore),
        coaches: section(coaches?.data, coaches?.viewMore),
        isUnanswered: false,
      };
    }

    // Both searches run side by side, and if either one rejects, the whole call rejects.
    const [ferries, coaches] = await Promise.all([
      storedFerries.searchTransportSchedules(ferryKeys, MOST_STORED_FERRIES),
      storedCoaches.searchTransportSchedules(coachKeys, MOST_STORED_COACHES),
    ]);
    // No flag comes with stored schedules, so whether there are more is judged from the full find,
    // before it is cut to the rows shown.
    return {
      ferries: section(ferries, shouldAddViewMore(ferries)),
      coaches: section(coaches, shouldAddViewMore(coaches)),
      isUnanswered: true,
      late,
    };
  };
}
