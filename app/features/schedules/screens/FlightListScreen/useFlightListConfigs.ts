/*
 * Gathers the remote configs of the flight list and refreshes them on focus. Three of them are
 * returned to the caller, while the flight info config goes into an atom for readers elsewhere.
 * The same focus handler also checks for maintenance and refetches the exclusive recommendations.
 */
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import {
  useMetaContentfulFlightFilterDisplayConfigQuery,
  useMetaContentfulFlightInfoConfigQuery,
  useMetaContentfulFlightStatusConfigQuery,
  useMetaContentfulOperationalStatusConfigQuery,
} from '@tarvo/core/domains/content/queries/configs';
import { flightInfoConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { useExclusiveForYouList } from '@tarvo/core/domains/home/recommendations/useExclusiveForYouList';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import type { FilterConfigs } from './useFilterSections';

/** The remote switches of the flight list. They are asked for again each time the list is shown. */
export function useFlightListConfigs(): FilterConfigs {
  const [info, infoQuery] = useMetaContentfulFlightInfoConfigQuery();
  const [status, statusQuery] = useMetaContentfulFlightStatusConfigQuery();
  const [operational, operationalQuery] = useMetaContentfulOperationalStatusConfigQuery();
  const [display, displayQuery] = useMetaContentfulFlightFilterDisplayConfigQuery();
  const [checkMaintenance] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.FLIGHT);
  // Disabled, so this query does not fetch by itself here. The refetch on focus below is what
  // loads it.
  const exclusiveForYou = useExclusiveForYouList({ enabled: false });
  const setInfoConfig = useSetAtom(flightInfoConfigAtom);

  const infoConfig = info?.json;
  useEffect(() => {
    // Written only when there is a value, so a config already in the atom is not replaced by
    // undefined while the query is loading.
    if (infoConfig) setInfoConfig(infoConfig);
  }, [infoConfig, setInfoConfig]);

  useOnFocusChange({
    onFocus() {
      void checkMaintenance();
      for (const query of [infoQuery, statusQuery, operationalQuery, displayQuery])
        void query.refetch({ cancelRefetch: false });
      void exclusiveForYou.refetch();
    },
  });

  return {
    flightStatusConfig: status?.json,
    operationalStatusConfig: operational?.json,
    displayConfig: display?.json,
  };
}
