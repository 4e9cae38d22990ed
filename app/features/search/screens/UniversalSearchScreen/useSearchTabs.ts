/*
 * Builds the search categories and the tabs from one configured list, so that both keep the same
 * order. Each configured id picks its fixed facts from a table, its translated name and its search
 * function. Because "All" comes first, the category at position n sits at tab n + 1, and callers
 * depend on that offset.
 */
import type { UniversalSearchConfig } from '@tarvo/api/records';
import { type CategoryId, configuredCategories } from '@tarvo/core/domains/search/categories';
import type { SearchFunction } from '@tarvo/core/domains/search/rows';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useDineUniversalSearch, useShopUniversalSearch } from '../../sources/brandSearches';
import { useFacilityUniversalSearch } from '../../sources/useFacilityUniversalSearch';
import { useFlightUniversalSearch } from '../../sources/useFlightUniversalSearch';
import { useTransportUniversalSearch } from '../../sources/useTransportUniversalSearch';

const IDS = TEST_IDS.universalSearchPage.tabs;

/**
 * The category also completes the translation key of the name: 'flights' gives
 * universal_search_tab_flights.
 */
const TABS = {
  All: { category: 'all', testID: IDS.ALL_TAB, viewMore: false },
  Flights: { category: 'flights', testID: IDS.FLIGHTS_TAB, viewMore: false },
  Transport: { category: 'transport', testID: IDS.TRANSPORT_TAB, viewMore: false },
  Dines: { category: 'dines', testID: IDS.DINES_TAB, viewMore: true },
  Shops: { category: 'shops', testID: IDS.SHOPS_TAB, viewMore: true },
  'Facilities & Services': { category: 'facilities', testID: IDS.FACILITIES_TAB, viewMore: true },
} as const;

export interface UniversalSearchTab {
  id: CategoryId | 'All';
  name: string;
  category: string;
  testID: string;
}

/** The configured categories with their searches, and the tabs: "All", followed by one for each. */
export function useSearchTabs(config?: UniversalSearchConfig) {
  const { t } = useSprintfTranslation();
  // The hooks all run on each render, even for categories that the configuration leaves out,
  // because React needs the same hooks in the same order. The Record type turns a new CategoryId
  // without a search into a compile error.
  const sources: Record<CategoryId, SearchFunction> = {
    Flights: useFlightUniversalSearch(),
    Transport: useTransportUniversalSearch(),
    Dines: useDineUniversalSearch(),
    Shops: useShopUniversalSearch(),
    'Facilities & Services': useFacilityUniversalSearch(),
  };

  const tabOf = (id: keyof typeof TABS) => ({
    ...TABS[id],
    name: t(`universal_search_tab_${TABS[id].category}`),
  });
  const categories = configuredCategories(config).map((id) => ({ ...tabOf(id), id, searchFn: sources[id] }));
  const tabs: UniversalSearchTab[] = [{ ...tabOf('All'), id: 'All' }, ...categories];
  return { categories, tabs };
}
