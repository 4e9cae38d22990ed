import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { joinCategories } from '@tarvo/core/domains/search/categories';
import { isSearchable } from '@tarvo/core/domains/search/limits';
import { useRecentSearch } from '@tarvo/core/domains/search/useRecentSearch';
import { useTypedSearch } from '@tarvo/core/domains/search/useTypedSearch';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { logSearchAction } from './logSearchAction';
import { useSearchTabs } from './useSearchTabs';

const ALL_TAB = { index: 0, isFromViewMore: false };

export type UniversalSearch = ReturnType<typeof useUniversalSearch>;

export function useUniversalSearch() {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const { addRecentSearch } = useRecentSearch();
  const config = useAtomValue(initConfigAtom).universalSearchConfig;
  const { categories, tabs } = useSearchTabs(config);
  const { text, changeText, searchNow, results, isLoading, isTimeout, needsMoreText } = useTypedSearch(
    categories.map(({ searchFn }) => searchFn),
    config?.secondsTimeoutInterval,
  );
  const [selected, setSelected] = useState(ALL_TAB);

  const viewMore = (position: number) => setSelected({ index: position + 1, isFromViewMore: true });
  const rows =
    selected.index === 0 ? joinCategories(categories, results, viewMore) : results[selected.index - 1];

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
    rows: rows ?? [],
  } as const;
}
