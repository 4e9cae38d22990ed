/**
 * Links the map search, airport transport, public bus, coach and ferry buttons to their event
 * bases. Coaches and ships have parallel sets for search, list and detail, kept apart by the
 * prefixes 'mainland_coaches_' and 'marivo_ferry_'. The key mainlandFerry has the separate base
 * 'mainland_ferry', so a filter on the ship prefix doesn't include it. The keys carpark and
 * valetparking have the bases 'parking' and 'valetParking', so searching for a key won't find its
 * events. buttonTable.ts spreads the parking and tags tables later, and a key repeated there would
 * win.
 */
export const TRANSPORT_BUTTONS = {
  mapSearchQuickFilter: 'map_search_quick_filter',

  transportFromToAirportClose: 'transport_from_to_airport_back',
  airportTransport: 'toFromAirport',
  mainlandTransport: 'mainlandMacau',
  carpark: 'parking',
  valetparking: 'valetParking',
  toFromAirportInfo: 'transport_to_from_airport_info',

  trafficStatus: 'transport_tf_conditions',
  airportExpress: 'transport_tf_airport_express',
  taxis: 'transport_tf_taxis',
  publicBus: 'transport_tf_public_bus',
  hotelCoaches: 'transport_tf_hotel_coaches',
  residentsCoaches: 'transport_tf_residents_coaches',
  transportForSpecialNeeds: 'transport_tf_transp_special_needs',

  mainlandFerry: 'mainland_ferry',
  mainlandCoaches: 'mainland_coaches',
  mainlandCorvanta: 'mainland_corvanta',

  publicBusSelection: 'public_bus_selection',
  publicBusFilter: 'public_bus_filter',
  publicBusRoute: 'public_bus_route',
  publicBusRouteDetail: 'public_bus_route_detail',
  publicBusRouteDetailMap: 'public_bus_route_detail_map',
  publicBusLink: 'public_bus_link',
  publicBusFilterApply: 'public_bus_filter_apply',
  publicBusFilterResetAll: 'public_bus_filter_reset_all',

  viewInGoogleMaps: 'traffic_conditions_view_google_maps',

  coachSearchCancel: 'mainland_coaches_search_cancel',
  coachSearch: 'mainland_coaches_list_search_bar',

  coachListInfo: 'mainland_coaches_list_info',

  coachDetailShare: 'mainland_coaches_detail_share',
  coachDetailDesk: 'mainland_coaches_detail_desk',
  coachDetailTerminal: 'mainland_coaches_detail_terminal',

  shipSearchCancel: 'marivo_ferry_search_cancel',
  shipSearch: 'marivo_ferry_list_search_bar',

  shipListInfo: 'marivo_ferry_list_info',

  shipDetailShare: 'marivo_ferry_detail_share',
  shipDetailCounter: 'marivo_ferry_detail_counter',
  shipDetailPort: 'marivo_ferry_detail_port',
  shipDetailAgent: 'marivo_ferry_detail_agent',
};
