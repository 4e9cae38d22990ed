/**
 * Holds the test IDs of the valet parking screens as plain strings, grouped by page and then by
 * view. Three objects split them into booking and lookup, the personal detail form, and the detail
 * page of an existing booking. Fixed elements have a constant, while repeated list items get
 * theirs from a function of their index. No state is kept, but a test finds an element only when
 * both sides use the same string, so a changed value must change wherever it is written out by
 * hand.
 */
export const valetParkingBookPage = {
  landingPage: {
    PAGE_VIEW: 'valetParkingBooking_landingPage_pageView',
    BACK_ICON: 'valetParkingBooking_back_icon',
    FAQ_ICON: 'valetParkingBooking_faq_icon',
    BOOK_VALET_PARKING_BUTTON: 'valetParkingBooking_bookValetParking_tap',
    MANAGE_BOOKING_BUTTON: 'valetParkingBooking_manageBooking_tap',
    // Builds the ID from the card's position, so index 0 gives
    // `valetParkManageBooking_bookingCard_item_0`. The number goes in as it is, with no range
    // check, and two lists that both count from 0 would share IDs. The ID follows the place and
    // not the booking: when the order of the cards changes, the same ID points at another booking.
    getManageBookingCardItem: (index: number) => `valetParkManageBooking_bookingCard_item_${index}`,
  },
  bookValetParkingPage: {
    BACK_ICON: 'valetParkingBooking_back_icon',
    DROP_OFF_DATE_FILTER: 'valetParkingBooking_dropOffDateAndTime_filterBar',
    DROP_OFF_DATE_TIME_PICKER: 'valetParkingBooking_dropOffDateAndTime_dateTimePicker',
    PICK_UP_DATE_FILTER: 'valetParkingBooking_pickUpDateAndTime_filterBar',
    PICK_UP_DATE_TIME_PICKER: 'valetParkingBooking_pickUpDateAndTime_dateTimePicker',
    CHECK_AVAILABILITY_BUTTON: 'valetParkingBooking_checkAvailability_button',
    selectionView: {
      BACK_ICON: 'valetParkingBookingSelctionView_back_icon',
      EDIT_BUTTON: 'valetParkingBooking_edit_icon',
      NEXT_BUTTON: 'valetParkingBooking_Next_button',
      DROP_OFF_MAP_BUTTON: 'valetParkingBooking_dropOff_map_icon',
      PICK_UP_MAP_BUTTON: 'valetParkingBooking_pickUp_map_icon',
    },
  },
  manageBookingPage: {
    PAGE_VIEW: 'valetParkManageBooking_landingPage_pageView',
    BACK_ICON: 'valetParkManageBooking_back_icon',
    REFERENCE_NUMBER_INPUT: 'valetParkManageBooking_manageBookingReferenceNumber_inputText',
    EMAIL_INPUT: 'valetParkManageBooking_manageBookingEmail_inputText',
    SEARCH_BUTTON: 'valetParkManageBooking_manageBookingSearch_button',
    NO_RESULTS_OK_BUTTON: 'valetParkManageBooking_manageBookingNoResultsOK_button',
  },
};

/**
 * `BACK_ICON` here has the same value as in `landingPage` and `bookValetParkingPage` of
 * `valetParkingBookPage`, so a search for it finds more than one element if two of these pages are
 * mounted together. The map icons do differ from those of `selectionView`:
 * `valetParkingBooking_dropOffMap_icon` here against `valetParkingBooking_dropOff_map_icon` there.
 * Take an ID through the object of the right page and do not retype it.
 */
export const valetParkingBookPersonalDetailPage = {
  landingPage: {
    BACK_ICON: 'valetParkingBooking_back_icon',
    SCROLL_VIEW: 'valetParkingBooking_informationInputPage_scrollView',
    PROCEED_BUTTON: 'valetParkingBooking_proceed_button',
    CONFIRM_BUTTON: 'valetParkingBooking_noteConfirm_button',
    CANCEL_BUTTON: 'valetParkingBooking_noteCancel_button',
    TIMEOUT_CONTINUE_BUTTON: 'valetParkingBooking_timeout_continue_button',
    TIMEOUT_EXIT_BUTTON: 'valetParkingBooking_timeout_exit_button',
    DROP_OFF_MAP_ICON: 'valetParkingBooking_dropOffMap_icon',
    PICK_UP_MAP_ICON: 'valetParkingBooking_pickUpMap_icon',
    HEADER_PAYMENT_AMOUNT: 'valetParkingBooking_payment_amount',
  },
  form: {
    textInput: {
      NAME: 'valetParkingBooking_name_inputText',
      LICENCE_NUMBER: 'valetParkingBooking_licencePlateNumber_inputText',
      LOCAL_CONTACT_NUMBER: 'valetParkingBooking_localContactNumber_inputText',
      CONFIRM_LOCAL_CONTACT_NUMBER: 'valetParkingBooking_confirmLocalContactNumber_inputText',
      EMAIL: 'valetParkingBooking_emailAddress_inputText',
      ARRIVAL_FLIGHT_NUMBER: 'valetParkingBooking_arrivalFlightNumber_inputText',
      DISCOUNT_CODE: 'valetParkingBooking_discountCode_inputText',
    },
    button: {
      PRONOUNCE_MR: 'valetParkingBooking_pronounce_selection_mr',
      PRONOUNCE_MRS: 'valetParkingBooking_pronounce_selection_mrs',
      PRONOUNCE_MS: 'valetParkingBooking_pronounce_selection_ms',
      ARRIVAL_FLIGHT_DATE: 'valetParkingBooking_arrivalFlightDate_tap',
      ARRIVAL_FLIGHT_DATE_PICKER: 'valetParkingBooking_arrivalFlightDate_dateTimePicker',
      DISCOUNT_APPLY_BUTTON: 'valetParkingBooking_discountCodeApply_button',
      // The agreements are told apart by position alone, so index 2 gives
      // `valetParkingBooking_agreementSwitch_item_2`. An agreement added or removed in front of
      // others shifts the IDs of those after it, and a test that names a fixed index then presses
      // a different switch.
      getAgreementButton: (index: number) => `valetParkingBooking_agreementSwitch_item_${index}`,
    },
  },
  resultView: {
    PAYMENT_SUCCESS_SCROLL_VIEW: 'valetParkingBooking_receiptDone_scrollView',
    PAYMENT_SUCCESS_BUTTON: 'valetParkingBooking_receiptDone_button',
  },
};

