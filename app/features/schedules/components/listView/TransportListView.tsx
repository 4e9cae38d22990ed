/*
 * Lays out a whole transport list: background, loading or empty state, the scrolling rows, and on
 * top the controls that suit the type. `useScheduleList` supplies the rows, their places and the
 * scrolling, and the same `list` object goes to the controls, which keeps header and rows in step.
 * The row layer stays mounted when it is not shown, and is shown only if loading is not suspended,
 * rows exist and the caller does not hide it. Each way of restarting the list goes through
 * `requestAutoScroll`.
 */
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import type { FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { UntrackRequest } from '../../hooks/useFlightTrackButton';
import { ListLayer } from '../ListLayer';
import { LoadingOverlay, SkeletonCards } from '../LoadingOverlay';
import { TransportTrackingBackground } from '../TransportTrackingBackground';
import { EmptyList } from './EmptyList';
import { FlightListControls } from './FlightListControls';
import type { FlightButtonOptions } from './FlightSearchButtons';
import { ScheduleRow } from './ScheduleRow';
import { TimetableControls } from './TimetableControls';
import { cardRowHeight } from './useRowLayout';
import { PLACEHOLDER_COUNT, useScheduleList } from './useScheduleList';

/**
 * Lets a parent ask for the scroll to now without holding the list's own ref.
 */
export interface TransportListHandle {
  requestAutoScroll(): void;
}

interface TransportListViewProps extends FlightButtonOptions {
  ref?: Ref<TransportListHandle>;
  type: TransportType;
  isRefreshing: boolean;
  onRefresh(): void;
  /** When the rows are shown again, they start at now. */
  isHidden?: boolean;
  isFlightCountHidden?: boolean;
  isChatbotEnabled?: boolean;
  /**
   * Set while part of the day is still to come. It leads to skeleton cards above and below the
   * rows, provided there are rows.
   */
  isDayIncomplete?: boolean;
  onRequestUntrackWhenLinked?: UntrackRequest;
}

/** Draws the rows that `useSharedTransportLogic` has built for the type. */
export function TransportListView({ ref, ...props }: TransportListViewProps) {
  const { type, isHidden = false, isDayIncomplete = false } = props;
  const showCount = !props.isFlightCountHidden;
  const [box, onLayout] = useLayout();
  // Filled by `ListLayer` and read by the jump in `useScheduleList`, so the hook can scroll a list
  // that is rendered only further down.
  const listRef = useRef<FixedRowListHandle>(null);
  const list = useScheduleList(type, listRef, isDayIncomplete);
  const { rows, header, layout, isLoading, suspended, requestAutoScroll } = list;
  const { headerHeight } = header;

  const [wasHidden, setWasHidden] = useState(isHidden);
  // Adjusts state during the render instead of in an effect, so React renders again before it goes
  // on to the children. Storing the new value first is what ends the repetition. The request is
  // made on hiding as well as on showing.
  if (wasHidden !== isHidden) {
    setWasHidden(isHidden);
    requestAutoScroll();
  }

  useImperativeHandle(ref, () => ({ requestAutoScroll }));

  // Shared by the pull on the rows and the button of the empty list. The scroll is requested
  // before the caller starts to load.
  function refresh() {
    requestAutoScroll();
    props.onRefresh();
  }

  // One element serves as both header and footer of the rows. Its height above them is counted in
  // `firstRowOffset`, so the number of cards must be the same constant there. Without placeholders
  // this is false, which renders nothing.
  const placeholders = list.hasPlaceholders && <SkeletonCards type={type} count={PLACEHOLDER_COUNT} />;

  return (
    <TransportTrackingBackground
      onLayout={onLayout}
      testID={TEST_IDS.transportListViewPage.listingPage.PAGE_VIEW}
    >
      {suspended && (
        <LoadingOverlay
          type={type}
          headerHeight={headerHeight}
          isShowLoading={isLoading && !list.hasStoredRows}
        />
      )}
      {!suspended && rows.length === 0 && (
        <EmptyList
          type={type}
          headerHeight={headerHeight}
          isChatbotEnabled={props.isChatbotEnabled}
          onRefresh={refresh}
        />
      )}
      <ListLayer
        ref={listRef}
        collapsingHeader={header}
        isShown={!suspended && rows.length > 0 && !isHidden}
        isRefreshing={props.isRefreshing}
        onRefresh={refresh}
        rows={rows}
        heightOf={layout.heightOf}
        estimatedRowHeight={cardRowHeight(type)}
        firstRowOffset={list.firstRowOffset}
        header={<View style={{ paddingTop: headerHeight }}>{placeholders}</View>}
        footer={placeholders}
        onOffsetChange={list.followOffset}
        renderRow={(row, index) => (
          <ScheduleRow
            type={type}
            row={row}
            index={index}
            layout={layout}
            showCount={showCount}
            testID={list.cardTestId(index)}
            onRequestUntrackWhenLinked={props.onRequestUntrackWhenLinked}
          />
        )}
      />
      {type === 'flight' ? (
        <FlightListControls
          list={list}
          backgroundHeight={box?.height}
          showCount={showCount}
          isScanPassButtonVisible={props.isScanPassButtonVisible}
          onOpenFlightFilterScreen={props.onOpenFlightFilterScreen}
        />
      ) : (
        <TimetableControls type={type} list={list} backgroundHeight={box?.height} />
      )}
    </TransportTrackingBackground>
  );
}
