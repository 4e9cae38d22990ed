import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { sandbox } from '../../sandbox';
import type { Callee, Scenes } from '../scene';
import { happen, open, reach, see } from '../steps';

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
    uses: [
      ...REFERENCE_DATA,
      'announcementsControllerGetMessages',
      'bookmarkControllerGetBookmarks',
      'contentfulControllerFindAllAdvertisement',
      'contentfulControllerFindAppInitConfig',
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
    play: () => reach('Home'),
  },
  'arriving at the airport': {
    uses: ['inboxControllerCreateMessage'],
    play: () => happen(() => simulatedIndoorMap.emit({ type: 'EventType_EnterAirport' })),
  },
  'an expired token': {
    needs: ['issControllerRefreshAccessToken'],
    forgets: ['the login', 'parkingBookingRecords', 'bookmarks'],
    async play() {
      await sandbox.control('identity/expire-access-tokens');
      await open('RedeemScreen');
      await see('redeem_cardItem_0');
    },
  },
};
