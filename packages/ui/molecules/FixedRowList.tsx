import { clamp, sortBy } from 'es-toolkit';
import {
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type ScrollViewProps, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type ScrollHandlerProcessed,
  useAnimatedScrollHandler,
  useComposedEventHandler,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLayout } from '../hooks/useLayout';

export interface FixedRowListHandle {
  /** Jumps so that the row lies `viewOffset` below the top of the list, or as near as the ends allow. */
  scrollToIndex(index: number, viewOffset: number): void;
  scrollToEnd(): void;
}

export interface FixedRowListProps<Row> extends Omit<ScrollViewProps, 'onScroll' | 'children'> {
  ref?: Ref<FixedRowListHandle>;
  rows: readonly Row[];
  heightOf(row: Row, index: number): number;
  /** Where rows have an id, others that come or go further up do not move them on the screen. */
  idOf?(row: Row): string | undefined;
  renderRow(row: Row, index: number): ReactNode;
  /** The usual row's height, which decides how many rows are mounted. */
  estimatedRowHeight: number;
  /** How far beyond each edge rows are kept ready. */
  drawDistance: number;
  /** Stand before and after the rows. `firstRowOffset` is the height of `header`. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Scrolls with the rows, and lies over them. */
  cover?: ReactNode;
  firstRowOffset?: number;
  /** Runs on the UI thread. */
  scrollHandler?: ScrollHandlerProcessed;
  onOffsetChange?(offset: number): void;
  /** To that end the offset is about to change by so much. */
  onPlaceKept?(shift: number): void;
}

/** Where each row starts, followed by where the last one ends. */
function edgesOf<Row>(rows: readonly Row[], heightOf: (row: Row, index: number) => number) {
  const edges = [0];
  for (const [index, row] of rows.entries()) edges.push((edges[index] ?? 0) + heightOf(row, index));
  return edges;
}

interface Drawn<Row> {
  rows: readonly Row[];
  edges: number[];
}

/** How far new rows have moved the first of those from `top` on that they still hold. */
function shiftOf<Row>(
  before: Drawn<Row>,
  now: Drawn<Row>,
  top: number,
  idOf: (row: Row) => string | undefined,
) {
  const edgeOfId = new Map(now.rows.map((row, index) => [idOf(row), now.edges[index] ?? 0]));
  for (let index = top; index < before.rows.length; index++) {
    const row = before.rows[index];
    const id = row && idOf(row);
    const edge = id === undefined ? undefined : edgeOfId.get(id);
    if (edge !== undefined) return edge - (before.edges[index] ?? 0);
  }
  return 0;
}

/**
 * A recycling list that is told its rows' heights instead of measuring them. So a jump to any row is exact,
 * and the same few views serve a list of any length.
 */
export function FixedRowList<Row>(props: FixedRowListProps<Row>) {
  const { ref, rows, heightOf, idOf, renderRow, estimatedRowHeight, drawDistance, header, footer, ...rest } =
    props;
  const {
    cover,
    firstRowOffset = 0,
    scrollHandler = null,
    onOffsetChange,
    onPlaceKept,
    ...scrollProps
  } = rest;
  const scrollView = useRef<Animated.ScrollView>(null);
  const windowHeight = useWindowDimensions().height;
  const [footerBox, onFooterLayout] = useLayout();
  const [viewport, onLayout] = useLayout();
  const [firstWanted, setFirstWanted] = useState(0);
  const lastOffset = useRef(0);
  const drawn = useRef<Drawn<Row>>(null);

  const edges = edgesOf(rows, heightOf);
  const rowsHeight = edges.at(-1) ?? 0;
  const poolSize = Math.ceil((windowHeight + 2 * drawDistance) / estimatedRowHeight) + 1;
  const first = clamp(firstWanted, 0, Math.max(rows.length - poolSize, 0));
  // The row that scrolls in takes the slot, and with it the views, of the row that scrolls out. The slots
  // keep their order, since putting one first would make React move all the others.
  const slots = sortBy(
    rows.slice(first, first + poolSize).map((row, position) => ({ row, index: first + position })),
    [({ index }) => index % poolSize],
  );

  function follow(offset: number) {
    lastOffset.current = offset;
    setFirstWanted(edges.findLastIndex((edge) => firstRowOffset + edge <= offset - drawDistance));
    onOffsetChange?.(offset);
  }

  const ownHandler = useAnimatedScrollHandler((event) => {
    // A browser reports the end of a scroll late, and by then a covered list measures as empty and at its top.
    if (event.layoutMeasurement.height > 0) scheduleOnRN(follow, event.contentOffset.y);
  });
  const onScroll = useComposedEventHandler([scrollHandler, ownHandler]);

  function jumpTo(offset: number) {
    const end = firstRowOffset + rowsHeight + (footerBox?.height ?? 0) - (viewport?.height ?? 0);
    scrollView.current?.scrollTo({ y: Math.max(offset, 0), animated: false });
    // No scroll event follows a jump to where the list already is.
    follow(clamp(offset, 0, Math.max(end, 0)));
  }

  const keepPlace = useEffectEvent((now: Drawn<Row>) => {
    const before = drawn.current;
    drawn.current = now;
    // The rows start below a header that covers the top of the list.
    const top = before?.edges.findIndex((edge) => edge >= lastOffset.current) ?? 0;
    const shift = before && idOf && top > 0 ? shiftOf(before, now, top, idOf) : 0;
    if (shift === 0) return;
    onPlaceKept?.(shift);
    jumpTo(lastOffset.current + shift);
  });
  const measured = useEffectEvent(() => edges);
  useLayoutEffect(() => keepPlace({ rows, edges: measured() }), [rows]);

  useImperativeHandle(ref, () => ({
    scrollToIndex: (index, viewOffset) => jumpTo(firstRowOffset + (edges[index] ?? 0) - viewOffset),
    scrollToEnd: () => jumpTo(firstRowOffset + rowsHeight),
  }));

  return (
    <Animated.ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      {...scrollProps}
      onLayout={onLayout}
      onScroll={onScroll}
    >
      <View style={{ height: firstRowOffset }}>{header}</View>
      <View style={{ height: rowsHeight }}>
        {slots.map(({ row, index }) => (
          <View key={index % poolSize} style={[styles.row, { top: edges[index] }]}>
            {renderRow(row, index)}
          </View>
        ))}
      </View>
      <View onLayout={onFooterLayout}>{footer}</View>
      {cover}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
