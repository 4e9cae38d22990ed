/*
 * Works out the title, picture and description of a carousel card from its own content and from
 * the shops its link leads to. The three functions look the shops up separately, and title and
 * picture use only the first one found.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import { LinkType } from '@tarvo/core/domains/content/mapLink';
import {
  describeStores,
  generateOpeningStatusString,
} from '@tarvo/core/domains/content/openingHours/statusTexts';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import { useShopByMapLink } from '@tarvo/core/domains/shops/useShopByMapLink';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { cardPicture } from '../assets/cardPicture';

/** What a carousel card shows. One that points at a shop takes that shop's name, front and hours. */
export function useCarouselImageTitleHandler() {
  const { t } = useSprintfTranslation();
  const now = useCurrentTime();
  const { getShopDetailsByMapLink } = useShopByMapLink();

  const getCarouselTitle = ({ title, link }: ContentfulCarouselItem) =>
    title || getShopDetailsByMapLink(link)[0]?.name || '';

  // Once a shop is found, the card's own image is out of play, even if that shop has no front
  // picture.
  function getCarouselImage({ image, link }: ContentfulCarouselItem) {
    const [store] = getShopDetailsByMapLink(link);
    return cardPicture(store ? store.shopFrontImg && onAirportSite(store.shopFrontImg) : image?.url);
  }

  // The link's subtitle beats everything. A link to a single place gives the hours of the first
  // shop, other links a text for all shops found, and the card's body fills in when that is empty.
  function getCarouselDescription({ body, link }: ContentfulCarouselItem) {
    if (link?.subtitle) return link.subtitle;
    const stores = getShopDetailsByMapLink(link);
    const [store] = stores;
    if (store && link?.type === LinkType.poi)
      return generateOpeningStatusString(t, now, store.openHours, store.terminal);
    return describeStores(t, now, stores) || body || '';
  }

  return [getCarouselTitle, getCarouselImage, getCarouselDescription] as const;
}
