/**
 * Holds the id strings for the home screen and for the What's New, ad and hot pick content. Fixed
 * controls are plain strings, and the tracked flight cards and persona entries get theirs from
 * functions. Each object is published separately through TEST_IDS, so none of them is nested under
 * homePage there.
 */
export const homePage = {
  landingPage: {
    VIEW: 'homepage_landingPage_pageView',
    SCROLL_VIEW: 'homepage_landingPage_scrollView',
    WEATHER_TEMPERATURE_CONTAINER: 'weather_temperature_container',
    ANNOUNCEMENT: 'homepage_landingPage_announcement',
    ANNOUNCEMENT_CLOSE_BUTTON: 'homepage_landingPage_announcement_close_button',
  },
  homeHeaderButton: {
    BURGER_MANUAL: 'homepage_burgerManual_button',
    MAP: 'homepage_map_button',
    INBOX: 'homepage_inbox_button',
  },
  trackedFlight: {
    SEARCH_BAR: 'homepage_searchBar_searchBar',
    SCAN_ICON: 'homepage_scanIcon_scanIcon',
    SCROLL_VIEW: 'homepage_trackedFlight_scrollView',
    INFO_BANNER: 'homepage_trackedFlight_infoBanner',
    LAST_UPDATED: 'homepage_trackedFlight_lastUpdated',
    // Built from the card's position, so index 0 gives 'homepage_trackedFlightCard_item_0'
    // whichever flight is shown first.
    getHomePageTrackedFlightCardItem: (index: number) => `homepage_trackedFlightCard_item_${index}`,
  },
  quickLinkButton: {
    VALET_PARKING: 'homepage_valetParking_button',
    CAR_PARK: 'homepage_carPark_button',
    ESHOP_UAT: 'homepage_eshopUat_button',
    INBOUND_CAR_PARK: 'homepage_inboundCarPark_button',
    LUGGO: 'homepage_luggo_button',
    ESHOP_STG2: 'homepage_eshopStg2_button',
    ESHOP_STG: 'homepage_eshopStg_button',
    FOOD_PRE_ORDERING: 'homepage_foodPreOrdering_button',
    VL_BOOKING_2: 'homepage_vlBooking2_button',
    EV_CHARGING: 'homepage_evCharging_button',
    VOTA_TESTING: 'homepage_votaTesting_button',
    QUICK_LINK_TESTING: 'homepage_quickLinkTesting_button',
  },
};

/**
 * These strings have no page prefix and use capitalised words, so a search by the homepage_ prefix
 * doesn't find them.
 */
export const whatsNewPage = {
  WHAT_NEW_TITLE: 'WhatNewTitle',
  WHAT_NEW_MORE_BUTTON: 'WhatNewMoreButton',
};

export const crazyAdPage = {
  CRAZY_AD_PAGE_VIEW: 'crazyAd_landingPage_pageView',
  CRAZY_AD_CLOSE_BUTTON: 'crazyAd_close_button',
  CRAZY_AD_EXPLORE_BUTTON: 'crazyAd_explore_button',
  CRAZY_AD_BUTTONS_CONTAINER: 'crazyAd_buttons_container',
};

/**
 * The two tabs and the category list share the prefix hotPick_experienceYourWay_, while the back
 * icon belongs to the secondary screen's own group.
 */
export const hotPickPage = {
  secondaryScreen: {
    BACK_ICON: 'hotPick_secondaryScreen_backIcon',
  },
  experienceYourWay: {
    HOT_PICKS_TAB: 'hotPick_experienceYourWay_hotPicksTab',
    PERSONALIZATION_TAB: 'hotPick_experienceYourWay_personalizationTab',
    CATEGORY_LIST: 'hotPick_experienceYourWay_categoryList',
    // Keyed by the persona's id rather than its position, so the string stays the same when the
    // list is reordered.
    getCategoryListPersonaItem: (id: string) => `hotPick_experienceYourWay_categoryList_persona_${id}`,
  },
};
