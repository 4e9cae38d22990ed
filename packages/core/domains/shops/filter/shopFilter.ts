import { atom, useAtom } from 'jotai';
import { translate } from '../../../language/engine';
import { LANGUAGES_CODES } from '../../../language/languages';
import { type Translate, useSprintfTranslation } from '../../../language/useSprintfTranslation';
import type { BrandCategory } from '../brandCategories';
import { CATEGORY_TRANSLATION_MAPPING as KEYS } from './categoryKeys';

/** The option that restricts nothing, and the order from A to Z. */
export const DEFAULT_OPTION = 'default';

export interface ShopFilter {
  queryString: string;
  brandCategory: 'all' | BrandCategory;
  shoppingCategory: string[];
  diningCategory: string[];
  location: string[];
  /** The bare text until an order was chosen, which analytics tell apart from choosing A to Z. */
  sortBy: typeof DEFAULT_OPTION | string[];
}

export type FilterSectionId = 'shoppingCategory' | 'diningCategory' | 'location' | 'sortBy';

export const DEFAULT_SHOP_FILTER: ShopFilter = {
  queryString: '',
  brandCategory: 'all',
  shoppingCategory: [DEFAULT_OPTION],
  diningCategory: [DEFAULT_OPTION],
  location: [DEFAULT_OPTION],
  sortBy: DEFAULT_OPTION,
};

export const shopFilterAtom = atom(DEFAULT_SHOP_FILTER);

export const choicesOf = (filter: ShopFilter, section: FilterSectionId) => [filter[section]].flat();

const EXTRA_KEYS = [KEYS.foodordering, KEYS.freedelivery, KEYS.glutenfree, KEYS.lactosefree];

/** An extra option has its label for an id, and may have been chosen in another language. */
function inCurrentLanguage(t: Translate, id: string) {
  const key = EXTRA_KEYS.find((extra) =>
    LANGUAGES_CODES.some((language) => translate(extra, language) === id),
  );
  return key ? t(key) : id;
}

export function useShopFilterState() {
  const { t } = useSprintfTranslation();
  const [kept, setShopFilter] = useAtom(shopFilterAtom);
  const shopFilter: ShopFilter = {
    ...kept,
    shoppingCategory: kept.shoppingCategory.map((id) => inCurrentLanguage(t, id)),
    diningCategory: kept.diningCategory.map((id) => inCurrentLanguage(t, id)),
  };
  return [shopFilter, setShopFilter] as const;
}
