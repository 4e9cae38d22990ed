/**
 * Supplies fixed id strings for registering baggage tags, listing them, linking them to flights
 * and tracking them. The luggoItem and luggoProItem groups have identical keys and differ only in
 * the string's middle part, so code can choose a group by tag kind and then read the same keys.
 * Nothing here takes an index: rows that use FLIGHT_LIST_ITEM or LUGGO_OPTION_ITEM share one id,
 * and a test must tell them apart by position or content. The strings under
 * LUGGO_CENTER_LANDING_SCREEN contain luggoTrackBaggageScreen, although the group sits beside that
 * screen's group. TEST_IDS publishes the object as LuggoTrackMyBaggagePage, with a capital L.
 */
export const luggoTrackMyBaggagePage = {
  headerBackTestID: 'luggoTrackMyBaggagePage_headerBackTestID',
  luggoRegisterScreen: {
    HEADER_BACK_BUTTON: 'luggoTrackMyBaggagePage_luggoRegisterScreen_headerBack_button',
  },
  luggoCard: {
    CONTAINER: 'luggoTrackMyBaggagePage_luggoCard',
    BUY_NOW_BUTTON: 'luggoTrackMyBaggagePage_luggo_buyNow_button',
    REGISTER_BUTTON: 'luggoTrackMyBaggagePage_luggo_register_button',
  },
  luggoProCard: {
    CONTAINER: 'luggoTrackMyBaggagePage_luggoProCard',
    REGISTER_BUTTON: 'luggoTrackMyBaggagePage_luggoPro_register_button',
  },
  announcement: {
    CONTAINER: 'luggoTrackMyBaggagePage_announcement_container',
    CLOSE_BUTTON: 'luggoTrackMyBaggagePage_announcement_close_button',
  },
  reconnectButton: 'luggoTrackMyBaggagePage_reconnect_button',
  luggoRegisterScanIntroductionScreen: {
    CONTINUE_BUTTON: 'luggoTrackMyBaggagePage_luggoRegisterScanIntroduction_continue_button',
  },
  luggoEmailVerificationView: {
    GET_CODE_BUTTON: 'luggoTrackMyBaggagePage_luggoEmailVerification_getCode_button',
    USE_YOUR_EMAIL_LINK: 'luggoTrackMyBaggagePage_luggoEmailVerification_useYourEmail_link',
    LOGIN_SECTION_LINK: 'luggoTrackMyBaggagePage_luggoEmailVerification_loginSection_link',
    TNC_LUGGO_USE_OF_LINK: 'luggoTrackMyBaggagePage_luggoEmailVerification_tncLuggoUseOf_link',
    TNC_LUGGO_LINK: 'luggoTrackMyBaggagePage_luggoEmailVerification_tncLuggo_link',
    TNC_PICS_LINK: 'luggoTrackMyBaggagePage_luggoEmailVerification_tncPics_link',
  },
  luggoItem: {
    CONTAINER: 'luggoTrackMyBaggagePage_luggoItem_container',
    PRESSABLE: 'luggoTrackMyBaggagePage_luggoItem_pressable',
    NAME: 'luggoTrackMyBaggagePage_luggoItem_name',
    FLIGHT_NUMBER_BUTTON: 'luggoTrackMyBaggagePage_luggoItem_flightNumber_button',
    FLIGHT_CITY_BUTTON: 'luggoTrackMyBaggagePage_luggoItem_flightCity_button',
    TRACK_BAGGAGE_BUTTON: 'luggoTrackMyBaggagePage_luggoItem_trackBaggage_button',
    BAGGAGE_INFORMATION_BUTTON: 'luggoTrackMyBaggagePage_luggoItem_baggageInformation_button',
  },
  luggoProItem: {
    CONTAINER: 'luggoTrackMyBaggagePage_luggoProItem_container',
    PRESSABLE: 'luggoTrackMyBaggagePage_luggoProItem_pressable',
    NAME: 'luggoTrackMyBaggagePage_luggoProItem_name',
    FLIGHT_NUMBER_BUTTON: 'luggoTrackMyBaggagePage_luggoProItem_flightNumber_button',
    FLIGHT_CITY_BUTTON: 'luggoTrackMyBaggagePage_luggoProItem_flightCity_button',
    TRACK_BAGGAGE_BUTTON: 'luggoTrackMyBaggagePage_luggoProItem_trackBaggage_button',
    BAGGAGE_INFORMATION_BUTTON: 'luggoTrackMyBaggagePage_luggoProItem_baggageInformation_button',
  },
  luggoDetailScreen: {
    EDIT_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_edit_button',
    CLOSE_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_close_button',
    HEADER_LEFT_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_headerLeft_button',
    TRACK_FLIGHT_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_trackFlight_button',
    REPORT_LOST_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_reportLost_button',
    UNREGISTER_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_unregister_button',
    UNLINK_FLIGHT_PROCEED_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_unlinkFlight_proceed_button',
    UNLINK_FLIGHT_CANCEL_BUTTON: 'luggoTrackMyBaggagePage_luggoDetailScreen_unlinkFlight_cancel_button',
  },
  luggoTrackBaggageScreen: {
    CLOSE_BUTTON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_close_button',
    DATE_CALENDAR_ICON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_dateCalendar_icon',
    FLIGHT_SEARCH_INPUT: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_flightSearch_input',
    DATE_PICKER_MODAL: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_datePicker_modal',
    DATE_PICKER_CONTENT: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_datePicker_content',
    FLIGHT_LIST_ITEM: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_flightListItem',
    TRACK_BAGGAGE_BUTTON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_trackBaggage_button',
    LUGGO_OPTION_ITEM: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_luggoOptionItem',
    NOTIFICATION_MODAL: {
      CLOSE_BUTTON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_notificationModal_close_button',
      SETTINGS_BUTTON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_notificationModal_settings_button',
      MAYBE_LATER_BUTTON:
        'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_notificationModal_maybeLater_button',
    },
    SUCCESS_MODAL: {
      OK_BUTTON: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_successModal_ok_button',
    },
  },
  LUGGO_CENTER_LANDING_SCREEN: {
    TEXT: 'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_luggoCenterLandingScreen_text',
    HEADER_LEFT_BUTTON:
      'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_luggoCenterLandingScreen_headerLeft_button',
    HEADER_RIGHT_BUTTON:
      'luggoTrackMyBaggagePage_luggoTrackBaggageScreen_luggoCenterLandingScreen_headerRight_button',
  },
};
