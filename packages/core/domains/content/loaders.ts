/*
 * Defines the hooks that load the content lists, one for each atom that they fill. A hook hands
 * `useReferenceLoader` a name, a request for one language, and the functions that tie the answers
 * to its atom. Most data is stored through `keptIn`; art and culture goes through
 * `keptWithFallbackIn`, which fills gaps from English.
 */
import {
  artAndCultureControllerGetArtAndCultureData,
  contentfulControllerFindAllCarousel,
  contentfulControllerFindAllPages,
  contentfulControllerFindExternalLinkById,
  eshopsControllerGetEshopsData,
  facilitiesControllerGetFacilitiesData,
  virtualServicesControllerGetVirtualServices,
} from '@tarvo/api/operations';
import type { BackendLanguage } from '../../language/languages';
import { keptIn } from '../../startup/referenceSource';
import { useReferenceLoader } from '../../startup/useReferenceLoader';
import { EXTERNAL_LINK_IDS } from './ids/externalLinks';
import { keptWithFallbackIn } from './keptWithFallbackIn';
import {
  artAndCultureAtom,
  bondedBusAgentAtom,
  contentfulCarouselAtom,
  contentfulPagesAtom,
  eShopsAtom,
  facilitiesAtom,
  virtualServicesAtom,
} from './stores';

export const useInitializePage = () =>
  useReferenceLoader({
    name: 'useInitializePage',
    request: async (lang) => (await contentfulControllerFindAllPages({ query: { lang } })).data.data?.pages,
    ...keptIn(contentfulPagesAtom),
  });

export const useInitializeCarousel = () =>
  useReferenceLoader({
    name: 'useInitializeCarousel',
    // Undefined when the answer has no list, and the carousels held before then stay.
    request: async (lang) =>
      (await contentfulControllerFindAllCarousel({ query: { lang } })).data.data?.carousels,
    ...keptIn(contentfulCarouselAtom),
  });

/**
 * The spread brings a `store` that lays the new answers over the stored languages before it fills
 * blanks. A Japanese title that arrives as '' thus takes the English one, even if English was
 * loaded in an earlier run.
 */
export const useInitializeArtAndCulture = () =>
  useReferenceLoader({
    name: 'useInitializeArtAndCulture',
    request: async (lang) =>
      (await artAndCultureControllerGetArtAndCultureData({ query: { lang } })).data.data,
    ...keptWithFallbackIn(artAndCultureAtom),
  });

export const useInitializeVirtualService = () =>
  useReferenceLoader({
    name: 'useInitializeVirtualService',
    // The payload is kept whole, whereas pages and carousels take one list out of it.
    request: async (lang) =>
      (await virtualServicesControllerGetVirtualServices({ query: { lang } })).data.data,
    ...keptIn(virtualServicesAtom),
  });

export const useInitializeEShops = () =>
  useReferenceLoader({
    name: 'useInitializeEShops',
    request: async (lang) => (await eshopsControllerGetEshopsData({ query: { lang } })).data.data,
    ...keptIn(eShopsAtom),
  });

export const useInitializeFacilities = () =>
  useReferenceLoader({
    name: 'useInitializeFacilities',
    request: async (lang) => (await facilitiesControllerGetFacilitiesData({ query: { lang } })).data.data,
    ...keptIn(facilitiesAtom),
  });

/** Together or not at all: a link that was lost is asked for again. */
async function getBondedBusAgentData(lang: BackendLanguage) {
  const find = async (id: string) =>
    (await contentfulControllerFindExternalLinkById({ query: { lang, id } })).data.data;
  // Both requests run at once. `Promise.all` rejects as soon as one of them does, so no
  // half-filled pair is returned: if BBA1 fails, the answer for BBA2 is dropped with it.
  const [BBA1Info, BBA2Info] = await Promise.all([
    find(EXTERNAL_LINK_IDS.BBA1),
    find(EXTERNAL_LINK_IDS.BBA2),
  ]);
  return { BBA1Info, BBA2Info };
}

/**
 * The two links form one entry for a language, so they are replaced together.
 */
export const useInitializeBondedBusAgent = () =>
  useReferenceLoader({
    name: 'useInitializeBondedBusAgent',
    request: getBondedBusAgentData,
    ...keptIn(bondedBusAgentAtom),
  });
