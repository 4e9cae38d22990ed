/*
 * Holds the built-in rows of the "more" menu as plain data, grouped into three sections. A row
 * names its text by translation key and its icon by image key, and carries an open function that
 * gets everything it needs as an argument. That way the table needs no hooks and can be built once
 * when the module loads, while navigation and the translated title are supplied when a row is
 * opened.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { type AccessGuide, AccessGuideType } from '@tarvo/core/domains/content/accessGuides';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { MORE_MENU_SECTION_IDS } from '@tarvo/core/domains/content/moreMenu';
import { TRANSPORT_FROM_TO_TABS, type TransportTab } from '@tarvo/core/domains/transport/tabs';
import type { Navigation } from '@tarvo/core/navigation/routes';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { TEST_IDS } from '@tarvo/ui/testIds';

/** What a row may do. */
export interface RowActions {
  navigation: Navigation;
  /** The row's own text. */
  title: string;
  /**
   * These two are callbacks supplied from outside, where the other rows need no more than
   * navigation and title.
   */
  openFlightToken(): void;
  openWifiSetUp(): void;
}

/**
 * Only the text and the icon are required. Code that reads a row must cope with a missing test id,
 * label, tracking name or open function, as the rows below leave out each of these somewhere.
 */
export interface FixedRow {
  titleKey: TranslationKey;
  icon: ImageKey;
  testID?: string;
  /** Its name in the crash log. */
  label?: string;
  trackingName?: ButtonName;
  /**
   * Left out for a row that leads nowhere, like the last one in ABOUT.
   */
  open?(actions: RowActions): void;
}

const IDS = TEST_IDS.morePage;

/**
 * Builds the open function for a guide row. The guide type is fixed when the table is built and
 * the navigation arrives with the press, so guide(AccessGuideType.TRANSIT) gives a function that
 * opens the guide list for transit.
 */
const guide =
  (type: AccessGuide): FixedRow['open'] =>
  ({ navigation }) =>
    navigation.navigate('AccessGuideCardListingScreen', { type });

/**
 * Works like guide, but the rows that use it share one transport screen and differ only in the tab
 * they start on.
 */
const transport =
  (activeTab: TransportTab): FixedRow['open'] =>
  ({ navigation }) =>
    navigation.navigate('TransportFromToAirportScreen', { activeTab });

/**
 * Exported by itself and also placed in AIRPORT_SERVICES as the same object, so it can be
 * recognised there by reference. Spreading it into a copy would make such a comparison fail.
 */
export const VALET_ROW: FixedRow = {
  titleKey: 'more_menu_valet_parking',
  icon: 'Valet_Parking/icMoreItemValetParking/ValetIconblue_80_55',
  testID: IDS.MORE_VALET_PARKING,
  label: 'Valet Parking',
  open: transport(TRANSPORT_FROM_TO_TABS.VALET),
};

const PASSENGER_GUIDE: FixedRow[] = [
  {
    titleKey: 'more_menu_item_departure',
    icon: 'icDeparture/ic_departure',
    label: 'Departures',
    open: guide(AccessGuideType.DEPARTURES),
  },
  {
    titleKey: 'more_menu_item_arrival',
    icon: 'icArrival/ic_arrival',
    label: 'Arrivals',
    open: guide(AccessGuideType.ARRIVAL),
  },
  {
    titleKey: 'more_menu_item_transit',
    icon: 'icTransit/icTransit',
    label: 'Transfer / Transit',
    open: guide(AccessGuideType.TRANSIT),
  },
  {
    titleKey: 'more_menu_item_flight_token',
    icon: 'icflightToken/flignt_token_icon',
    label: 'Flight Token',
    // Calls the supplied action instead of navigating, so what happens on a press is decided by
    // whoever builds the RowActions.
    open: ({ openFlightToken }) => openFlightToken(),
  },
  {
    titleKey: 'more_menu_item_flight_fact',
    icon: 'icflightFact/flight_fact',
    label: 'ZUMO Tips',
    open: ({ navigation }) => navigation.navigate('ZUMOTipsScreen'),
  },
];

/**
 * The order here is the order of the rows within the section. Four of them open the transport
 * screen, each on its own tab.
 */
