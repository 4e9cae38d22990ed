/*
 * Loads the coach reference lists one language per request and spreads each answer over four
 * atoms. The source pairs the request with handlers from keptInAll, and each keptAsMeta part takes
 * its own list from the answer, keyed by code. useReferenceLoader drives the whole.
 */
import { contentfulControllerFindAllCoaches } from '@tarvo/api/operations';
import type { ContentfulControllerFindAllCoachesResponse } from '@tarvo/api/records';
import type { ReferenceSource } from '../../../startup/referenceSource';
import { useReferenceLoader } from '../../../startup/useReferenceLoader';
import { keptAsMeta, keptInAll, keyByCode } from '../../timetables/metaSource';
import {
  coachAgentMetaAtom,
  coachBorderGatewayMetaAtom,
  coachCityMetaAtom,
  coachStationMetaAtom,
} from './coachAtoms';

type CoachLists = NonNullable<ContentfulControllerFindAllCoachesResponse['data']>;

const COACHES: ReferenceSource<CoachLists> = {
  name: 'useInitializeCoach',
  // The first data is the response body, the second its payload; a body without one yields
  // undefined, and what was loaded before stays.
  request: async (lang) => (await contentfulControllerFindAllCoaches({ query: { lang } })).data.data,
  ...keptInAll<CoachLists>(
    keptAsMeta(coachAgentMetaAtom, (lists) => keyByCode(lists.coachAgents)),
    keptAsMeta(coachCityMetaAtom, (lists) => keyByCode(lists.coachCities)),
    keptAsMeta(coachBorderGatewayMetaAtom, (lists) => keyByCode(lists.coachBorderGateways)),
    keptAsMeta(coachStationMetaAtom, (lists) => keyByCode(lists.coachStations)),
  ),
};

export const useInitializeCoach = () => useReferenceLoader(COACHES);
