import type { ContentfulCarousel, ContentfulCarouselItem } from '@tarvo/api/records';
import { contentfulCarouselAtom } from './stores';
import { useLocaleAtomValue } from './useLocaleAtomValue';

/** A card without an end shows at once, whatever its start. */
function isActive({ activeFrom, activeUntil }: ContentfulCarouselItem, now: number) {
  if (!activeUntil) return true;
  return (activeFrom ? Date.parse(activeFrom) : now) <= now && Date.parse(activeUntil) > now;
}

function withActiveCards(carousel: ContentfulCarousel): ContentfulCarousel {
  const now = Date.now();
  return { ...carousel, items: carousel.items.filter((card) => isActive(card, now)) };
}

export function useContentfulCarouselData() {
  const carousels = useLocaleAtomValue(contentfulCarouselAtom);

  /** The carousel with the cards that are active at this moment. */
  function findCarouselById(id: string) {
    const carousel = carousels?.find((candidate) => candidate.id === id);
    return carousel && withActiveCards(carousel);
  }

  return { carousels, findCarouselById };
}