const AIRPORT_SERVICES: FixedRow[] = [
  {
    titleKey: 'more_menu_item_my_bookmark',
    icon: 'icMyBookmark/icMyBookmark',
    testID: IDS.MORE_MY_FAVORITES_BUTTON,
    label: 'My Favorites',
    trackingName: 'moreMyFavoritesTap',
    // The page tracking name tells the favourites screen which name to use for this way in; it is
    // separate from the row's own tap name.
    open: ({ navigation }) =>
      navigation.navigate('MyFavoriteScreen', { pageTrackingName: 'moreMyFavorites' }),
  },
  {
    titleKey: 'more_menu_item_art_culture',
    icon: 'icArtAndCulture/icArtAndCulture',
    testID: IDS.MORE_ART_AND_CULTURE,
    label: 'Art & Culture',
    trackingName: 'moreArtAndCultureTap',
    open: ({ navigation }) => navigation.navigate('ArtAndCultureScreen'),
  },
  {
    titleKey: 'more_menu_item_to_from_airport',
    icon: 'icToOrFromAirport/icToOrFromAirport',
    testID: IDS.MORE_TRANSPORT_TO_FROM_AIRPORT_BUTTON,
    label: 'Transport To & From Airport',
    trackingName: 'moreTransportTFAirport',
    open: transport(TRANSPORT_FROM_TO_TABS.AIRPORT_TRANSPORT),
  },
  {
    titleKey: 'more_menu_item_parking',
    icon: 'icCarpark40/icCarpark40',
    testID: IDS.MORE_PARKING,
    label: 'Parking',
    trackingName: 'moreParking',
    open: transport(TRANSPORT_FROM_TO_TABS.PARKING),
  },
  VALET_ROW,
  {
    titleKey: 'more_menu_item_mainland_transport',
    icon: 'ic_mainland_macao_connection/Mainland_macau_connection_icon',
    testID: IDS.MORE_MAINLAND_AND_MACAO_CONNECTION,
    label: 'Chinese Mainland & Macao Connection',
    trackingName: 'moreMainlandMacau',
    open: transport(TRANSPORT_FROM_TO_TABS.MAINLAND_TRANSPORT),
  },
  {
    titleKey: 'more_menu_item_wifi',
    icon: 'icWifi/icWifi',
    testID: IDS.MORE_STAY_CONNECTED_BUTTON,
    label: 'Stay Connected @ ZUMO',
    trackingName: 'moreWifiTap',
    open: ({ openWifiSetUp }) => openWifiSetUp(),
  },
  {
    titleKey: 'more_menu_item_luggo',
    icon: 'icTag/icTag',
    testID: IDS.MORE_MENU_ITEM_LUGGO,
    label: 'Luggo and Baggage Arrival Notice',
    trackingName: 'moreLuggosTap',
    open: ({ navigation }) => navigation.navigate('LuggoCoordinatorScreen'),
  },
];

const ABOUT: FixedRow[] = [
  {
    titleKey: 'more_menu_item_settings',
    icon: 'icSettings/icSettings',
    label: 'Setting',
    trackingName: 'moreSettingTap',
    open: ({ navigation }) => navigation.navigate('SettingsScreen'),
  },
  {
    titleKey: 'more_menu_item_contact_us',
    icon: 'icInbox/icInbox',
    label: 'Contact Us',
    trackingName: 'moreContactUsTap',
    // Passes the row's text on, so the page header repeats the wording of the menu. The target is
    // the general Contentful page screen with the contact page's id.
    open: ({ navigation, title }) =>
      navigation.navigate('ContentfulPageScreen', { title, pageId: PAGE_IDS.CONTACT_US }),
  },
  {
    titleKey: 'more_menu_item_about',
    icon: 'icTarvo/icTarvo',
    label: 'About Tarvo',
    trackingName: 'moreAboutTarvoTap',
    // No title is passed here, so ContentfulPageScreen falls back to the record's title, and its
    // header stays empty until the record is found.
    open: ({ navigation }) => navigation.navigate('ContentfulPageScreen', { pageId: PAGE_IDS.ABOUT_TARVO }),
  },
  // Only introduces the suggested apps below it.
  { titleKey: 'more_menu_item_more_travel_information', icon: 'icApps/icApps' },
];

/**
 * Sections are listed in display order and identified by id, while titleKey gives the heading.
 * ABOUT stands last so that its closing row comes right before the app tiles, which MoreScreen
 * draws after all sections.
 */
export const FIXED_SECTIONS: { id: string; titleKey: TranslationKey; rows: FixedRow[] }[] = [
  {
    id: MORE_MENU_SECTION_IDS.PASSENGER_GUIDE,
    titleKey: 'more_menu_header_acces_guide',
    rows: PASSENGER_GUIDE,
  },
  {
    id: MORE_MENU_SECTION_IDS.EXPLORE_AIRPORT_SERVICES,
    titleKey: 'more_menu_header_other',
    rows: AIRPORT_SERVICES,
  },
  { id: MORE_MENU_SECTION_IDS.ABOUT_TARVO, titleKey: 'more_menu_header_about', rows: ABOUT },
];
