/** The carousels whose cards have one page name, whether they lead to a content page or to the web. */
export const CAROUSEL_DETAIL_PAGE_NAMES = {
  "What's new?": 'whatsNewDetail',
  'Savour culinary experience': 'savourCulinaryExperienceMoreDetail',
  'Get your necessities': 'getYourNecessitiesMoreDetail',
  'Discover the lifestyle': 'discoverTheLifestyleMoreDetail',
  Entertainment: 'entertainmentMoreDetail',
  'Drink and chill': 'drinkAndChillMoreDetail',
  homeSavourCulinaryExperience: 'homeSavourCulinaryExperienceDetail',
  homeGetYourNecessities: 'homeGetYourNecessitiesDetail',
  homeDiscoverTheLifestyle: 'homeDiscoverTheLifestyleDetail',
  homeEntertainment: 'homeEntertainmentDetail',
  homeDrinkAndChill: 'homeDrinkAndChillDetail',
} as const;
