/*
 * Describes where the airports and the airlines come from and how they are kept, with a hook that
 * loads each. A source joins a request in one language to the atom and the transform for its
 * answer, and the hooks hand that source to the shared loader.
 */
import {
  contentfulControllerFindAllAirline,
  contentfulControllerFindAllAirport,
} from '@tarvo/api/operations';
import type { Airline, Airport } from '@tarvo/api/records';
import type { ReferenceSource } from '../../startup/referenceSource';
import { useReferenceLoader } from '../../startup/useReferenceLoader';
import { keptAsMeta } from '../timetables/metaSource';
import { airlineMetaAtom, airportMetaAtom, transformAirline, transformAirport } from './metaAtoms';

const AIRPORTS: ReferenceSource<Airport[]> = {
  name: 'useInitializeAirport',
  // Gives undefined, and not an empty list, when the answer carries no data.
  request: async (lang) =>
    (await contentfulControllerFindAllAirport({ query: { lang } })).data.data?.airports,
  ...keptAsMeta(airportMetaAtom, transformAirport),
};

const AIRLINES: ReferenceSource<Airline[]> = {
  name: 'useInitializeAirline',
  request: async (lang) =>
    (await contentfulControllerFindAllAirline({ query: { lang } })).data.data?.airlines,
  ...keptAsMeta(airlineMetaAtom, transformAirline),
};

export const useInitializeAirport = () => useReferenceLoader(AIRPORTS);

export const useInitializeAirlines = () => useReferenceLoader(AIRLINES);
