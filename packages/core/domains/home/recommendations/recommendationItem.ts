import type { ContentfulCarouselItem } from '@tarvo/api/records';

/** A card of the content, or a bare reference: an `identifier` within the store that `type` names. */
export interface RecommendationItem extends ContentfulCarouselItem {
  /** "shops", "eShops", "facilities", "virtualServices" or "artCulture". */
  type?: string;
}
