import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useEffect, useState } from 'react';
import type { Benefits } from '../../../components/BenefitsCarousel';

const PATIENCE_MS = 5_000;

/** Nothing while the carousel is awaited. If it never comes the page must still show: it holds the logout. */
export function useMemberBenefits(): Benefits | undefined {
  const [tagList] = useLuggoGetTagsQuery();
  const carousel = useContentfulCarouselData().findCarouselById(
    tagList
      ? CAROUSEL_IDS.MEMBERSHIP_LOGGED_IN_COUPON_BENEFITS
      : CAROUSEL_IDS.MEMBERSHIP_LOGGED_IN_LUGGO_BENEFITS,
  );
  const [hasGivenUp, setHasGivenUp] = useState(false);
  const isMissing = !carousel;

  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setHasGivenUp(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isMissing]);

  return isMissing && !hasGivenUp
    ? undefined
    : { title: carousel?.title ?? '', items: carousel?.items ?? [] };
}
