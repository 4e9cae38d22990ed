/**
 * Supplies ids for parts that aren't tied to one feature: shared modals and the calendar bar, the
 * bottom menu, feedback, carousels, terms and permission prompts. Most are fixed strings; the
 * calendar dates and rating stars are built from a number. TEST_IDS publishes this first object
 * under the shorter key global, and the others under their own names.
 */
export const globalIds = {
  closeModal: 'global_closeModal_button',
  modalHomeIcon: 'inAppBrowserModal_home_closeButton',
  inAppBrowserModalView: 'inAppBrowserModal_view',
  calendarBar: {
    SCROLL_VIEW: 'global_calendarBar_scrollView',
    // The number is a position in the bar, not a day of the month: index 0 gives
    // 'global_calendarBarDate_item_0'.
    getCalendarBarDateItem: (index: number) => `global_calendarBarDate_item_${index}`,
  },
  trafficConditionPage: {
    LANDING_PAGE_VIEW: 'trafficCondition_landingPage_pageView',
    VIEW_IN_GOOGLE_MAPS: 'trafficCondition_viewInGoogleMaps_icon',
  },
  paymentResultFail: {
    PAYMENT_FAILED_SCROLL_VIEW: 'parkBookingPaymentFailed_failedReceipt_pageView',
    PAYMENT_FAILED_BUTTON: 'parkBookingPaymentFailed_failedReceiptDone_button',
  },
  chatRoomPage: {
    LANDING_PAGE_VIEW: 'chatBot_landingPage_pageView',
    BACK_ICON: 'chatBot_landingPage_back_icon',
  },
};

/**
 * Tab covers the bar's own buttons and QVXButton a second set whose strings carry QVX after the
 * bottomMenu_ prefix. MAP here is 'bottomMenu_QVXMap_button', distinct from the home header's
 * 'homepage_map_button'.
 */
export const bottomMenu = {
  Tab: {
    HOME: 'bottomMenu_Home_button',
    FLIGHTS: 'bottomMenu_Flights_button',
    SHOP_AND_DINE: 'bottomMenu_ShopAndDine_button',
    ME: 'bottomMenu_Me_button',
    QVX: 'bottomMenu_QVX_button',
  },
  QVXButton: {
    MY_FAVORITES: 'bottomMenu_QVXMyFavorites_button',
    MAP: 'bottomMenu_QVXMap_button',
    REWARDS: 'bottomMenu_QVXVairoRewards_button',
    FACILITIES_AND_SERVICES: 'bottomMenu_QVXFacilitiesAndServices_button',
    TO_FROM_AIRPORT: 'bottomMenu_QVXToFromAirport_button',
  },
};

export const feedbackPage = {
  LANDING_PAGE: 'feedback_popUp_popUpView',
  // The star value goes straight into the id, so 4 gives 'feedback_starts_item_4'. Whether
  // counting begins at 0 or 1 is up to the caller, and screen and tests must agree on it.
  getRatingStar: (star: number) => `feedback_starts_item_${star}`,
  COMMENT_INPUT: 'feedback_comment_inputText',
  BOTTOM_BUTTON: 'feedback_bottom_button',
  CLOSE_BUTTON: 'feedback_cross_button',
};

/**
 * These ids name no screen and take no index, so several carousels using them at once would share
 * the same ids; a test then has to narrow its search by a parent element or position.
 */
export const carouselList = {
  CAROUSEL_LIST: 'carousel_list',
  CAROUSEL_ITEM: 'carousel_item',
  CAROUSEL_TITLE: 'carousel_title',
  CAROUSEL_MORE_BUTTON: 'carousel_more_button',
  BURGER_BUTTON: 'burger_button',
};

export const tncPage = {
  TC_SCROLL_VIEW: 'tnc_scroll_view',
  TC_ACCEPT_BUTTON: 'tnc_accept_button',
};

/**
 * For location and Bluetooth, the enable button and the modal's allow and deny buttons have
 * separate ids, so a test can address each stage. Wi-Fi has enable and not-now buttons and no
 * modal group.
 */
export const permissionRequestPage = {
  NOTIFICATION_PERMISSION_REQUEST_ENABLE_BUTTON: 'notification_request_enable_button',
  LOCATION_PERMISSION_REQUEST_ENABLE_BUTTON: 'location_request_enable_button',
  locationModalContent: {
    ALLOW_BUTTON: 'location_request_allow_button',
    DENY_BUTTON: 'location_request_deny_button',
  },
  BLUETOOTH_PERMISSION_REQUEST_ENABLE_BUTTON: 'bluetooth_request_enable_button',
  bluetoothModalContent: {
    ALLOW_BUTTON: 'bluetooth_request_allow_button',
    DENY_BUTTON: 'bluetooth_request_deny_button',
  },
  WIFI_PERMISSION_REQUEST_ENABLE_BUTTON: 'wifi_request_enable_button',
  WIFI_PERMISSION_REQUEST_NOT_NOW_BUTTON: 'wifi_request_not_now_button',
  ACCOUNT_REGISTER_BUTTON: 'account_request_register_button',
  ACCOUNT_EMAIL_PHONE_BUTTON: 'account_request_email_button',
  ACCOUNT_LOGIN_BUTTON: 'account_request_login_button',
  PERMISSION_REQUEST_SKIP_BUTTON: 'permission_request_skip_button',
  LGP_REGISTER_BUTTON: 'lgp_request_register_button',
  LGP_LEARN_MORE_BUTTON: 'lgp_request_learn_more_button',
  LGP_NOT_NOW_BUTTON: 'lgp_request_not_now_button',
};
