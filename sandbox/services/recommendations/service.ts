/*
 * Serves fixed recommendations for a carousel type, together with its maintenance flag. The items
 * are references made of a type and an identifier, not the records themselves.
 */
import type { RecommendationReference } from '@tarvo/api/records';
import { upperFirst } from 'es-toolkit';
import { defineService } from '../../frame/service';
import { isUnderMaintenance } from '../maintenance/service';

const references = (...pairs: [type: string, identifier: string][]): RecommendationReference[] =>
  pairs.map(([type, identifier]) => ({ type, identifier }));

/**
 * Partial makes a lookup possibly undefined, so that callers have to deal with a type that isn't
 * listed.
 */
const PICKS: Partial<Record<string, RecommendationReference[]>> = {
  exclusiveForYou: references(
    ['virtualServices', 'lounge'],
    ['shops', 'aster'],
    ['eShops', 'cabin-case'],
    ['facilities', 'showers'],
    ['artCulture', 'evening-piano'],
    ['virtualServices', 'limousine'],
  ),
  hotPicks: references(
    ['facilities', 'garden'],
    ['shops', 'aster'],
    ['artCulture', 'paper-cranes'],
    ['eShops', 'tea-box'],
    ['virtualServices', 'storage'],
    ['eShops', 'headphones'],
    ['artCulture', 'harbour-sails'],
  ),
};

export default defineService({
  operations: {
    // An unlisted type gets an empty list, not an error. Maintenance is looked up with a capital
    // first letter, so hotPicks is asked for as HotPicks. The flag doesn't empty the list.
    recommendationEngineControllerGetCarouselRecommendations: ({ path: { carouselType } }) => ({
      carouselItems: PICKS[carouselType] ?? [],
      isMaintenance: isUnderMaintenance(upperFirst(carouselType)),
    }),
  },
});
