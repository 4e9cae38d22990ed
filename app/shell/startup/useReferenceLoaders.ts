import { useInitializePublicBus } from '@tarvo/core/buses/publicBus';
import { useInitializeCoach } from '@tarvo/core/coaches/useInitializeCoach';
import {
  useInitializeArtAndCulture,
  useInitializeBondedBusAgent,
  useInitializeCarousel,
  useInitializeEShops,
  useInitializeFacilities,
  useInitializePage,
  useInitializeVirtualService,
} from '@tarvo/core/content/loaders';
import { useInitializeFerry } from '@tarvo/core/ferries/useInitializeFerry';
import { useInitializeAirlines, useInitializeAirport } from '@tarvo/core/flights/metaLoaders';
import { useInitializePersona } from '@tarvo/core/personas/useInitializePersona';
import { useInitializeShopAndDine } from '@tarvo/core/shops/useInitializeShopAndDine';
import type { ReferenceLoader } from '@tarvo/core/startup/useReferenceLoader';

/** In the order in which a run starts them. */
export function useReferenceLoaders(): ReferenceLoader[] {
  return [
    useInitializeAirport(),
    useInitializeAirlines(),
    useInitializeShopAndDine(),
    useInitializeArtAndCulture(),
    useInitializeVirtualService(),
    useInitializeEShops(),
    useInitializeFacilities(),
    useInitializeFerry(),
    useInitializeCoach(),
    useInitializeCarousel(),
    useInitializePage(),
    useInitializePersona(),
    useInitializePublicBus(),
    useInitializeBondedBusAgent(),
  ];
}
