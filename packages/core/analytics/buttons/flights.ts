/**
 * Links flight search, flight detail and live activity buttons to their event bases. Callers know
 * a button by its key, while the value starts the event's name: eventNameOf('flight_detail_map',
 * 'tap') gives "flight_detail_map_tap". Some bases, such as 'button_click' for
 * flightLuggoModalClick, don't mention flights at all.
 */
export const FLIGHTS_BUTTONS = {
  flightSearchCancel: 'flight_search_cancel',
  flightSearch: 'flight_search',
  noResultChatbotTap: 'chatbot_no_result',

  flightDetailClose: 'flight_detail_screen_close',
  search: 'search',
  flightShare: 'flight_detail_share_flight',
  track: 'flight_detail_track_flight',
  trackFlightAndBag: 'flight_detail_track_flight_and_bag',
  flightLuggoModalClose: 'detail_screen_close',
  flightLuggoModalClick: 'button_click',
  untrack: 'flight_detail_un_track_flight',
  addReturningFlight: 'flight_detail_add_returning_flight',
  addConnectingFlight: 'flight_detail_add_connecting_flight',
  travelTipsCardClick: 'travel_tip_card',
  flightDetailMapIcon: 'flight_detail_map',
  flightDetailAirline: 'flight_detail_airline',

  bookAirportServices: 'live_activity_book_airport_services',
  liveActivityShopAndDine: 'live_activity_shop_and_dine',
  luggosCenter: 'live_activity_luggos',

  exclusiveForYouViewMoreTap: 'FP_HP_Link',
};
