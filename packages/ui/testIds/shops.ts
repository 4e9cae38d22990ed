/**
 * Supplies ids for the shop and dine screens, from landing page through listing and filter modal
 * to the detail card, and for the favourites screen. Listing cards are identified by position,
 * whereas filter entries are identified by the ids of their category and option. Each screen has
 * its own prefix, such as shopAndDineListing_ or shopAndDineCard_, so similar controls on
 * different screens stay distinct.
 */
export const shopDinePage = {
  landingPage: {
    SHOP_AND_DINE_LANDING_PAGE_VIEW: 'shopAndDineLanding_landingPage_pageView',
    SEARCH_INPUT_BUTTON: 'shopAndDineLanding_searchInput_button',
    FILTER_BUTTON: 'shopAndDineLanding_filter_button',
    filterTab: {
      SHOP_AND_DINE_LANDING_MY_FAVORITES_BUTTON: 'shopAndDineLanding_myFavorites_button',
      SHOP_AND_DINE_LANDING_SHOP_BUTTON: 'shopAndDineLanding_shop_button',
      SHOP_AND_DINE_LANDING_DINE_BUTTON: 'shopAndDineLanding_dine_button',
      SHOP_AND_DINE_LANDING_VAIRO_REWARDS_BUTTON: 'shopAndDineLanding_VairoRewards_button',
    },
    SHOP_AND_DINE_LANDING_PAGE_NATIVE_BACK_BUTTON: 'shopAndDineLanding_nativeBack_button',
  },
  shopDineListingPage: {
    SHOP_AND_DINE_LISTING_PAGE_VIEW: 'shopAndDineListing_listingPage_pageView',
    SHOP_AND_DINE_LISTING_SCROLL_VIEW: 'shopAndDineListing_listingPage_scrollView',
    SHOP_AND_DINE_LISTING_BACK_BUTTON: 'shopAndDineListing_back_icon',
    search: {
      SEARCH_INPUT: 'shopAndDineListing_searchBar_inputText',
      SEARCH_INPUT_CLEAR: 'shopAndDineListing_searchBar_clearText',
      CHATBOT_BUTTON: 'shopAndDineListing_chatbot_button',
    },
    filter: {
      SHOP_AND_DINE_LISTING_ALL_FILTERS_BUTTON: 'shopAndDineListing_all_filterBar',
      SHOP_AND_DINE_LISTING_SHOP_FILTER_BUTTON: 'shopAndDineListing_shop_filterBar',
      SHOP_AND_DINE_LISTING_DINE_FILTER_BUTTON: 'shopAndDineListing_dine_filterBar',
      SHOP_AND_DINE_LISTING_ENTERTAINMENT_FILTER_BUTTON: 'shopAndDineListing_entertainment_filterBar',
    },
    // Identifies a slot in the list, so after filtering or searching, index 0 refers to the new
    // first result.
    getShopDineListingItemId: (index: number) => `shopAndDineListing_cards_item_${index}`,
  },
  shopDineCardDetailPage: {
    SHOP_AND_DINE_CARD_DETAIL_PAGE_VIEW: 'shopAndDineCard_detailPage_pageView',
    SHOP_AND_DINE_CARD_BOOKMARK_ICON: 'shopAndDineCard_bookmark_icon',
    SHOP_AND_DINE_CARD_CROSS_ICON: 'shopAndDineCard_cross_icon',
    SHOP_AND_DINE_CARD_SHARE_ICON: 'shopAndDineCard_share_icon',
    SHOP_AND_DINE_CARD_LOCATION_ROW: 'shopAndDineCard_location_row',
    SHOP_AND_DINE_CARD_PHONE_ROW: 'shopAndDineCard_phone_row',
    SHOP_AND_DINE_CARD_OPENING_HOURS_ROW: 'shopAndDineCard_opening_hours_row',
    SHOP_AND_DINE_CARD_SHOP_NOW_BUTTON: 'shopAndDineCard_shop_now_button',
  },
  permissionModal: {
    BLUETOOTH_SETTINGS_BUTTON: 'bluetoothSettings_button',
    BLUETOOTH_CANCEL_BUTTON: 'bluetoothSettings_cancel_button',
  },
  shopAndDineFilterModal: {
    FILTER_MODAL_VIEW: 'shopAndDineFilter_filterPage_scrollView',
    RESET_ALL_BUTTON: 'shopAndDineFilter_resetAll_tap',
    SELECT_BUTTON: 'shopAndDineFilter_select_button',
    // Category ids are inserted unchanged: 'cuisine' gives 'shopAndDineFilter_cuisine_tap'.
    getFilterCategoryId: (categoryId: string) => `shopAndDineFilter_${categoryId}_tap`,
    // Includes the category as well as the option, so the same option id may occur in two
    // categories: ('cuisine', 'cafe') gives 'shopAndDineFilter_cuisine_cafe_tap'. The arguments
    // are both strings, so swapping them compiles but yields a different id.
    getFilterOptionId: (categoryId: string, optionId: string) =>
      `shopAndDineFilter_${categoryId}_${optionId}_tap`,
    // Differs from getFilterCategoryId only in the ending, _value instead of _tap, so one category
    // id addresses both the tappable element and its value.
    getFilterValueId: (categoryId: string) => `shopAndDineFilter_${categoryId}_value`,
  },
};

/**
 * The explore buttons have one id per filter, and their keys follow the filter names while the
 * strings vary in wording: DINE_EXPLORE_SHOPS is 'myFavorites_exploreDining_button'. Go through
 * the key instead of composing the string from a filter name.
 */
export const myFavoritesPage = {
  landingPage: {
    LANDING_PAGE_VIEW: 'myFavorites_landingPage_pageView',
    LANDING_PAGE_SCROLL_VIEW: 'myFavorites_landingPage_scrollView',
    BACK_ICON: 'myFavorites_back_icon',
  },
  filterBar: {
    SCROLL_VIEW: 'myFavorites_filterBar_scrollView',
    ALL_FILTER_BAR: 'myFavorites_all_filterBar',
    SHOP_FILTER_BAR: 'myFavorites_shop_filterBar',
    DINE_FILTER_BAR: 'myFavorites_dine_filterBar',
    ENTERTAINMENT_FILTER_BAR: 'myFavorites_entertainment_filterBar',
    ART_AND_CULTURE_FILTER_BAR: 'myFavorites_artAndCulture_filterBar',
  },
  exploreButtons: {
    ALL_EXPLORE_SHOPS: 'myFavorites_allExploreShops_button',
    SHOP_EXPLORE_SHOPS: 'myFavorites_shopExploreShops_button',
    DINE_EXPLORE_SHOPS: 'myFavorites_exploreDining_button',
    ENTERTAINMENT_EXPLORE_SHOPS: 'myFavorites_exploreEntertainment_button',
    ART_AND_CULTURE_EXPLORE_SHOPS: 'myFavorites_exploreArtAndCultural_button',
  },
  cardItems: {
    // Shops, dining and entertainment share one sequence of positions, so the id alone doesn't
    // tell which of the three kinds a card is.
    getMyFavoritesListingShopDineEntertainmentItemId: (index: number) =>
      `myFavoritesListing_shopDineEntertainment_cards_item_${index}`,
    // Art and culture cards have their own prefix, so index 0 here doesn't clash with index 0 of
    // the shop, dining and entertainment cards.
    getMyFavoritesListingArtAndCultureItemId: (index: number) =>
      `myFavoritesListing_artAndCulture_cards_item_${index}`,
  },
};
