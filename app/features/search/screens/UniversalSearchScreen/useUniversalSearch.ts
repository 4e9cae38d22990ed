/*
 * Holds the state behind the search screen: the selected tab, the typed text with its finds, and
 * the view to show. The category searches go to useTypedSearch, and its finds are read by
 * position, so they have to stay in the order of the categories. The selected tab then decides
 * whether one list is shown or all are joined.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { joinCategories } from '@tarvo/core/domains/search/categories';
import { isSearchable } from '@tarvo/core/domains/search/limits';
import { useRecentSearch } from '@tarvo/core/domains/search/useRecentSearch';
import { useTypedSearch } from '@tarvo/core/domains/search/useTypedSearch';
import type { Question } from '@tarvo/core/http/question';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { logSearchAction } from './logSearchAction';
import { useSearchTabs } from './useSearchTabs';

const ALL_TAB = { index: 0, isFromViewMore: false };
/**
 * One shared object, so the error keeps its identity from render to render.
 */
const UNANSWERED = new Error('The search knows only what the phone holds');

export type UniversalSearch = ReturnType<typeof useUniversalSearch>;

export function useUniversalSearch() {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const { addRecentSearch } = useRecentSearch();
  const config = useAtomValue(initConfigAtom).universalSearchConfig;
  const { categories, tabs } = useSearchTabs(config);
  const search = useTypedSearch(
    categories.map(({ searchFn }) => searchFn),
    config?.secondsTimeoutInterval,
  );
  const { text, changeText, searchNow, finds, isLoading, isTimeout, needsMoreText } = search;
  const [selected, setSelected] = useState(ALL_TAB);

  // Positions count categories from 0 while tab 0 is "All", so the category at position 2 opens
  // tab 3. The flag makes goBack return to "All".
  const viewMore = (position: number) => setSelected({ index: position + 1, isFromViewMore: true });
  // Tab 3 gives finds.slice(2, 3). Where that find does not exist yet, the slice is empty and rows
  // becomes undefined, which shownView tells apart from an empty list.
  const shown = selected.index === 0 ? finds : finds.slice(selected.index - 1, selected.index);
  const lists = shown.map(({ rows }) => rows);
  const rows = selected.index === 0 ? joinCategories(categories, lists, viewMore) : lists[0];
  /** For the notice that nothing was found. */
  const question: Question = {
    data: undefined,
    error: shown.some(({ isUnanswered }) => isUnanswered) ? UNANSWERED : null,
    isLoading: false,
    refetch: search.searchAgain,
  };

  // The order of the checks matters: loading and timeout both win over rows that are already
  // there. An empty list counts as no result only for searchable text.
  function shownView() {
    if (isLoading) return 'loading';
    if (isTimeout) return 'timeout';
    if (rows?.length) return 'results';
    return rows && isSearchable(text) ? 'noResult' : 'initial';
  }

  function submit() {
    keyboard.dismiss();
    searchNow();
    if (isSearchable(text)) addRecentSearch(text);
    logTap('universalSearchSubmitSearch');
  }

  function searchFor(query: string) {
    logSearchAction(`Pressed search for query: "${query}"`);
    keyboard.dismiss();
    changeText(query);
    addRecentSearch(query);
  }

  function goBack() {
    keyboard.dismiss();
    // Only a tab reached through "View more" leads back to "All". A tab picked in the bar clears
    // the flag, so going back from it leaves the screen.
    if (selected.isFromViewMore) setSelected(ALL_TAB);
    else navigation.goBack();
  }

  return {
    config,
    text,
    changeText,
    submit,
    searchFor,
    needsMoreText,
    tabs,
    selectedTab: selected.index,
    selectTab: (index: number) => setSelected({ index, isFromViewMore: false }),
    goBack,
    view: shownView(),
    question,
    rows: rows ?? [],
  } as const;
}