/**
 * Several keys occur twice under this object with different values, so the path matters.
 * `amendBooking.editView.DROP_OFF_DATE_FILTER` ends in `dropDateAndTime_filterBar`, while the same
 * key under `bookingAlmostExpired.amendBooking` ends in
 * `AlmostExpired_dropOffDateAndTime_filterBar`. Likewise `CANCEL_BUTTON` belongs to both
 * `amendBooking` and `cancelBooking`, and `CANCEL_BOOKING_BUTTON` to both `landingPage` and
 * `listSection`. Keeping the values distinct lets a test tell which of the two flows is on screen.
 */
export const valetParkingBookDetailPage = {
  landingPage: {
    SCROLL_VIEW: 'valetParkManageBooking_bookingDetail_scrollView',
    CLOSE_ICON: 'valetParkManageBooking_bookingDetail_closeIcon',
    AMEND_BOOKING_BUTTON: 'valetParkManageBooking_bookingDetailAmend_button',
    CANCEL_BOOKING_BUTTON: 'valetParkManageBooking_cancelBooking_button',
  },
  amendBooking: {
    NEXT_BUTTON: 'valetParkManageBooking_bookingDetailAmendNext_button',
    CANCEL_BUTTON: 'valetParkManageBooking_bookingDetailAmendCancel_button',
    editView: {
      DROP_OFF_DATE_FILTER: 'valetParkManageBooking_dropDateAndTime_filterBar',
      DROP_OFF_DATE_TIME_PICKER: 'valetParkManageBooking_dropDateAndTime_dateTimePicker',
      PICK_UP_DATE_FILTER: 'valetParkManageBooking_pickDateAndTime_filterBar',
      PICK_UP_DATE_TIME_PICKER: 'valetParkManageBooking_pickDateAndTime_dateTimePicker',
      CHECK_AVAILABILITY_BUTTON: 'valetParkManageBooking_checkAvailability_button',
    },
  },
  cancelBooking: {
    NEXT_BUTTON: 'valetParkManageBooking_cancelBookingNext_button',
    CANCEL_BUTTON: 'valetParkManageBooking_cancelBookingCancel_button',
    CANCEL_DONE_BUTTON: 'valetParkManageBooking_cancelBookingDone_button',
  },
  emailVerification: {
    EMAIL_INPUT: 'valetParkManageBooking_emailVerification_inputText',
    EMAIL_NEXT_BUTTON: 'valetParkManageBooking_emailVerificationNext_button',
  },
  resultView: {
    CANCEL_OR_UPDATE_SCROLL_VIEW: 'valetParkingBookPersonalDetailPage_resultView_cancelOrUpdateScrollView',
    CANCEL_OR_UPDATE_DONE_BUTTON: 'valetParkingBookPersonalDetailPage_resultView_cancelOrUpdateDoneButton',
  },
  bookingAlmostExpired: {
    SEND_BUTTON: 'valetParkManageBooking_bookingDetailEnquirySend_button',
    listSection: {
      AMEND_BOOKING_DROPOFF_PICKUP_BUTTON:
        'valetParkManageBooking_bookingDetail_AlmostExpired_Amend_DropOff_PickUp_button',
      AMEND_BOOKING_PICKUP_BUTTON: 'valetParkManageBooking_bookingDetail_AlmostExpired_Amend_PickUp_button',
      CANCEL_BOOKING_BUTTON: 'valetParkManageBooking_bookingDetail_AlmostExpired_Cancel_button',
      OTHER_BUTTON: 'valetParkManageBooking_bookingDetail_AlmostExpired_Other_button',
    },
    amendBooking: {
      DROP_OFF_DATE_FILTER: 'valetParkManageBooking_bookingDetail_AlmostExpired_dropOffDateAndTime_filterBar',
      DROP_OFF_DATE_TIME_PICKER:
        'valetParkManageBooking_bookingDetail_AlmostExpired_dropOffDateAndTime_dateTimePicker',
      PICK_UP_DATE_FILTER: 'valetParkManageBooking_bookingDetail_AlmostExpired_pickUpDateAndTime_filterBar',
      PICK_UP_DATE_TIME_PICKER:
        'valetParkManageBooking_bookingDetail_AlmostExpired_pickUpDateAndTime_dateTimePicker',
    },
    other: {
      OTHER_INPUT: 'valetParkManageBooking_bookingDetail_AlmostExpired_Other_inputText',
    },
    result: {
      RESULT_SCROLL_VIEW: 'valetParkManageBooking_enquiryConfirmLandingPage_pageView',
      RESULT_DONE_BUTTON: 'valetParkManageBooking_enquiryConfirmLandingPageDone_button',
    },
  },
};
