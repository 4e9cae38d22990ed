/*
 * Loads the ferry agents and ports of one language per request and files each list in its own atom
 * by code, through the handlers that keptInAll adds to the source.
 */
import { contentfulControllerFindAllFerries } from '@tarvo/api/operations';
import type { ContentfulControllerFindAllFerriesResponse } from '@tarvo/api/records';
import type { ReferenceSource } from '../../../startup/referenceSource';
import { useReferenceLoader } from '../../../startup/useReferenceLoader';
import { keptAsMeta, keptInAll, keyByCode } from '../../timetables/metaSource';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from './ferryAtoms';

type FerryLists = NonNullable<ContentfulControllerFindAllFerriesResponse['data']>;

/**
 * Built once at module load, so each render passes the same source object to the loader.
 */
const FERRIES: ReferenceSource<FerryLists> = {
  name: 'useInitializeFerry',
  request: async (lang) => (await contentfulControllerFindAllFerries({ query: { lang } })).data.data,
  ...keptInAll<FerryLists>(
    keptAsMeta(ferryAgentMetaAtom, (lists) => keyByCode(lists.ferryAgents)),
    keptAsMeta(ferryPortMetaAtom, (lists) => keyByCode(lists.ferryPorts)),
  ),
};

export const useInitializeFerry = () => useReferenceLoader(FERRIES);
