/**
 * Fixed strings that identify the elements of the car park booking screens, grouped by page and
 * then by view. The same key can stand in several groups with a different string: `BACK_ICON` has
 * one for the landing page, another for the booking page and another for the selection view. It
 * therefore takes the whole path to pick the right one. Elements that repeat in a list get a
 * function of their index instead of a constant. The strings are plain values, so whatever looks
 * an element up by a literal copy has to change together with them.
 */
export const parkingBookPage = {
  landingPage: {
    PAGE_VIEW: 'carParkBooking_landingPage_pageView',
    BACK_ICON: 'carParkBooking_back_icon',
    FAQ_ICON: 'carParkBooking_FAQ_icon',
    BOOK_PARKING_BUTTON: 'carParkBooking_bookParking_tap',
    MANAGE_BOOKING_BUTTON: 'carParkBooking_manageBooking_tap',
    // The index goes into the string unchanged, so the first card of a list counted from 0 is
    // `carParkBooking_BookingCard_item_0`. Two cards given the same index would share one string.
    getManageBookingCardItem: (index: number) => `carParkBooking_BookingCard_item_${index}`,
  },
  bookParkingPage: {
    BACK_ICON: 'carParkBooking_bookParkingPage_back_icon',
    ENTRY_DATE_FILTER: 'carParkBooking_entryDateAndTime_filterBar',
    ENTRY_DATE_TIME_PICKER: 'carParkBooking_entryDateAndTime_dateTimePicker',
    EXIT_DATE_FILTER: 'carParkBooking_exitDateAndTime_filterBar',
    EXIT_DATE_TIME_PICKER: 'carParkBooking_exitDateAndTime_dateTimePicker',
    CHECK_AVAILABILITY_BUTTON: 'carParkBooking_checkAvailability_button',
    selectionView: {
      PAGE_VIEW: 'carParkBooking_selectCarParkPage_pageView',
      BACK_ICON: 'carParkBooking_selectCarParkPage_back_icon',
      EDIT_BUTTON: 'carParkBooing_edit_icon',
      // Index 2 gives `carParkBooking_selectCarPark_selection_2`. The string follows the index and
      // not the car park, so if callers pass list positions, a different order moves it to another
      // car park.
      getCarParkSelectionItem: (index: number) => `carParkBooking_selectCarPark_selection_${index}`,
      BOOK_NOW_BUTTON: 'carParkBooking_bookNow_button',
    },
  },
  manageBookingPage: {
    PAGE_VIEW: 'carParkManageBooking_landingPage_pageView',
    BACK_ICON: 'carParkManageBooking_back_icon',
    REFERENCE_NUMBER_INPUT: 'carParkManageBooking_manageBookingReferenceNumber_inputText',
    EMAIL_INPUT: 'carParkManageBooking_manageBookingEmail_inputText',
    SEARCH_BUTTON: 'carParkManageBooking_manageBookingSearch_button',
    NO_RESULT_FOUND_BUTTON: 'carParkManageBooking_manageBookingNoResultOK_button',
  },
};

/**
 * Covers the step in which details are entered, up to the receipt. Inputs and buttons are kept
 * apart because a name can occur in both: `PAYMENT_METHOD_OCTOPUS` ends in `_inputText` under
 * `textInput` and in `_selection` under `button`. Taking it from the wrong group still compiles,
 * as both are strings, but names another element.
 */
