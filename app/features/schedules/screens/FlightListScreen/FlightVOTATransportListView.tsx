/*
 * Shows the flight rows in VOTA mode under a collapsing header with the update time and the
 * category tabs. The rows come from the filtered list atom and mostly serve as keys: an id row is
 * looked up in the id map of the fallback atom to find its flight. The auto-scroll hook decides
 * when the list is suspended and calls back to jump to the right row. The measured header height
 * is shared by the overlay, the empty message, the list offset and the jump, so that all of them
 * start at the same place.
 */
import type { FlightUpdateTimes } from '@tarvo/api/records';
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { flightsVOTAAtom } from '@tarvo/core/domains/flights/flightAtoms';
import {
  getTransportDataAtoms,
  getTransportFilterAtoms,
  type TransportListRow,
} from '@tarvo/core/domains/schedules/listAtoms';
import { LIST_TAB } from '@tarvo/core/domains/schedules/narrowItems';
import { findFallbackNowIndex, PAST_THE_LAST } from '@tarvo/core/domains/schedules/scrollTargets';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import type { FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryTabBar } from '../../components/CategoryTabBar';
import { CollapsingHeader } from '../../components/CollapsingHeader';
import { DisclaimerRow, ListLayer } from '../../components/ListLayer';
import { LoadingOverlay } from '../../components/LoadingOverlay';
import { LIST_CARD_PADDING_TOP, VOTA_MODE_FLIGHT_CARD_HEIGHT } from '../../components/listMeasures';
import { TransportTrackingBackground } from '../../components/TransportTrackingBackground';
import { useAutoScroll } from '../../hooks/useAutoScroll';
import { useBottomSpace } from '../../hooks/useBottomSpace';
import { useCollapsingHeader } from '../../hooks/useCollapsingHeader';
import { FlightVOTAListCard } from './FlightVOTAListCard';

interface FallbackListProps {
  lastUpdatedTime: FlightUpdateTimes;
  isRefreshing: boolean;
  onRefresh(): void;
}

/**
 * The gap above a card counts as part of its row. The sum serves both as the height of an id row
 * and as the estimate given to the list.
 */
const ROW_HEIGHT = VOTA_MODE_FLIGHT_CARD_HEIGHT + LIST_CARD_PADDING_TOP;

/** Each card carries its own date, so only cards take room. */
const heightOf = (row: TransportListRow) => (row.type === 'id' ? ROW_HEIGHT : 0);
/**
 * A header 240 high gives 140, for example. It is defined outside the component, so the header
 * hook receives the same function on each render.
 */
const largestStepDown = (headerHeight: number) => headerHeight - 100;

/** The reduced list that is shown while only the fallback source delivers flights. */
export function FlightVOTATransportListView({ lastUpdatedTime, isRefreshing, onRefresh }: FallbackListProps) {
  const { t } = useSprintfTranslation();
  const rows = useAtomValue(getTransportDataAtoms('flight').filteredDataAtom).list;
  // The header depends on flights and not on rows. A tab or filter that leaves no rows therefore
  // keeps the tab bar on screen, and the traveller can switch back.
  const { flights, idMap } = useAtomValue(flightsVOTAAtom);
  const bottomSpace = useBottomSpace();
  const [box, onLayout] = useLayout();
  const list = useRef<FixedRowListHandle>(null);
  const header = useCollapsingHeader('flight', largestStepDown);
  const { headerHeight } = header;

  const { suspended, isSettled, requestAutoScroll } = useAutoScroll({
    type: 'flight',
    firstRowOffset: headerHeight,
    setHeaderPinned: header.setPinned,
    // Runs when the auto-scroll hook asks for it, and uses the rows and id map of the render that
    // created it. Without a mounted list the optional calls do nothing.
    jump() {
      const target = findFallbackNowIndex(rows, idMap);
      // PAST_THE_LAST is a marker and not a row to scroll to, so it has to be caught before
      // scrollToIndex. For a real index the header height goes along, the same offset that the
      // first row has.
      if (target === PAST_THE_LAST) list.current?.scrollToEnd();
      else list.current?.scrollToIndex(target, headerHeight);
    },
  });

  // A pull on the list asks for a new automatic scroll as well as for new data, so the traveller's
  // old scroll position is not meant to survive it.
  function refresh() {
    requestAutoScroll();
    onRefresh();
  }

  // A row that is not an id draws nothing and has no height either. An id without an entry in the
  // map also draws nothing, but still takes ROW_HEIGHT, because heightOf looks at the row type
  // alone.
  function renderRow(row: TransportListRow) {
    const flight = row.type === 'id' ? idMap[row.value] : undefined;
    return flight && <FlightVOTAListCard item={flight} />;
  }

  // The overlay, the error text and the list exclude one another: suspended shows the overlay,
  // otherwise the number of rows decides between the other two. ListLayer stays mounted in all
  // three cases and learns from isShown whether to appear.
  return (
    <TransportTrackingBackground onLayout={onLayout}>
      {suspended && <LoadingOverlay type="flight" headerHeight={headerHeight} isShowLoading={!isSettled} />}
      {!suspended && rows.length === 0 && (
        <View style={[styles.failure, { paddingTop: headerHeight, paddingBottom: bottomSpace }]}>
          <Typography variant="body2" style={styles.centred}>
            {t('flight_VOTA_error_message')}
          </Typography>
        </View>
      )}
      <ListLayer
        ref={list}
        collapsingHeader={header}
        isShown={!suspended && rows.length > 0}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        rows={rows}
        heightOf={heightOf}
        renderRow={renderRow}
        estimatedRowHeight={ROW_HEIGHT}
        firstRowOffset={headerHeight}
        footer={
          <View style={styles.footer}>
            <DisclaimerRow text={t('flight_list_disclaimer')} />
          </View>
        }
      />
      {flights.length > 0 && (
        <CollapsingHeader header={header} backgroundHeight={box?.height}>
          <UpdateStamp times={lastUpdatedTime} />
          <CategoryTabBar type="flight" isVOTAMode />
        </CollapsingHeader>
      )}
    </TransportTrackingBackground>
  );
}

function UpdateStamp({ times }: { times: FlightUpdateTimes }) {
  const { t, i18n } = useSprintfTranslation();
  const selectedTab = useAtomValue(getTransportFilterAtoms('flight').selectedTabAtom);
  // Only the departures tab reads the departure time. Any other tab value falls to the arrival
  // time.
  const stamp = selectedTab === LIST_TAB.DEPARTURES ? times.departure : times.arrival;
  // Date.parse gives NaN for text that is no date, and the placeholder is then shown instead of
  // passing that text to formatDate.
  const time = Number.isNaN(Date.parse(stamp))
    ? t('generic_empty_value_placeholder')
    : formatDate(stamp, 'votaFlightUpdateDate', i18n.resolvedLanguage);

  return (
    <Typography variant="small2" style={[styles.centred, styles.stamp]}>
      {`${t('flights_last_updated')}: ${time}`}
    </Typography>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: SPACINGS.c30 },
  centred: { textAlign: 'center' },
  stamp: { marginTop: SPACINGS.c16 },
  footer: { marginBottom: SPACINGS.c15 },
});
