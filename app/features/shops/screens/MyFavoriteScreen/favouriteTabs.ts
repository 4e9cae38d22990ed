/*
 * Describes the tabs of the favourites screen as data, tying each filter type to a label, a test
 * id and the content for an empty result. The screen maps over the list to build its tab strip and
 * uses the selected position to find the entry again, so the order carries meaning. The tuple type
 * demands at least one entry, which gives the screen a first tab to fall back on.
 */
import type { ShopFilter } from '@tarvo/core/domains/shops/filter/shopFilter';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { TEST_IDS } from '@tarvo/ui/testIds';

const { filterBar, exploreButtons } = TEST_IDS.myFavoritesPage;

interface FavouriteTab {
  /**
   * Doubles as the key for the tab's count, so it must match the screen's count keys exactly,
   * including the capital in Shopping. A new type needs a count there as well.
   */
  type: ShopFilter['brandCategory'] | 'artAndCulture';
  /**
   * Translated with the count as its argument, which gives texts such as Shop (1).
   */
  label: TranslationKey;
  testID: string;
  /**
   * Message and button are keys that the screen translates. The testID in here ends up on the
   * explore button, while the outer one belongs to the tab itself.
   */
  empty: { image: ImageKey; message: TranslationKey; button: TranslationKey; testID: string };
}

/** The first four stand at the same positions as the shop list's tabs, which the empty view opens. */
export const FAVOURITE_TABS: [FavouriteTab, ...FavouriteTab[]] = [
  {
    type: 'all',
    label: 'bookmarks_list_filter_all',
    testID: filterBar.ALL_FILTER_BAR,
    empty: {
      image: 'icShop40/icShop40',
      message: 'bookmarks_empty_message_all',
      button: 'bookmarks_empty_button_shop',
      testID: exploreButtons.ALL_EXPLORE_SHOPS,
    },
  },
  {
    type: 'Shopping',
    label: 'bookmarks_list_filter_shop',
    testID: filterBar.SHOP_FILTER_BAR,
    empty: {
      image: 'icShop40/icShop40',
      message: 'bookmarks_empty_message_shop',
      button: 'bookmarks_empty_button_shop',
      testID: exploreButtons.SHOP_EXPLORE_SHOPS,
    },
  },
  {
    type: 'dining',
    label: 'bookmarks_list_filter_dine',
    testID: filterBar.DINE_FILTER_BAR,
    empty: {
      image: 'icDine40/icDine40',
      message: 'bookmarks_empty_message_dine',
      button: 'bookmarks_empty_button_dine',
      testID: exploreButtons.DINE_EXPLORE_SHOPS,
    },
  },
  {
    type: 'entertainment',
    label: 'bookmarks_list_filter_entertainment',
    testID: filterBar.ENTERTAINMENT_FILTER_BAR,
    empty: {
      image: 'icEntertainment40/icEntertainment40',
      message: 'bookmarks_empty_message_entertainment',
      button: 'bookmarks_empty_button_entertainment',
      testID: exploreButtons.ENTERTAINMENT_EXPLORE_SHOPS,
    },
  },
  {
    type: 'artAndCulture',
    label: 'bookmarks_list_filter_art_culture',
    testID: filterBar.ART_AND_CULTURE_FILTER_BAR,
    empty: {
      image: 'artCulture/artCulture',
      message: 'bookmarks_empty_message_art_culture',
      button: 'bookmarks_empty_button_art_culture',
      testID: exploreButtons.ART_AND_CULTURE_EXPLORE_SHOPS,
    },
  },
];
