/*
 * Tells whether a language's content has fully arrived. It reads every content atom straight from
 * the global store at the moment of the call and does not subscribe, so callers have to ask again
 * for each choice.
 */
import {
  artAndCultureAtom,
  contentfulCarouselAtom,
  contentfulPagesAtom,
} from '@tarvo/core/domains/content/stores';
import { airlineMetaAtom, airportMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import { personaAtom } from '@tarvo/core/domains/home/personas/personaAtom';
import {
  coachAgentMetaAtom,
  coachBorderGatewayMetaAtom,
  coachCityMetaAtom,
  coachStationMetaAtom,
} from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from '@tarvo/core/domains/schedules/ferries/ferryAtoms';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import { backendLanguageOf, type LanguageCode } from '@tarvo/core/language/languages';
import type { PerLanguage } from '@tarvo/core/startup/referenceSource';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { isNotNil } from 'es-toolkit';
import type { Atom } from 'jotai';

/**
 * One store without the language is enough to refuse it: with { ko: null } in shopAtom, Korean
 * stays unavailable even if the other twelve have it. An empty object or list counts as present.
 * The records are keyed by the backend's language code, hence the conversion before the lookup.
 */
const CONTENT_STORES: Atom<PerLanguage<unknown> | null>[] = [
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
  CONTENT_STORES.every((store) => isNotNil(globalStore.get(store)?.[backendLanguageOf(code)]));
