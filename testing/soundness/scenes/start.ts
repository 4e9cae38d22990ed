/*
 * Plays the start of the app and what follows directly from it: the home tab, first looks at lists
 * on a new phone, the arrival at the airport and a token that has expired. The start has to reach
 * the home tab whichever of its operations fails. The first looks need their data from the
 * backend, because nothing from an earlier run is stored.
 */
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { sandbox } from '../../sandbox';
import type { Callee, Scenes } from '../scene';
import { happen, open, reach, see } from '../steps';

/**
 * The start is expected to ask for each of these. When one is made to fail while the phone is
 * online, run waits for a request to it, so a name that the start never asks for would leave it
 * waiting.
 */
export const REFERENCE_DATA: Callee[] = [
  'artAndCultureControllerGetArtAndCultureData',
  'contentfulControllerFindAllAirline',
  'contentfulControllerFindAllAirport',
  'contentfulControllerFindAllBus',
  'contentfulControllerFindAllCarousel',
  'contentfulControllerFindAllCoaches',
  'contentfulControllerFindAllFerries',
  'contentfulControllerFindAllPages',
  'contentfulControllerFindAllPersona',
  'contentfulControllerFindExternalLinkById',
  'eshopsControllerGetEshopsData',
  'facilitiesControllerGetFacilitiesData',
  'shopAndDineControllerGetShopAndDineData',
  'virtualServicesControllerGetVirtualServices',
];

export const START: Scenes = {
  'the start': {
    isCertain: true,
    passing: [
      'contentfulControllerFindAllAdvertisement',
      // Whether a feature is closed is asked at each visit.
      'contentfulControllerFindFeatureMaintenanceById',
      // Without this list the phone registers all the same.
      'userControllerGetEndpoints',
    ],
    uses: [
      ...REFERENCE_DATA,
      'announcementsControllerGetMessages',
      'bookmarkControllerGetBookmarks',
      'contentfulControllerFindAllAdvertisement',
      'contentfulControllerFindAppInitConfig',
      'contentfulControllerFindAllPromoBannerList',
      'contentfulControllerFindAppMaintenance',
      'contentfulControllerFindFeatureMaintenanceById',
      'contentfulControllerFindRemoteConfigById',
      'contentfulControllerFindTermsAndConditionsById',
      'luggoControllerRefreshDeviceInfo',
      'recommendationEngineControllerGetCarouselRecommendations',
      'userControllerCreateEndpoints',
      'userControllerGetEndpoints',
      'userControllerPatchProfile',
    ],
    // Since the scene is certain, the home tab must come even when one of the operations above
    // fails.
    play: () => reach('Home'),
  },
  'the recommendations on the home tab': {
    isFirstRun: true,
    isCertain: true,
    uses: [
      'recommendationEngineControllerGetCarouselRecommendations',
      'facilitiesControllerGetFacilitiesData',
    ],
    // This text has to show on a new phone too, whether or not the recommendations or the
    // facilities arrive.
    play: () => see('Experience your way'),
  },
  'the first look at a shop': {
    isFirstRun: true,
    needs: ['shopAndDineControllerGetShopAndDineData'],
    // On a returning user's phone a stored copy could show the shop without the backend. A first
    // run rules that out, which is why the operation can stand under needs.
    async play() {
      await open('ShopScreen');
      await open('ShopDetailScreen', { shopDetail: { brandId: 'amberlane' } });
      await see('Amberlane Jewellers');
    },
  },
  'the first look at the art': {
    isFirstRun: true,
    needs: ['artAndCultureControllerGetArtAndCultureData'],
    async play() {
      await open('ArtAndCultureScreen');
      await see('A Thousand Paper Wings');
    },
  },
  'the first look at the buses': {
    isFirstRun: true,
    needs: ['contentfulControllerFindAllBus'],
    // The stop's name is matched anywhere in a text, so what surrounds it may change.
    async play() {
      await open('PublicBusScreen');
      await see(/Mint Square/);
    },
  },
  'arriving at the airport': {
    uses: ['inboxControllerCreateMessage'],
    // The scene ends with the event itself and waits for nothing on the screen; the message that
    // follows is a request to the backend.
    play: () => happen(() => simulatedIndoorMap.emit({ type: 'EventType_EnterAirport' })),
  },
  'an expired token': {
    needs: ['issControllerRefreshAccessToken'],
    forgets: ['the login', 'parkingBookingRecords', 'bookmarks'],
    // The tokens expire after the launch, so the app still holds one that it takes for valid. The
    // first card can only appear once a new token has been fetched. If that fails the login may
    // end, hence the entries in forgets.
    async play() {
      await sandbox.control('identity/expire-access-tokens');
      await open('RedeemScreen');
      await see('redeem_cardItem_0');
    },
  },
};
