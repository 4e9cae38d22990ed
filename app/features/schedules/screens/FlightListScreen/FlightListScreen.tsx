/*
 * Assembles the flight list from its data, its remote switches and its navigation behaviour. The
 * configs feed both the suggestion search and the filter sections, the date atom picks the day to
 * load, and the shared transport logic turns the result into header settings, refresh state and
 * the choice of view. One of three views is then drawn: a loading view while the data source
 * changes, the reduced list in VOTA mode, or the normal list with its confirmation sheet. Every
 * hook runs before the first early return, because React needs the same hook order on each render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { flightCountConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { createFlightConfig } from '@tarvo/core/domains/schedules/flights/search/createFlightConfig';
import { useFlightSuggestionSearch } from '@tarvo/core/domains/schedules/flights/search/useFlightSuggestionSearch';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { ListRoute } from '@tarvo/core/domains/schedules/listConfig';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { type TransportListHandle, TransportListView } from '../../components/listView/TransportListView';
import { useSharedTransportLogic } from '../../hooks/useSharedTransportLogic';
import { DataSourceChangeLoadingView, useIsDataSourceChanging } from './DataSourceChangeLoadingView';
import { FlightVOTATransportListView } from './FlightVOTATransportListView';
import { UnlinkConfirmationSheet } from './UnlinkConfirmationSheet';
import { useFilterSections } from './useFilterSections';
import { useFlightListConfigs } from './useFlightListConfigs';
import { useFlightsContext } from './useFlightsContext';
import { useSearchButtons } from './useSearchButtons';

/** The Flights tab, and the same list with a back button when a search opens it. */
export function FlightListScreen({ route }: { route: ListRoute }) {
  const { t } = useSprintfTranslation();
  const date = useAtomValue(getTransportFilterAtoms('flight').selectedDateAtom);
  // A route without params leaves both values undefined, so the screen then neither refetches on
  // focus nor owns the filter.
  const { refetchOnFocus, showBackBtn } = route.params ?? {};
  const dataResult = useIndexedFlightsMapping({ date, refetchOnFocus, isFlightListScreen: true });
  const configs = useFlightListConfigs();
  const { flightStatusConfig, operationalStatusConfig } = configs;
  const search = useFlightSuggestionSearch({ flightStatusConfig, operationalStatusConfig });
  const logic = useSharedTransportLogic({ ...createFlightConfig(route, t, search), dataResult });

  // Filled only while the normal list is drawn. In the other two views it is null, so users of the
  // handle have to allow for that.
  const list = useRef<TransportListHandle>(null);
  // The back button marks a list opened for one search, so the same flag decides whether the
  // filter is cleared on leaving.
  const isHidden = useFlightsContext(list, {
    ownsFilter: showBackBtn,
    silentRefresh: dataResult.silentRefresh,
  });
  const searchButtons = useSearchButtons();
  const isFlightCountHidden = useAtomValue(flightCountConfigAtom)?.isFlightCountHidden;
  const isSourceChanging = useIsDataSourceChanging(logic.dataSource);
  // Set by the list when untracking needs an answer first. Closing puts null back, which turns the
  // sheet's flightId into undefined and hides it.
  const [untrackRequest, setUntrackRequest] = useState<{ flightId: string } | null>(null);

  useFilterSections(configs);
  useHeaderNavigationV2(logic.headerConfig);
  useLogPageEvent({ pageName: useIsFocused() ? 'flights' : undefined, firebase: { eventType: 'screen' } });

  // Tested before the VOTA mode, so the loading view wins while the source changes, whichever list
  // comes next.
  if (isSourceChanging) return <DataSourceChangeLoadingView />;
  if (logic.isVOTAMode)
    return (
      <FlightVOTATransportListView
        lastUpdatedTime={logic.lastUpdatedTime}
        isRefreshing={logic.isRefreshing}
        onRefresh={logic.refetch}
      />
    );

  return (
    <>
      <TransportListView
        {...searchButtons}
        ref={list}
        type="flight"
        isHidden={isHidden}
        isFlightCountHidden={isFlightCountHidden}
        isDayIncomplete={dataResult.isDayIncomplete}
        isRefreshing={logic.isRefreshing}
        onRefresh={logic.refetch}
        onRequestUntrackWhenLinked={setUntrackRequest}
      />
      <UnlinkConfirmationSheet flightId={untrackRequest?.flightId} onClose={() => setUntrackRequest(null)} />
    </>
  );
}
