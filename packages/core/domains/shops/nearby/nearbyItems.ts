import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { getBrandImage } from '../../content/brandImage';
import { isBrandOpen } from '../../content/openingHours/isBrandOpen';
import { currentTime } from '../../content/openingHours/openingHours';
import { mapShopDataToShopDetails, type ShopDetails } from '../shopDetails';
import { useShops } from '../useShops';
import type { NearbyPoi } from './nearbyPlaces';

/** One card. */
export interface NearbyItem {
  identifier?: string;
  title?: string;
  openHours?: string;
  terminal?: string;
  externalId?: string;
  imageURL?: string;
  /** The picture is a logo, to be drawn whole. */
  isLogoFallback?: boolean;
  position?: number;
  /** Only on a card from the content, which follows its link when pressed. */
  contentfulItem?: ContentfulCarouselItem;
}

export interface NearbySection {
  id: string;
  title: string;
  /** Never empty. */
  items: NearbyItem[];
}

function cardOf(store: ShopDetails): NearbyItem {
  const { uniqueId: identifier, name: title, openHours, terminal, externalId } = store;
  const { url: imageURL, isLogoFallback } = getBrandImage(store);
  return { identifier, title, openHours, terminal, externalId, imageURL, isLogoFallback };
}

export function usePoisConvert() {
  const { shopAndDineResponse } = useShops();

  /** A closed store is suggested only when it belongs to a chain. */
  function findNearbyItemsWithPois(places: NearbyPoi[]) {
    const stores = mapShopDataToShopDetails(shopAndDineResponse);
    const isSuggested = (store: ShopDetails) =>
      stores.some((other) => other !== store && other.id === store.id) ||
      store.is24Hours ||
      isBrandOpen([store.openHours], currentTime());
    return places.flatMap(({ externalId }) => {
      const store = stores.find((candidate) => candidate.externalId === externalId && isSuggested(candidate));
      return store ? [cardOf(store)] : [];
    });
  }

  return { findNearbyItemsWithPois };
}
