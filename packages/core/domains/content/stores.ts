/*
 * Holds the reference content that is kept per language, one atom for each kind. Each atom gets a
 * name and a function that mends its values to the expected shape. Readers take the entry of the
 * current language through `useLocaleAtomValue`.
 */
import { mendAs, mendRecord } from '@tarvo/api/mend';
import type {
  ArtAndCultureResponse,
  ContentfulCarousel,
  ContentfulLink,
  ContentfulPage,
  EShopsResponse,
  FacilitiesResponse,
  VirtualServicesResponse,
} from '@tarvo/api/records';
import { perLanguageAtom } from './perLanguageAtom';

/** The web pages of the two operators of the transfer coach. */
export interface BondedBusAgents {
  BBA1Info?: ContentfulLink;
  BBA2Info?: ContentfulLink;
}

export const contentfulPagesAtom = perLanguageAtom<ContentfulPage[]>('pageData', mendAs('ContentfulPage[]'));
export const contentfulCarouselAtom = perLanguageAtom<ContentfulCarousel[]>(
  'carouselAtom',
  mendAs('ContentfulCarousel[]'),
);
export const eShopsAtom = perLanguageAtom<EShopsResponse>('eShops', mendAs('EShopsResponse'));
export const facilitiesAtom = perLanguageAtom<FacilitiesResponse>('facilities', mendAs('FacilitiesResponse'));
export const virtualServicesAtom = perLanguageAtom<VirtualServicesResponse>(
  'virtualServices',
  mendAs('VirtualServicesResponse'),
);
export const artAndCultureAtom = perLanguageAtom<ArtAndCultureResponse>(
  'artAndC',
  mendAs('ArtAndCultureResponse'),
);
/**
 * This shape is declared here and not among the API records, so its mending is spelled out field
 * by field. A field added to the interface needs an entry here too.
 */
export const bondedBusAgentAtom = perLanguageAtom<BondedBusAgents>(
  'bondedBusAgent',
  mendRecord({ BBA1Info: 'ContentfulExternalLink', BBA2Info: 'ContentfulExternalLink' }),
);
