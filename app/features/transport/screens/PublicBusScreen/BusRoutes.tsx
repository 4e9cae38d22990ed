/*
 * Lists the bus routes for one travel direction, with a direction switch and a district filter
 * above the list. Routes pass first through useDistrictFilter, then through a check that they have
 * stops in the current direction. The direction state drives that check, the texts in each cell
 * and the places shown on the map. Presses in a cell come back here to open the website or the
 * map.
 */
import type { BusRoute, PublicBusData } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { journeyOf, PublicBusTab } from '@tarvo/core/domains/transport/busRoutes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openWebsite } from '@tarvo/core/links/openLinks';
import { settings } from '@tarvo/settings';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { LinkedText } from '@tarvo/ui/molecules/LinkedText';
import { SegmentedControl } from '@tarvo/ui/molecules/SegmentedControl/SegmentedControl';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BusRouteCell } from './BusRouteCell';
import { useDistrictFilter } from './useDistrictFilter';

const IDS = TEST_IDS.publicBusCellPage;
/**
 * Spread into the footer translation as positional arguments, so their order and number have to
 * fit the placeholders of that text.
 */
const PUBLIC_BUS_INFORMATION_URLS = settings.busOperatorUrls;

/**
 * The state below holds one of these very objects, not just its value, and the first one is the
 * fallback direction.
 */
const DIRECTIONS = [
  {
    label: 'bus_route_list_filter_from_airport',
    value: PublicBusTab.FROM_AIRPORT,
    testID: IDS.segmentedControl.FROM_AIRPORT_TAB,
  },
  {
    label: 'bus_route_list_filter_to_airport',
    value: PublicBusTab.TO_AIRPORT,
    testID: IDS.segmentedControl.TO_AIRPORT_TAB,
  },
] as const;

/**
 * Expects loaded data, since the filter hook takes its starting selection from the district groups
 * on the first render.
 */
export function BusRoutes({ data, firstTab }: { data: PublicBusData; firstTab?: string }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openMap = useOpenMap();
  const clearance = useBottomClearance();
  const { routes, openFilter } = useDistrictFilter(data);
  // A missing or unknown firstTab falls back to the journey from the airport. It counts only on
  // the first render; a later change of the prop does not move the switch.
  const [direction, setDirection] = useState(
    DIRECTIONS.find(({ value }) => value === firstTab) ?? DIRECTIONS[0],
  );

  function turn(chosen: typeof direction) {
    setDirection(chosen);
    logTap('publicBusSelection', { type: chosen.value });
  }

  // The website is opened without waiting for the result, so the tap is logged whether or not it
  // succeeds.
  function openRoute({ website, routeNumber }: BusRoute) {
    void openWebsite(website);
    logTap('publicBusRoute', { number: routeNumber });
  }

  // The places come from the journey in the current direction, so the same route can show
  // different stops on each tab. For the log the ids are joined with commas: ['a', 'b'] becomes
  // 'a,b'.
  function showStops(route: BusRoute) {
    const { poiIds } = journeyOf(route, direction.value);
    openMap(poiIds);
    logTap('publicBusRouteDetailMap', { number: route.routeNumber, location: poiIds.join(',') });
  }

  // A route whose journey has no stops in this direction is left out, so it may appear on one tab
  // and not on the other. If none remain, the empty text is shown and the footer with the operator
  // links still follows. Route numbers are the list keys and so must be unique within the data.
  return (
    <>
      <Picture name="busPhoto/busPhoto" resizeMode="cover" style={styles.photo} />
      <View style={styles.controls}>
        <SegmentedControl
          options={DIRECTIONS}
          defaultValue={direction}
          containerStyle={styles.fill}
          onChange={turn}
        />
        <IconButton
          source="filterPressed/filterPressed"
          size={20}
          aria-label={t('bus_route_filter_title')}
          testID={IDS.filterButton}
          style={styles.filter}
          onPress={openFilter}
        />
      </View>
      <FlatList
        data={routes.filter((route) => journeyOf(route, direction.value).stops)}
        keyExtractor={({ routeNumber }) => routeNumber}
        contentContainerStyle={[styles.list, { paddingBottom: clearance + SPACINGS.c20 }]}
        renderItem={({ item }) => (
          <BusRouteCell
            route={item}
            selectedTab={direction.value}
            onCellPress={() => openRoute(item)}
            onMapPress={() => showStops(item)}
          />
        )}
        ListEmptyComponent={
          <Typography variant="body7" style={styles.noRoutes}>
            {t('generic_no_results_found')}
          </Typography>
        }
        ListFooterComponent={
          <LinkedText
            text={t('bus_route_list_remarks', ...PUBLIC_BUS_INFORMATION_URLS)}
            trackEventName="publicBusLink"
          />
        }
      />
    </>
  );
}

/**
 * The bottom padding of the list is added in the component because the clearance is known only at
 * run time. A radius of 20 on a 40 by 40 box makes the filter button a circle.
 */
const styles = StyleSheet.create({
  photo: { width: '100%', height: 130 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c12, padding: SPACINGS.c16 },
  fill: { flex: 1 },
  filter: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.darkBlue,
  },
  noRoutes: { padding: SPACINGS.c32, textAlign: 'center' },
  list: { paddingHorizontal: SPACINGS.c16, paddingTop: SPACINGS.c04 },
});
