import {
  coachAgentMetaAtom,
  coachBorderGatewayMetaAtom,
  coachCityMetaAtom,
  coachStationMetaAtom,
} from '@tarvo/core/coaches/coachAtoms';
import { artAndCultureAtom, contentfulCarouselAtom, contentfulPagesAtom } from '@tarvo/core/content/stores';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from '@tarvo/core/ferries/ferryAtoms';
import { airlineMetaAtom, airportMetaAtom } from '@tarvo/core/flights/metaAtoms';
import type { LanguageCode } from '@tarvo/core/language/languages';
import { personaAtom } from '@tarvo/core/personas/personaAtom';
import { shopAtom } from '@tarvo/core/shops/shopAtom';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { isNotNil } from 'es-toolkit';
import type { Atom } from 'jotai';

const CONTENT_STORES: Atom<Partial<Record<LanguageCode, unknown>> | null>[] = [
  airportMetaAtom,
  airlineMetaAtom,
  coachAgentMetaAtom,
  coachCityMetaAtom,
  coachBorderGatewayMetaAtom,
  coachStationMetaAtom,
  ferryAgentMetaAtom,
  ferryPortMetaAtom,
  artAndCultureAtom,
  contentfulCarouselAtom,
  contentfulPagesAtom,
  personaAtom,
  shopAtom,
];

/** The other languages load in the background; switching to one too early would leave screens blank. */
export const isLanguageAvailable = (code: LanguageCode) =>
  CONTENT_STORES.every((store) => isNotNil(globalStore.get(store)?.[code]));