export const parkingBookPersonalDetailPage = {
  landingPage: {
    SCROLL_VIEW: 'carParkBooking_informationInputPage_scrollView',
    BACK_ICON: 'carParkBooking_informationInputPage_back_icon',
    PROCEED_BUTTON: 'carParkBooking_proceed_button',
    CONFIRM_BUTTON: 'carParkBooking_pleaseNoteConfirm_button',
    CANCEL_BUTTON: 'carParkBooking_pleaseNoteCancel_button',
    LUCKY_MESSAGE_PAYMENT_METHOD_BUTTON: 'carParkBooking_luckyMessagePaymentMethod_button',
    LUCKY_MESSAGE_EXIT_BOOKING_BUTTON: 'carParkBooking_luckyMessageCancelBooking_button',
    HEADER_PAYMENT_AMOUNT: 'carParkBooking_paymentAmount_text',
  },
  form: {
    textInput: {
      LICENCE_PLATE_NUMBER: 'carParkBooking_licencePlateNumber_inputText',
      EMAIL_ADDRESS: 'carParkBooking_emailAddress_inputText',
      CONFIRM_EMAIL_ADDRESS: 'carParkBooking_confirmEmailAddress_inputText',
      CONTACT_NUMBER: 'carParkBooking_localContactNumber_inputText',
      DEPARTURE_FLIGHT_NUMBER: 'carParkBooking_departureFlightNumber_inputText',
      ARRIVAL_FLIGHT_NUMBER: 'carParkBooking_arrivalFlightNumber_inputText',
      CONFIRM_LICENSE_PLATE_NUMBER: 'carParkBooking_confirmLicencePlateNumber_inputText',
      PAYMENT_METHOD_CREDIT_CARD: 'carParkBooking_paymentMethodCreditCard_inputText',
      PAYMENT_METHOD_OCTOPUS: 'carParkBooking_paymentMethodOctopus_inputText',
    },
    button: {
      DEPARTURE_FLIGHT_DATE: 'carParkBooking_departureFlightDate_icon',
      ARRIVAL_FLIGHT_DATE: 'carParkBooking_arrivalFlightDate_icon',
      PAYMENT_METHOD_VISA: 'carParkBooking_paymentMethodVISA_selection',
      PAYMENT_METHOD_OCTOPUS: 'carParkBooking_paymentMethodOctopus_selection',
      // Index 1 gives `carParkBooking_agreementSwitch_item_1`. Each switch needs an index of its
      // own to be told from the next.
      getAgreementButton: (index: number) => `carParkBooking_agreementSwitch_item_${index}`,
    },
  },
  resultView: {
    PAYMENT_SUCCESS_SCROLL_VIEW: 'carParkBooking_receiptDone_pageView',
    PAYMENT_SUCCESS_BUTTON: 'carParkBooking_receiptDone_button',
  },
};

/**
 * Covers an existing booking: its details, the email verification, cancelling and editing.
 * `editBookingPage` repeats keys of `parkingBookPage.bookParkingPage`, but with strings of its
 * own: `ENTRY_DATE_FILTER` starts with `carParkManageBooking_` here and with `carParkBooking_`
 * there, which keeps the two flows apart. The prefix is no sure guide to the object, though, since
 * the verification page and some of the editing views start with others.
 */
export const parkingBookDetailPage = {
  landingPage: {
    LOADING_VIEW: 'carParkManageBooking_bookingDetail_loadingView',
    SCROLL_VIEW: 'carParkManageBooking_bookingDetail_scrollView',
    CLOSE_ICON: 'carParkManageBooking_bookingDetailClose_icon',
    EDIT_ICON: 'carParkManageBooking_bookingDetailEdit_icon',
    EDIT_NEXT_BUTTON: 'carParkManageBooking_bookingDetailEditNext_button',
    EDIT_CANCEL_BUTTON: 'carParkManageBooking_bookingDetailEditCancel_button',
    CANCEL_BUTTON: 'carParkManageBooking_cancelBooking_button',
    CANCEL_YES_BUTTON: 'carParkManageBooking_cancelBookingYes_button',
    CANCEL_NO_BUTTON: 'carParkManageBooking_cancelBookingNo_button',
  },
  verificationPage: {
    PAGE_VIEW: 'carParkBookingEmailVerification_pageView',
    EMAIL_INPUT: 'carParkManageBooking_verificationEmail_inputText',
    NEXT_BUTTON: 'carParkManageBooking_verificationSubmit_button',
  },
  cancelBookingPage: {
    CONTINUE_BUTTON: 'carParkManageBooking_cancelBookingContinue_button',
  },
  editBookingPage: {
    EDIT_BOOKING_PAGE_VIEW: 'carParkBookingEditDateSelection_pageView',
    ENTRY_DATE_FILTER: 'carParkManageBooking_entryDateAndTime_filterBar',
    ENTRY_DATE_TIME_PICKER: 'carParkManageBooking_entryDateAndTime_dateTimePicker',
    EXIT_DATE_FILTER: 'carParkManageBooking_exitDateAndTime_filterBar',
    EXIT_DATE_TIME_PICKER: 'carParkManageBooking_exitDateAndTime_dateTimePicker',
    CHECK_AVAILABILITY_BUTTON: 'carParkManageBooking_checkAvailability_button',
    selectionView: {
      PAGE_VIEW: 'carParkBookingEditCarParkSelection_pageView',
      BOOK_NOW_BUTTON: 'carParkManageBooking_bookNow_button',
    },
    noExtraPaymentView: {
      PAGE_VIEW: 'carParkBookingNoExtraPayment_pageView',
      SUCCESS_BUTTON: 'carParkBookingNoExtraPayment_done_button',
    },
  },
};
