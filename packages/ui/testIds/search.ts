/**
 * Supplies ids for the universal search screen, its result tabs and its suggestion rows. These
 * strings use hyphens, unlike the underscore style of the other id groups.
 */
export const universalSearchPage = {
  HEADER_BACK_BUTTON: 'universal-search-header-back-button',
  SCREEN: 'universal-search-screen',
  SEARCH_INPUT: 'universal-search-input',
  SCAN_BUTTON: 'universal-search-scan-button',
  tabs: {
    ALL_TAB: 'universal-search-all-tab',
    FLIGHTS_TAB: 'universal-search-flights-tab',
    TRANSPORT_TAB: 'universal-search-transport-tab',
    DINES_TAB: 'universal-search-dines-tab',
    SHOPS_TAB: 'universal-search-shops-tab',
    FACILITIES_TAB: 'universal-search-facilities-tab',
  },
  RECENT_SEARCH_REMOVE_ITEM_BUTTON: 'recent-search-remove-item-button',
  // Popular items are identified by position, so index 0 is whatever is listed first.
  getPopularSearchItemId: (index: number) => `popular-search-item-${index}`,
  // Keyed by the entry's id, so removing one recent search doesn't shift the ids of the rest.
  getRecentSearchItemId: (id: string | number) => `recent-search-item-${id}`,
  CHATBOT_BUTTON: 'universal-search-chatbot-button',
  FLIGHT_LIST_BACK_BUTTON: 'universal-search-flight-list-back-button',
};
