import { settings } from '@tarvo/settings';
import { toLogPageName } from '../eventNames';
import { lookUp } from '../lookUp';
import { CAROUSEL_DETAIL_PAGE_NAMES } from './carouselDetails';

/** Origin of a web page to candidate page name. A candidate that the page table lacks falls back on purpose. */
export const IN_APP_BROWSER_MODAL_TAGGING_PARAMS_MAPPING = {
  [settings.content.tourismBoardOrigin]: 'vltbDetail',
};

/** The screen that the browser was opened from, to candidate page name. */
export const IN_APP_BROWSER_MODAL_PREVIOUS_SCREEN_TAGGING_PARAMS = {
  ...CAROUSEL_DETAIL_PAGE_NAMES,
  'Start your privileged journey': 'startYrPrivilegedJourneyDetail',
  'Manage baggage at ease': 'manageBaggageDetail',
  'Pre-book services': 'reserveServiceInAdvanceDetail',
  'Travel at ease with airport services': 'airportServicesDetail',
  'Enjoy complimentary facilities': 'relaxingFacilitiesDetail',
  'Highlights & Promotions': 'shopDineFeastYourWayViewMore',
  shopDineMomentView: 'shopDineMomentView',
} as const;

/** By index of the bottom tab; stands in for the previous screen when nothing else names one. */
export const PREVIOUS_BOTTOM_TAB_TAGGING_PARAMS_MAPPING = ['home', 'flights', 'qvx', 'shopDine', 'me'];

export function webPageName(origin: string | undefined, previousScreen: string | undefined) {
  const candidate =
    lookUp(IN_APP_BROWSER_MODAL_TAGGING_PARAMS_MAPPING, origin) ??
    lookUp(IN_APP_BROWSER_MODAL_PREVIOUS_SCREEN_TAGGING_PARAMS, previousScreen);
  return toLogPageName(candidate) ?? 'externalLink';
}
