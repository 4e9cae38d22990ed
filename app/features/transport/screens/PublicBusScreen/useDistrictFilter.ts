/*
 * Holds the chosen districts and returns the bus routes sorted by number and narrowed to that
 * choice, plus a function that opens the filter screen. The selection goes out as a navigation
 * parameter and comes back through a callback, which triggers a new render and so a new list.
 */
import type { PublicBusData } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { GroupSelection } from '@tarvo/core/domains/schedules/filterGroups';
import {
  convertDistrictGroupDtoToTFilterGroup,
  getFilteredAndSortedBusRoutes,
  sortByRouteNumber,
} from '@tarvo/core/domains/transport/busRoutes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useState } from 'react';

export function useDistrictFilter({ busRoutes, districtGroups }: PublicBusData) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  // One empty list per district group, matched by position: three groups start as [[], [], []].
  // The initialiser runs only on the first render.
  const [selection, setSelection] = useState<GroupSelection>(() => districtGroups.map(() => []));

  function openFilter() {
    logTap('publicBusFilter');
    navigation.navigate('GeneralStack', {
      screen: 'FilterGroupsScreen',
      params: {
        groups: convertDistrictGroupDtoToTFilterGroup(districtGroups),
        noOptionsLabel: t('bus_route_filter_section_none_selected'),
        resetLabel: t('bus_route_filter_reset_button'),
        selectAllLabel: t('bus_route_filter_section_item_all'),
        applyFiltersButtonLabel: t('bus_route_filter_submit_button'),
        initialSelectedOptions: selection,
        // Stores the choice before leaving, so the list is already being updated when the filter
        // screen closes.
        onApplyFilters(selected) {
          setSelection(selected);
          navigationRef.goBack();
        },
      },
    });
  }

  return { routes: getFilteredAndSortedBusRoutes(sortByRouteNumber(busRoutes), selection), openFilter };
}
