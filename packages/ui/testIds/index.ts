import { parkingBookDetailPage, parkingBookPage, parkingBookPersonalDetailPage } from './carPark';
import { artAndCulturePage, contentfulPage, morePage, stayConnectedZUMO } from './content';
import { flightDetailPage, flightsPage } from './flights';
import { crazyAdPage, homePage, hotPickPage, whatsNewPage } from './home';
import { inboxPage } from './inbox';
import { mePage, settingsPage } from './member';
import { myRewardsPage, redeemPage } from './rewards';
import { transportListViewPage } from './schedules';
import { universalSearchPage } from './search';
import { bottomMenu, carouselList, feedbackPage, globalIds, permissionRequestPage, tncPage } from './shell';
import { myFavoritesPage, shopDinePage } from './shops';
import { luggoTrackMyBaggagePage } from './tags';
import { parkingPage, publicBusCellPage, toFromAirportPage } from './transport';
import {
  valetParkingBookDetailPage,
  valetParkingBookPage,
  valetParkingBookPersonalDetailPage,
} from './valet';

/** The names by which UI tests find screens and controls. Test scripts share them, so odd spellings stay. */
export const TEST_IDS = {
  global: globalIds,
  bottomMenu,
  morePage,
  whatsNewPage,
  shopDinePage,
  homePage,
  myFavoritesPage,
  mePage,
  flightsPage,
  transportListViewPage,
  artAndCulturePage,
  flightDetailPage,
  toFromAirportPage,
  parkingBookPage,
  parkingBookPersonalDetailPage,
  contentfulPage,
  parkingBookDetailPage,
  parkingPage,
  valetParkingBookPage,
  valetParkingBookPersonalDetailPage,
  valetParkingBookDetailPage,
  redeemPage,
  myRewardsPage,
  feedbackPage,
  crazyAdPage,
  settingsPage,
  carouselList,
  tncPage,
  permissionRequestPage,
  hotPickPage,
  inboxPage,
  stayConnectedZUMO,
  publicBusCellPage,
  LuggoTrackMyBaggagePage: luggoTrackMyBaggagePage,
  universalSearchPage,
} as const;
