/*
 * Looks up the cards for a carousel and option in an effect and keeps the result in state. The
 * default option skips the lookup and takes its cards from the default carousel.
 */
import type { NearbyCarousel } from '@tarvo/api/records';
import { type NearbyItem, usePoisConvert } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import {
  findPlaces,
  NEARBY_AIRPORT_OPTION_VALUE,
  poisWithin,
} from '@tarvo/core/domains/shops/nearby/nearbyPlaces';
import { useNearbyDefaultCarousel } from '@tarvo/core/domains/shops/nearby/useNearbyDefaultCarousel';
import { useEffect, useEffectEvent, useState } from 'react';

/** Every card of a carousel for an option. Those of the last option stay until the new ones arrive. */
export function useNearbyCards(carousel: NearbyCarousel, option: string | undefined) {
  const { defaultItems = [] } = useNearbyDefaultCarousel();
  const { findNearbyItemsWithPois } = usePoisConvert();
  const [found, setFound] = useState<NearbyItem[]>();
  const isDefault = option === NEARBY_AIRPORT_OPTION_VALUE;

  // As an effect event it reads the latest carousel and default items without being a dependency,
  // so only a new option starts a lookup.
  const find = useEffectEvent(async (value: string | undefined) => {
    if (isDefault) return defaultItems;
    return value ? findNearbyItemsWithPois(await findPlaces(carousel, value, poisWithin)) : [];
  });

  useEffect(() => {
    // Each run has its own flag, cleared on cleanup, so a late answer to an earlier option is
    // dropped.
    let isLatest = true;
    void find(option).then((cards) => isLatest && setFound(cards));
    return () => {
      isLatest = false;
    };
  }, [option]);

  // Undefined means that no lookup has finished yet; an empty array means nothing was found.
  return isDefault ? defaultItems : found;
}
