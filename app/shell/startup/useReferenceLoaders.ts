/*
 * Gathers the loaders for the app's reference data, from airport and airlines to buses, into one
 * array that a startup run can go through. Each entry is the result of a hook, so the calling
 * component builds the list anew on every render.
 */
import {
  useInitializeArtAndCulture,
  useInitializeBondedBusAgent,
  useInitializeCarousel,
  useInitializeEShops,
  useInitializeFacilities,
  useInitializePage,
  useInitializeVirtualService,
} from '@tarvo/core/domains/content/loaders';
import { useInitializeAirlines, useInitializeAirport } from '@tarvo/core/domains/flights/metaLoaders';
import { useInitializePersona } from '@tarvo/core/domains/home/personas/useInitializePersona';
import { useInitializeCoach } from '@tarvo/core/domains/schedules/coaches/useInitializeCoach';
import { useInitializeFerry } from '@tarvo/core/domains/schedules/ferries/useInitializeFerry';
import { useInitializeShopAndDine } from '@tarvo/core/domains/shops/useInitializeShopAndDine';
import { useInitializePublicBus } from '@tarvo/core/domains/transport/publicBus';
import type { ReferenceLoader } from '@tarvo/core/startup/useReferenceLoader';

/** In the order in which a run starts them. */
export function useReferenceLoaders(): ReferenceLoader[] {
  // These are hook calls, so React needs the same ones in the same order on every render; putting
  // one behind a condition would break that. Moving a line also changes that loader's turn in the
  // run.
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
