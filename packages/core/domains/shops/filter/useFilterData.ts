/*
 * Builds the sections of the filter from the current shop data and language. Category options come
 * from the brands that are present, areas from the ordering in the response, while the orders are
 * a fixed list. The ids are what `filterShops` and `orderOf` later look up, so they must change
 * together. Before there is a response, the category and location sections offer only the default.
 */
import type { ShopAndDineResponse } from '@tarvo/api/records';
import { compact, uniq } from 'es-toolkit';
import { type Translate, useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { alphabeticalSorter } from '../../../lists/alphabeticalSorter';
import { mapBrandToExtraSubcategories } from '../shopSummaries';
import { useShops } from '../useShops';
import { CATEGORY_TRANSLATION_MAPPING as KEYS } from './categoryKeys';
import { categoryLabel } from './filterLabels';
import { DEFAULT_OPTION, type FilterSectionId } from './shopFilter';

export interface ShopFilterSection {
  id: FilterSectionId;
  title: string;
  isMulti: boolean;
  /** The first is the default. */
  options: { id: string; label: string }[];
}

function categoryOptions(t: Translate, response: ShopAndDineResponse | null, kind: 'shopping' | 'dining') {
  // Missing brands are removed first because the test reads `category` from each. Lower case lets
  // both `Shopping` and `Dining` match the kind.
  const brands = compact(Object.values(response?.brand ?? {})).filter(
    ({ category }) => category.toLowerCase() === kind,
  );
  const codes = uniq(brands.flatMap(({ cat }) => cat ?? [])).map((id) => ({
    id,
    label: categoryLabel(t, response, kind, id),
  }));
  // These ids change with the language, which is why `useShopFilterState` translates the kept
  // choices before they are compared.
  const extras = uniq(brands.flatMap((brand) => mapBrandToExtraSubcategories(t, brand))).map((label) => ({
    id: label,
    label,
  }));
  // Codes and extras are sorted as one list, so an extra such as `Food pre-ordering` can stand
  // between two codes.
  return [...codes, ...extras].sort((a, b) => alphabeticalSorter(a.label, b.label));
}

export function useFilterData(): ShopFilterSection[] {
  const { t } = useSprintfTranslation();
  const { shopAndDineResponse: response } = useShops();
  const all = { id: DEFAULT_OPTION, label: t(KEYS.all) };
  // Areas keep the order of the response rather than the alphabet.
  const areas = (response?.areaOrdering ?? []).map((id) => ({ id, label: response?.area?.[id] ?? '' }));

  return [
    {
      id: 'shoppingCategory',
      title: t('shop_and_dine_filter_section_shop'),
      isMulti: true,
      options: [all, ...categoryOptions(t, response, 'shopping')],
    },
    {
      id: 'diningCategory',
      title: t('shop_and_dine_filter_section_dine'),
      isMulti: true,
      options: [all, ...categoryOptions(t, response, 'dining')],
    },
    {
      id: 'location',
      title: t('shop_and_dine_filter_section_location'),
      isMulti: true,
      options: [all, ...areas],
    },
    {
      id: 'sortBy',
      title: t('shop_and_dine_filter_section_order'),
      isMulti: false,
      options: [
        { id: DEFAULT_OPTION, label: t(KEYS.alphabetically) },
        { id: 'new', label: t(KEYS.opendate) },
        { id: 'popularity', label: t(KEYS.popularity) },
        { id: 'open', label: t(KEYS.opennow) },
      ],
    },
  ];
}
