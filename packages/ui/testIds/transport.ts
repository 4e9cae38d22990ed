/**
 * Supplies fixed id strings for the screens about travelling to and from the airport, for the
 * parking charge pages and for the public bus list. In this first object the filter bar ids select
 * a section, and separate groups name the controls inside the sections. The prefix changes with
 * the section: parking_ for the parking tab, valetParking_ for valet parking and
 * mainlandMacaoTransport_ for the cross-border services. A search for transportToFromAirport_
 * therefore finds only part of the screen's ids.
 */
export const toFromAirportPage = {
  landingPage: {
    PAGE_VIEW: 'transportToFromAirport_landingPage_pageView',
    SCROLL_VIEW: 'transportToFromAirport_landingPage_scrollView',
    BACK_ICON: 'transportToFromAirport_back_icon',
    FAQ_ICON: 'transportToFromAirport_FAQ_icon',
    TRAFFIC_CONDITIONS_ICON: 'transportToFromAirport_trafficConditions_icon',
  },
  filterBar: {
    airportTransport: 'transportToFromAirport_toFromAirport_filterBar',
    mainlandTransport: 'transportToFromAirport_mainlandAndMacaoConnection_filterBar',
    carpark: 'transportToFromAirport_parking_filterBar',
    valetparking: 'transportToFromAirport_valetParking_filterBar',
  },
  parkingTab: {
    SPECIAL_ANNOUNCEMENT: 'parking_specialAnnouncement_tap',
    ONE_MAP_ICON: 'parking_carParkOneMap_icon',
    FOUR_MAP_ICON: 'parking_carParkFourMap_icon',
    ZUMOCarParkCharges: {
      PRIVATE_CARS: 'parking_carParkZUMOPrivateCars_tap',
      MOTORCYCLES: 'parking_carParkZUMOMotorcycles_tap',
      URBAN: 'parking_carParkZUMOUrban_tap',
    },
    TRAFFIC_CONDITIONS_EXPAND_ICON: 'parking_trafficConditionExpand_icon',
    BOOK_PARKING_BUTTON: 'parking_bookParking_button',
  },
  valetParkingTab: {
    DROP_OFF_ICON: 'valetParking_dropOffMap_icon',
    PICK_UP_ICON: 'valetParking_pickUpMap_icon',
    BOOK_NOW_BUTTON: 'valetParking_bookNow_button',
  },
  mainlandMacaoTransport: {
    MARIVO_FERRY: 'mainlandMacaoTransport_marivoFerry_button',
    MAINLAND_MACAO_COACHES: 'mainlandMacaoTransport_mainlandMacaoCoaches_button',
    CORVANTA: 'mainlandMacaoTransport_corvanta_button',
    MARIVO_COACH: 'mainlandMacaoTransport_marivoCoach_button',
  },
  transportOptions: {
    AIRPORT_EXPRESS: 'transportToFromAirport_airportExpress_button',
    TAXIS: 'transportToFromAirport_taxis_button',
    PUBLIC_BUS: 'transportToFromAirport_publicBus_button',
    TRANSPORT_FOR_SPECIAL_NEEDS: 'transportToFromAirport_transportForSpecialNeeds_button',
    RESIDENT_COACHES: 'transportToFromAirport_residentCoaches_button',
  },
};

/**
 * ONE_MAP_ICON and FOUR_MAP_ICON occur under both private car and motorcycle charges, and again in
 * the parking tab of toFromAirportPage, each time with a different string. For car park one these
 * are 'privateCarsCharges_carParkOneMap_icon', 'motorcyclesCharges_carParkOneMap_icon' and
 * 'parking_carParkOneMap_icon'. Take the id from the group of the page being shown, since another
 * group's key also compiles but matches nothing there.
 */
export const parkingPage = {
  specialAnnouncement: {
    SCROLL_VIEW: 'specialAnnouncement_landingPage_scrollView',
  },
  transportToAndFromAirportBasePage: {
    SCROLL_VIEW: 'transportToAndFromAirportBasePage_landingPage_scrollView',
    privateCarCharges: {
      ONE_MAP_ICON: 'privateCarsCharges_carParkOneMap_icon',
      FOUR_MAP_ICON: 'privateCarsCharges_carParkFourMap_icon',
    },
    motorcyclesCharges: {
      ONE_MAP_ICON: 'motorcyclesCharges_carParkOneMap_icon',
      FOUR_MAP_ICON: 'motorcyclesCharges_carParkFourMap_icon',
    },
    taxiAndLGVCharges: {
      HOURLY_MAP_ICON: 'UrbanAndSenfarraCharges_HourlyMap_icon',
      LONG_TERM_MAP_ICON: 'UrbanAndSenfarraCharges_longTermMap_icon',
      URBAN_AND_SENFARRA_MAP_ICON: 'UrbanAndSenfarraCharges_urbanAndSenfarraMap_icon',
    },
  },
};

/**
 * The ids under cell carry no route number or index, so every bus row rendered with them has the
 * same set. To check one route, a test has to pick a row by position or text and then look for
 * FARE or TERMINUS inside it. The direction tabs and the filter button use the same publicBusCell_
 * prefix although they sit outside the rows, while the filter screen has its own prefix,
 * filterGroupsScreen_, with one fixed id per area section.
 */
export const publicBusCellPage = {
  cell: {
    CONTAINER: 'publicBusCell_container',
    HEADER: 'publicBusCell_header',
    DETAILS: 'publicBusCell_details',
    FOOTER: 'publicBusCell_footer',
    ROUTE_NUMBER: 'publicBusCell_routeNumber',
    OPERATOR_NAME: 'publicBusCell_operatorName',
    TERMINUS: 'publicBusCell_terminus',
    FARE: 'publicBusCell_fare',
    TIME_RANGE: 'publicBusCell_timeRange',
    MAP_ICON: 'publicBusCell_mapIcon',
    WEATHER_ICON: 'publicBusCell_weatherIcon',
    ROUTE_DETAILS_BUTTON: 'publicBusCell_routeDetailsButton',
    CHEVRON_ICON: 'publicBusCell_chevronIcon',
    REMARK_CONTAINER: 'publicBusCell_remarkContainer',
    REMARK_TEXT: 'publicBusCell_remarkText',
    STOPS_TEXT: 'publicBusCell_stopsText',
  },
  segmentedControl: {
    FROM_AIRPORT_TAB: 'publicBusCell_fromAirport_tab',
    TO_AIRPORT_TAB: 'publicBusCell_toAirport_tab',
  },
  headerLeftButtonTestID: 'publicBusCell_headerLeftButton',
  filterButton: 'publicBusCell_filterButton',
  filterGroupsScreen: {
    HEADER_LEFT_BUTTON: 'filterGroupsScreen_headerLeftButton',
    APPLY_FILTERS_BUTTON: 'filterGroupsScreen_applyFiltersButton',
    ARDEVINE_SECTION: 'filterGroupsScreen_ardevine_section',
    PELLOMAR_SECTION: 'filterGroupsScreen_pellomar_section',
    VELMORA_ISLAND_SECTION: 'filterGroupsScreen_velmoraIsland_section',
    RESET_BUTTON: 'filterGroupsScreen_resetButton',
  },
};
