import {
  useMetaContentfulAirlineQuery,
  useMetaContentfulAirportQuery,
} from '@tarvo/core/domains/content/queries/flights';
import { getActiveTags } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoAnnouncementAndMaintenance } from '@tarvo/core/domains/tags/useLuggoAnnouncementAndMaintenance';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useLuggoHelpLinks } from '../../hooks/useLuggoHelpLinks';

export function useLinkingData() {
  const [airlineList, airlinesQuery] = useMetaContentfulAirlineQuery();
  const [airportList, airportsQuery] = useMetaContentfulAirportQuery();
  const [tagList, tagsQuery] = useLuggoGetTagsQuery();
  const help = useLuggoHelpLinks();
  const [, maintenanceQuery, isLuggoMaintenanceEnabled, isLuggoProMaintenanceEnabled] =
    useLuggoAnnouncementAndMaintenance();

  const isRestComing = useIsWorthWaiting(
    [airlinesQuery, help, maintenanceQuery].some(({ isLoading }) => isLoading),
  );

  return {
    airlines: airlineList?.airlines ?? [],
    airports: airportList?.airports ?? [],
    tags: getActiveTags(tagList?.tags),
    maintenance: { isLuggoMaintenanceEnabled, isLuggoProMaintenanceEnabled },
    openUserGuide: help.openUserGuide,
    /** Without the airports nobody knows to which flights a tag can be linked. */
    questions: [airportsQuery, tagsQuery],
    isRestComing,
  };
}

export type LinkingData = ReturnType<typeof useLinkingData>;
