/*
 * Declares the app's editorial content as atoms, each built by `perLanguageAtom` under its own key
 * and typed by the response it holds.
 */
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
  /**
   * Either link may be missing, so check each on its own.
   */
  BBA1Info?: ContentfulLink;
  BBA2Info?: ContentfulLink;
}

/**
 * Some keys differ from the constants' names, such as 'artAndC' for `artAndCultureAtom`, so
 * neither can be derived from the other.
 */
export const contentfulPagesAtom = perLanguageAtom<ContentfulPage[]>('pageData');
export const contentfulCarouselAtom = perLanguageAtom<ContentfulCarousel[]>('carouselAtom');
export const eShopsAtom = perLanguageAtom<EShopsResponse>('eShops');
export const facilitiesAtom = perLanguageAtom<FacilitiesResponse>('facilities');
export const virtualServicesAtom = perLanguageAtom<VirtualServicesResponse>('virtualServices');
export const artAndCultureAtom = perLanguageAtom<ArtAndCultureResponse>('artAndC');
export const bondedBusAgentAtom = perLanguageAtom<BondedBusAgents>('bondedBusAgent');
