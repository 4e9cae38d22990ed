/*
 * Gathers what the linking screen needs before a tag can be joined to a flight: airlines,
 * airports, the member's active tags, maintenance flags and the user guide. Fresh lists win over
 * those held on the phone, and an empty list stands in when there is neither. Callers get the
 * loading state in two parts: questions must be answered, while isRestComing covers what is only
 * worth a wait.
 */
import {
  useMetaContentfulAirlineQuery,
  useMetaContentfulAirportQuery,
} from '@tarvo/core/domains/content/queries/flights';
import { airlineMetaAtom, airportMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import { getActiveTags } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoAnnouncementAndMaintenance } from '@tarvo/core/domains/tags/useLuggoAnnouncementAndMaintenance';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useMeta } from '@tarvo/core/domains/timetables/metaAtom';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useLuggoHelpLinks } from '../../hooks/useLuggoHelpLinks';

export function useLinkingData() {
  const [airlineList, airlinesQuery] = useMetaContentfulAirlineQuery();
  const [airportList, airportsQuery] = useMetaContentfulAirportQuery();
  // Until the fresh lists are there, those that the phone holds will do.
  const heldAirlines = useMeta(airlineMetaAtom);
  const heldAirports = useMeta(airportMetaAtom);
  const [tagList, tagsQuery] = useLuggoGetTagsQuery();
  const help = useLuggoHelpLinks();
  const [, maintenanceQuery, isLuggoMaintenanceEnabled, isLuggoProMaintenanceEnabled] =
    useLuggoAnnouncementAndMaintenance();

  // Airlines count only when none are held. Airports are left out because they are among the
  // questions when they are missing.
  const isRestComing = useIsWorthWaiting(
    [help, maintenanceQuery].some(({ isLoading }) => isLoading) || (!heldAirlines && airlinesQuery.isLoading),
  );

  // Inactive tags are dropped here, so hasNoTags is also true for a member whose tags are all
  // inactive.
  const tags = getActiveTags(tagList?.tags);

  return {
    airlines: airlineList?.airlines ?? Object.values(heldAirlines ?? {}),
    airports: airportList?.airports ?? Object.values(heldAirports ?? {}),
    tags,
    /** And not merely that nobody has told of any. */
    hasNoTags: tagList !== undefined && tags.length === 0,
    maintenance: { isLuggoMaintenanceEnabled, isLuggoProMaintenanceEnabled },
    openUserGuide: help.openUserGuide,
    /** Without the airports nobody knows to which flights a tag can be linked. */
    questions: heldAirports ? [tagsQuery] : [airportsQuery, tagsQuery],
    isRestComing,
  };
}

/**
 * Derived from the hook, so a field added to or removed from its result reaches the users of this
 * type by itself.
 */
export type LinkingData = ReturnType<typeof useLinkingData>;
