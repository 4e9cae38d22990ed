/*
 * Turns two content carousels into rows of cards that need no location. A card takes its title and
 * link from the content, and its hours and terminal from the store behind that link. Rows that are
 * missing or empty are left out of the sections, whereas `defaultItems` is the first carousel as
 * it is, possibly empty or undefined.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { getBrandImage } from '../../content/brandImage';
import { CAROUSEL_IDS } from '../../content/ids/carousels';
import { useContentfulCarouselData } from '../../content/useContentfulCarouselData';
import { useShopByMapLink } from '../useShopByMapLink';
import type { NearbyItem, NearbySection } from './nearbyItems';

/** The editors' picks, shown when no location applies. */
export function useNearbyDefaultCarousel() {
  const { findCarouselById } = useContentfulCarouselData();
  const { getSingleShopDetailByMapLink, getShopSummaryByMapLink } = useShopByMapLink();

  function cardOf(item: ContentfulCarouselItem, position: number): NearbyItem {
    // Without a matching store the card is still made, only without hours, terminal and external
    // id.
    const store = getSingleShopDetailByMapLink(item.link);
    // The content's own picture comes first and gets its scheme added here. Otherwise the brand's
    // image is used, asked for with an empty record when the link leads to no shop.
    const picture = item.image?.url
      ? { url: `https:${item.image.url}`, isLogoFallback: false }
      : getBrandImage(getShopSummaryByMapLink(item.link) ?? {});
    return {
      identifier: item.identifier,
      title: item.title,
      openHours: store?.openHours,
      terminal: store?.terminal,
      externalId: store?.externalId,
      imageURL: picture.url,
      isLogoFallback: picture.isLogoFallback,
      position,
      contentfulItem: item,
    };
  }

  function rowOf(id: string): NearbySection | undefined {
    const carousel = findCarouselById(id);
    return carousel && { id, title: carousel.title, items: carousel.items.map(cardOf) };
  }

  const shops = rowOf(CAROUSEL_IDS.NEARBY_DEFAULT_LIST);
  const rows = [shops, rowOf(CAROUSEL_IDS.NEARBY_DEFAULT_LIST_DINES)];
  return {
    defaultItems: shops?.items,
    defaultSections: rows.flatMap((row) => (row?.items.length ? [row] : [])),
  };
}
