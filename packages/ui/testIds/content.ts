/**
 * Fixed strings that identify elements of the "more" menu, the art and culture pages, the content
 * pages and the Wi-Fi dialog. `morePage` is a flat list, while the other objects group their
 * strings by page or part. `contentfulPage` differs in that its inner keys name pieces of content,
 * so a string there is found by content name as well as by element.
 */
export const morePage = {
  MORE_LANDING_PAGE_PAGE_VIEW: 'more_landingPage_pageView',
  MORE_LANDING_PAGE_SCROLL_VIEW: 'more_landingPage_scrollView',
  MORE_MY_FAVORITES_BUTTON: 'more_myFavorites_button',
  MORE_TRANSPORT_TO_FROM_AIRPORT_BUTTON: 'more_transportToFromAirport_button',
  MORE_HEADER_BACK_ICON: 'more_header_backIcon',
  MORE_STAY_CONNECTED_BUTTON: 'more_stayConnected_button',
  MORE_ART_AND_CULTURE: 'more_artAndCulture_button',
  MORE_PARKING: 'more_parking_button',
  MORE_VALET_PARKING: 'more_valetParking_button',
  MORE_MAINLAND_AND_MACAO_CONNECTION: 'more_mainland_and_macao_connection',
  MORE_MENU_ITEM_LUGGO: 'more_menu_item_luggo',
};

/**
 * The list item and the detail page have separate groups and prefixes, `artAndCultureItem_` and
 * `artAndCultureDetail_`, so an item's string does not match the page it belongs to.
 */
export const artAndCulturePage = {
  landingPage: {
    ART_AND_CULTURE_PAGE_VIEW: 'artAndCulture_landingPage_pageView',
    ART_AND_CULTURE_BACK_ICON: 'artAndCulture_back_icon',
  },
  artAndCultureItem: {
    ART_AND_CULTURE_ITEM_VIEW: 'artAndCultureItem_view',
    ART_AND_CULTURE_ITEM_IMAGE: 'artAndCultureItem_image',
    ART_AND_CULTURE_ITEM_TITLE: 'artAndCultureItem_title',
    ART_AND_CULTURE_ITEM_SUBTITLE: 'artAndCultureItem_subtitle',
  },
  artAndCultureDetailPage: {
    ART_AND_CULTURE_DETAIL_PAGE_VIEW: 'artAndCultureDetail_pageView',
    ART_AND_CULTURE_DETAIL_BACK_ICON: 'artAndCultureDetail_back_icon',
    ART_AND_CULTURE_DETAIL_BOOKMARK_ICON: 'artAndCultureDetail_bookmark_icon',
    ART_AND_CULTURE_DETAIL_SHARE_ICON: 'artAndCultureDetail_share_icon',
    ART_AND_CULTURE_DETAIL_PAGE_BACK_ICON: 'artAndCultureDetail_back_icon',
  },
};

/**
 * The inner maps do not cover the same keys. `taxis` has a container, a back button and a share
 * button, while `services_and_facilities` has only a back button, so looking it up in
 * `pageShareButton` gives undefined. Keys with spaces or hyphens need brackets and must match to
 * the letter.
 */
export const contentfulPage = {
  pageContainer: {
    local_transport_faq: 'transportToFromAirportFAQ_landingPage_scrollView',
    car_park_booking_general_info: 'carParkBookingPaymentFAQ_landingPage_pageView',
    'Car Park Booking FAQ Reservation Card': 'carParkBookingPaymentFAQ_bookingPage_pageView',
    'Car Park Booking FAQ - Parking': 'carParkBookingPaymentFAQ_parkingPage_pageView',
    'Car Park Booking FAQ - Payment Card': 'carParkBookingPaymentFAQ_paymentPage_pageView',
    valet_parking_booking_general_info: 'valetParkBookingFAQ_landingPage_pageView',
    taxis: 'transportToFromAirport_landingPage_pageView_taxis',
  },
  pageBackButton: {
    local_transport_faq: 'transportToFromAirportFAQClose_icon',
    car_park_booking_general_info: 'carParkBookingPaymentFAQClose_icon',
    'Car Park Booking FAQ Reservation Card': 'carParkBookingPaymentFAQ_bookingPageClose_icon',
    'Car Park Booking FAQ - Parking': 'carParkBookingPaymentFAQ_parkingPageClose_icon',
    'Car Park Booking FAQ - Payment Card': 'carParkBookingPaymentFAQ_paymentPageClose_icon',
    valet_parking_booking_general_info: 'valetParkBookingFAQ_landingPageClose_icon',
    services_and_facilities: 'facilitiesServicesClose_icon',
    ferry_transfer_useful_link_number: 'ferryUsefulContactsClose_icon',
    taxis: 'transportToFromAirport_taxisClose_icon',
  },
  pageShareButton: {
    valet_parking_booking_general_info: 'valetParkBookingFAQ_landingPageShare_button',
    taxis: 'transportToFromAirport_taxisShare_button',
  },
  // Index 0 gives `contentfulPage_cardSectionItem_0`. The content's name is not part of it, so the
  // same index on two content pages gives the same string.
  getCardSectionItem: (index: number) => `contentfulPage_cardSectionItem_${index}`,
};

/**
 * Each string starts with `wifiConnectModal_`, the name of its group.
 */
export const stayConnectedZUMO = {
  wifiConnectModal: {
    WIFI_CONNECT_MODAL_VIEW: 'wifiConnectModal_modal_view',
    WIFI_GRAPHIC: 'wifiConnectModal_wifi_graphic',
    HEADER_TEXT: 'wifiConnectModal_header_text',
    DESCRIPTION_TEXT: 'wifiConnectModal_description_text',
    BUTTON_CONTAINER: 'wifiConnectModal_button_container',
    INTRODUCTION_YES_BUTTON: 'wifiConnectModal_introduction_yes_button',
    INTRODUCTION_NO_BUTTON: 'wifiConnectModal_introduction_no_button',
    JOIN_NOW_BUTTON: 'wifiConnectModal_join_now_button',
    COMPLETED_BUTTON: 'wifiConnectModal_completed_button',
    ERROR_BANNER: 'wifiConnectModal_error_banner',
  },
};
