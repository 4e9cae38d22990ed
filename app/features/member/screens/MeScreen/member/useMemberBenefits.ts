/*
 * Picks the carousel for the logged-in member: the coupon benefits once there is a tag list, even
 * an empty array, and the Luggo benefits until then.
 */
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';

export function useMemberBenefits() {
  const [tagList] = useLuggoGetTagsQuery();
  return useContentfulCarouselData().findCarouselById(
    tagList
      ? CAROUSEL_IDS.MEMBERSHIP_LOGGED_IN_COUPON_BENEFITS
      : CAROUSEL_IDS.MEMBERSHIP_LOGGED_IN_LUGGO_BENEFITS,
  );
}
