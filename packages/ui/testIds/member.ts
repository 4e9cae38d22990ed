/**
 * Names the member screens, split by login state, and the settings screen. The two landing pages
 * use the same keys in both branches but different strings, me_afterLogin… and me_beforeLogin…, so
 * a test can tell from the page view id which state is showing. Smaller groups cover the rewards
 * menu, the settings list, the profile page and the QR scan page.
 */
export const mePage = {
  postLoginPage: {
    LANDING_PAGE_VIEW: 'me_afterLoginLandingPage_pageView',
    LANDING_PAGE_SCROLL_VIEW: 'me_afterLoginLandingPage_scrollView',
    WELCOME_MESSAGE: 'me_afterLoginPage_welcomeMessage_text',
    EDIT_PROFILE_BUTTON: 'me_afterLoginPage_editProfile_button',
    SCAN_BUTTON: 'me_afterLoginPage_scan_button',
    BAR_CODE_BUTTON: 'me_afterLoginPage_barCode_button',
    LOG_OUT_BUTTON: 'me_logOut_button',
    RewardsMenu: {
      EARN_POINT_BUTTON: 'me_earnPoint_button',
      REDEEM_BUTTON: 'me_redeem_button',
      MY_REWARDS_BUTTON: 'me_myRewards_button',
      PRIVILEGE_BUTTON: 'me_privilege_button',
    },
    settingList: {
      MY_POINTS_BUTTON: 'me_myPoints_button',
      REWARD_CODE_BUTTON: ' me_rewardCode_button',
      MY_FAVORITES_BUTTON: 'me_myFavorites_button',
    },
    MY_PROFILE_PAGE: {
      CHANGE_PASSWORD_EDIT_BUTTON: 'me_myProfilePage_changePassword_editButton',
      CONFIRM_PASSWORD_INPUT: 'me_myProfilePage_confirmPassword_input',
      NEW_PASSWORD_INPUT: 'me_myProfilePage_newPassword_input',
      headerLeftButtonTestID: 'me_myProfilePage_headerLeftButton_testID',
    },
    SCAN_QR_CODE_PAGE: {
      headerLeftButtonTestID: 'me_scanQrCodePage_headerLeftButton_testID',
    },
  },
  preLoginPage: {
    LANDING_PAGE_VIEW: 'me_beforeLoginLandingPage_pageView',
    LANDING_PAGE_SCROLL_VIEW: 'me_beforeLoginLandingPage_scrollView',
    JOIN_NOW_BUTTON: 'me_joinNow_button',
    LOG_IN_BUTTON: 'me_logIn_button',
    // Exists only in the logged-out branch; index 2 gives 'me_beforeLoginPage_carouselItem_2'.
    getCarouselItem: (index: number) => `me_beforeLoginPage_carouselItem_${index}`,
  },
};

/**
 * The notification choices are separate buttons with separate ids, so a test picks an option by
 * its id, not by its position or translated label.
 */
export const settingsPage = {
  SETTINGS_BACK_BUTTON: 'settings_back_button',
  LANGUAGE_BUTTON: 'settings_language_button',
  ALL_THE_TIME_BUTTON: 'settings_allTheTime_button',
  ONLY_FLIGHT_TRACKED_BUTTON: 'settings_onlyFlightTracked_button',
  ROAD_TRAFFIC_Condition_BUTTON: 'settings_roadTrafficCondition_button',
};
