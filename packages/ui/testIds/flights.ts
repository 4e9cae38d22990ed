/**
 * Supplies the id strings for the flight listing, search and detail screens. A control that occurs
 * once has a fixed string, while repeated items get a function that builds the string from a
 * position or type. Both objects are gathered into TEST_IDS under their own names, so code goes by
 * the key path while a test script matches the string. Renaming a key therefore breaks typed
 * callers at compile time, but editing a string still compiles, because these values are typed as
 * plain string.
 */
export const flightsPage = {
  listingPage: {
    FLIGHT_SEARCH_CROSS_ICON: 'flightSearch_searchCross_icon',
    SCAN_PASS_ICON: 'flightSearch_scanPass_icon',
  },
  flightSearchPage: {
    NO_RESULT_FOUND_PAGE_VIEW: 'flightSearch_noResultFound_pageView',
    // The type is inserted exactly as passed, with no change of case or escaping:
    // getSearchOverlayItem('airline', 0) gives 'flightSearch_airline_item_0'. Because the type is
    // part of the id, each section can count from the same start without clashing with another
    // type.
    getSearchOverlayItem: (type: string, index: number) => `flightSearch_${type}_item_${index}`,
    // Takes no index, so a type has one title id; two sections with the same type would share it.
    getSearchOverlaySectionTitle: (type: string) => `flightSearch_${type}_sectionTitle`,
  },
  promotionBanner: {
    SCROLL_VIEW: 'flightsListing_promotionBanner_scrollView',
    // The id follows the position passed in, not the banner's content, so reordering the banners
    // moves the ids to other banners.
    getPromotionBannerItem: (index: number) => `flightsListing_promotionBanner_item_${index}`,
  },
  flightCard: {
    // Starts with flightsListing_, which keeps listing cards apart from the single card on the
    // detail screen, whose ids start with flightDetailPage_flightCard_.
    getFlightCardItem: (index: number) => `flightsListing_flightCard_item_${index}`,
  },
};

/**
 * Some keys repeat between branches and resolve to different strings. ADD_RETURNING_FLIGHT_BUTTON
 * under trackFlight.departure is a flightDetailDeparture_ id, and under trackFlight.arrival a
 * flightDetailArrival_ id, so the caller has to pick the branch that fits the flight's direction.
 */
export const flightDetailPage = {
  landingPage: {
    PAGE_VIEW: 'flightDetailPage_landingPage_pageView',
    SCROLL_VIEW: 'flightDetailPage_landingPage_scrollView',
  },
  header: {
    BACK_ICON: 'flightDetailPage_cross_icon',
    SHARE_ICON: 'flightDetailPage_share_icon',
    LIKE_ICON: 'flightDetailPage_like_icon',
  },
  flightCard: {
    CONTAINER: 'flightDetailPage_flightCard_container',
    DATE: 'flightDetailPage_flightCard_date_text',
    LINKED_TAG_INDICATOR: 'flightDetailPage_flightCard_linkedTag_indicator',
    GATE_OR_BAGGAGE_MAP_ICON: 'flightDetailPage_flightCard_map_icon',
    STATUS_TEXT: 'flightDetailPage_flightCard_status_text',
    LINK_BAGGAGE_BUTTON: 'flightDetailPage_flightCard_linkBaggage_button',
    VIEW_BAGGAGE_STATUS_BUTTON: 'flightDetailPage_flightCard_viewBaggageStatus_button',
    BANNER_BUTTON: 'flightDetailPage_flightCard_banner_button',
  },
  underFlightCard: {
    CONTACT_AIRLINE_TAP: 'flightDetailPage_contactAirline_tap',
    ContactAirlinesScreen: {
      CONTACT_AIRLINE_LANDING_PAGE_VIEW: 'flightDetailPage_contactAirline_landingPage_pageView',
      // Index 1 gives 'airlineInfo_infoExpand_item_1'. The web, phone and check-in ids in
      // airlineInfoItem carry no index, so they don't tell which expanded airline they belong to.
      getContactAirlineInfoItem: (index: number) => `airlineInfo_infoExpand_item_${index}`,
      CONTACT_AIRLINE_HEADER_BACK_ICON: 'flightDetailPage_contactAirline_header_back_icon',
      airlineInfoItem: {
        AIRLINE_INFO_WEB_ITEM: 'airlineInfo_airlineWeb_item',
        AIRLINE_INFO_PHONE_ITEM: 'airlineInfo_phoneNumber_item',
        AIRLINE_INFO_ONLINE_CHECKIN_ITEM: 'airlineInfo_onlineCheckIn_item',
      },
    },
    TRAFFIC_CONDITIONS_TAP: 'flightDetailPage_trafficConditions_tap',
  },
  travelTips: {
    SCROLL_VIEW: 'flightDetailPage_travelTips_scrollView',
    WEATHER: 'flightDetailPage_travelTipsWeather_tap',
    WEATHER_GOBACK_ICON: 'flightDetailPage_travelTipsWeather_goback_icon',
    SOCKET: 'flightDetailPage_travelTipsSocket_tap',
    SOCKET_GOBACK_ICON: 'flightDetailPage_travelTipsSocket_goback_icon',
  },
  trackFlight: {
    TRACK_BUTTON: 'flightDetailPage_bottom_track_button',
    TRACK_BUTTON_AND_TRACK_BAG: 'flightDetailPage_bottom_track_and_track_bag_button',
    CROSS_ICON: 'flightDetailPage_trackFlightCross_icon',
    UNTRACK_FLIGHT_BUTTON: 'flightDetailPage_unTrackFlight_button',
    CANCEL_UNTRACK_BUTTON: 'flightDetailPage_unTrackFlightCancel_button',
    setting: {
      CROSS_ICON: 'flightDetailPage_trackFlightSettingsCross_icon',
      SETTING_BUTTON: 'flightDetailPage_trackFlightSettings_button',
      MAYBE_LATER_BUTTON: 'flightDetailPage_trackFlightMaybeLater_button',
    },
    departure: {
      ADD_RETURNING_FLIGHT_BUTTON: 'flightDetailDeparture_addReturningFlight_button',
    },
    arrival: {
      ADD_RETURNING_FLIGHT_BUTTON: 'flightDetailArrival_addReturningFlight_button',
      ADD_CONNECTING_FLIGHT_BUTTON: 'flightDetailArrival_addConnectingFlight_button',
    },
    luggoModal: {
      PROCEED_BUTTON: 'flightDetailPage_luggoModal_proceed_button',
      CANCEL_BUTTON: 'flightDetailPage_luggoModal_cancel_button',
    },
  },
  departure: {
    CHECK_IN_MAP_ICON: 'flightDetailDeparture_checkInMap_icon',
    TRANSFER_DESK_MAP_ICON: 'flightDetailDeparture_transferDeskMap_icon',
  },
  arrival: {
    ARRIVALS_HALL_MAP_ICON: 'flightDetailArrival_arrivalsHallMap_icon',
  },
};
