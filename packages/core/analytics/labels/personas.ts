/*
 * Turns a carousel title into the name of its view-more button and the name of its persona screen.
 * Each function reads its own table, and the two cannot be merged: 'Enjoy complimentary
 * facilities' is 'complimentaryFacilities' in one and 'relaxingFacilities' in the other.
 */
import { BUTTON_CLICK_MAPPING, type ButtonName } from '../buttons/buttonTable';
import { isKeyOf, lookUp } from '../lookUp';

/** Carousel title to the name of its view-more list. */
export const CAROUSEL_SECONDARY_SCREEN_TAGGING_PARAMS_MAPPING = {
  "What's new?": 'whatsNew',
  'Start your privileged journey': 'startYrPrivilegedJourney',
  'Manage baggage at ease': 'manageBaggage',
  'Pre-book services': 'reserveServiceInAdvance',
  'Enjoy complimentary facilities': 'complimentaryFacilities',
  'Travel at ease with airport services': 'airportServices',
  'Enjoy relaxing facilities': 'relaxingFacilities',
  'Highlights & Promotions': 'shopDineFeastYourWayViewMore',
  'Savour culinary experience': 'savourCulinaryExperienceMore',
  'Get your necessities': 'getYourNecessitiesMore',
  'Discover the lifestyle': 'discoverTheLifestyleMore',
  Entertainment: 'entertainmentMore',
  'Drink and chill': 'drinkAndChillMore',
} as const;

/** Persona carousel title to the stem of its screen name. */
export const EXPERIENCE_YOUR_WAY_CATEGORY_MAPPING = {
  'Start your privileged journey': 'startYrPrivilegedJourney',
  'Manage baggage at ease': 'manageBaggage',
  'Pre-book services': 'reserveServiceInAdvance',
  'Travel at ease with airport services': 'airportServices',
  'Enjoy complimentary facilities': 'relaxingFacilities',
  'Savour culinary experience': 'SavourCulinaryExperience',
  'Get your necessities': 'GetYourNecessities',
  'Discover the lifestyle': 'DiscoverTheLifestyle',
  Entertainment: 'Entertainment',
  'Drink and chill': 'DrinkAndChill',
} as const;

/**
 * A name counts only if the button table has it too. 'Manage baggage at ease' finds
 * 'manageBaggage', which is no button, so the result is 'personaListViewMore'.
 */
export function viewMoreButtonName(carouselTitle: string | undefined): ButtonName {
  const candidate = lookUp(CAROUSEL_SECONDARY_SCREEN_TAGGING_PARAMS_MAPPING, carouselTitle);
  return isKeyOf(BUTTON_CLICK_MAPPING, candidate) ? candidate : 'personaListViewMore';
}

export function personaScreenName(carouselTitle: string | undefined) {
  const stem = lookUp(EXPERIENCE_YOUR_WAY_CATEGORY_MAPPING, carouselTitle);
  // The guard keeps an unknown title undefined instead of producing 'homeundefined'. The stem's
  // case is left alone, hence 'homemanageBaggage'.
  return stem && `home${stem}`;
}
