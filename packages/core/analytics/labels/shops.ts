import type { ClickName } from '../itemClickTable';
import type { PageName } from '../pages/pageTable';

/** By index of the listing's selected tab. */
export const SHOPANDDINETAB_TAGGING_PARAMS_MAPPING: PageName[] = [
  'shopDineAll',
  'shopDineShop',
  'shopDineDine',
  'shopDineEntertainment',
];

/** By brand category, spelt as in the shop data. Entertainment cards report no click. */
export const SHOPANDDINE_ITEM_CLICK_CATEGORY_PARAMS_MAPPING = {
  Shopping: 'shopListShopCardClick',
  dining: 'shopListdineCardClick',
} satisfies Record<string, ClickName>;

export const SHOPANDDINE_DETAIL_CATEGORY_PARAMS_MAPPING = {
  entertainment: 'shopDineEntertainmentDetail',
  Shopping: 'shopDineShopDetail',
  dining: 'shopDineDineDetail',
} satisfies Record<string, PageName>;

/** @public */
export const MY_FAVORITES_CATEGORY: PageName[] = [
  'shopDineMyFavorites',
  'qvxMyFavorites',
  'meMyFavorites',
  'moreMyFavorites',
];
