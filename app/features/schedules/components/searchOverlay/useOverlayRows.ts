/*
 * Turns the typed query and the current suggestions into the rows of the search overlay. The
 * suggestions come from the atom of the transport type and go through that type's builder, and
 * recent searches are put above them while the input is empty. useHasPaused only decides whether
 * the builder may show its empty state.
 */
import { useMetaContentfulFlightFilterDisplayConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import {
  buildCoachRows,
  buildFerryRows,
  buildFlightRows,
  buildRecentRows,
  flightSuggestionLists,
} from '@tarvo/core/domains/schedules/overlayRows';
import type { TransportRecentSearch } from '@tarvo/core/domains/schedules/useTransportRecentSearch';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

const NO_RESULT_DELAY_MS = 1000;

const SUGGESTED_ROWS = { flight: buildFlightRows, ship: buildFerryRows, coach: buildCoachRows };

/** Whether the traveller has stopped typing, so that "no results" does not flash up between two keys. */
function useHasPaused(query: string) {
  const [restingQuery, setRestingQuery] = useState('');
  // Clears the old pause in the same render in which the query changes. After "ab" has rested for
  // 1000 ms the answer is true; typing "abc" makes it false at once, and true again 1000 ms later.
  if (restingQuery && restingQuery !== query) setRestingQuery('');

  useEffect(() => {
    const timer = setTimeout(() => setRestingQuery(query), NO_RESULT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [query]);

  // An input of nothing but spaces does not count as a pause, however long it rests.
  return restingQuery.trim() !== '';
}

export function useOverlayRows(
  type: TransportType,
  userQuery: string,
  recentSearches?: TransportRecentSearch[],
) {
  const { t } = useSprintfTranslation();
  const searchKeyMap = useAtomValue(getTransportFilterAtoms(type).searchKeyMapAtom);
  const [display] = useMetaContentfulFlightFilterDisplayConfigQuery();
  const hasPaused = useHasPaused(userQuery);

  // The pause ends after every key, and must not rebuild the rows unless it matters to them.
  const hasSuggestions = flightSuggestionLists(searchKeyMap).some((list) => list.length > 0);
  // With at least one suggestion this is false before and after the pause, so the end of the pause
  // changes nothing for the builder. Without any, it turns from true to false when the pause is
  // reached.
  const hideEmptyState = !hasSuggestions && !hasPaused;
  // Compared without trimming: a single space already hides the recent searches.
  const recent = userQuery === '' ? recentSearches : undefined;
  const suggested = SUGGESTED_ROWS[type](searchKeyMap, { t, config: display?.json, hideEmptyState });
  return recent?.length ? [...buildRecentRows(recent), ...suggested] : suggested;
}
