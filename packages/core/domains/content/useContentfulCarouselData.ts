import type { ContentfulCarousel, ContentfulCarouselItem } from '@tarvo/api/records';
import { useClock } from '../../dates/useClock';
import { contentfulCarouselAtom } from './stores';
import { useLocaleAtomValue } from './useLocaleAtomValue';

/** A card without an end shows at once, whatever its start. */
function isActive({ activeFrom, activeUntil }: ContentfulCarouselItem, now: number) {
  if (!activeUntil) return true;
  return (activeFrom ? Date.parse(activeFrom) : now) <= now && Date.parse(activeUntil) > now;
}

/** The last moment at which a card came or went. Unlike the present, it lasts as long as the cards do. */
function lastChangeOf(carousels: ContentfulCarousel[] | null) {
  const now = Date.now();
  return (carousels ?? [])
    .flatMap(({ items }) => items)
    .flatMap(({ activeFrom, activeUntil }) => [Date.parse(activeFrom ?? ''), Date.parse(activeUntil ?? '')])
    .reduce((last, time) => (time <= now && time > last ? time : last), 0);
}

function withActiveCards(carousel: ContentfulCarousel, now: number): ContentfulCarousel {
  return { ...carousel, items: carousel.items.filter((card) => isActive(card, now)) };
}

export function useContentfulCarouselData() {
  const carousels = useLocaleAtomValue(contentfulCarouselAtom);
  const now = useClock(() => lastChangeOf(carousels));

  /** The carousel with the cards that are active at this moment. */
  function findCarouselById(id: string) {
    const carousel = carousels?.find((candidate) => candidate.id === id);
    return carousel && withActiveCards(carousel, now);
  }

  return { carousels, findCarouselById };
}
