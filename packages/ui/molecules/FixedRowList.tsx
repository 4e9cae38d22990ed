import { clamp, sortBy } from 'es-toolkit';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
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
  renderRow(row: Row, index: number): ReactNode;
  /** The usual row's height, which decides how many rows are mounted. */
  estimatedRowHeight: number;
  /** How far beyond each edge rows are kept ready. */
  drawDistance: number;
  /** Stand before and after the rows. `firstRowOffset` is the height of `header`. */
  header?: ReactNode;
  footer?: ReactNode;
  firstRowOffset?: number;
  /** Runs on the UI thread. */
  scrollHandler?: ScrollHandlerProcessed;
  onOffsetChange?(offset: number): void;
}

/** Where each row starts, followed by where the last one ends. */
function edgesOf<Row>(rows: readonly Row[], heightOf: (row: Row, index: number) => number) {
  const edges = [0];
  for (const [index, row] of rows.entries()) edges.push((edges[index] ?? 0) + heightOf(row, index));
  return edges;
}

/**
 * A recycling list that is told its rows' heights instead of measuring them. So a jump to any row is exact,
 * and the same few views serve a list of any length.
 */
export function FixedRowList<Row>(props: FixedRowListProps<Row>) {
  const { ref, rows, heightOf, renderRow, estimatedRowHeight, drawDistance, header, footer, ...rest } = props;
  const { firstRowOffset = 0, scrollHandler = null, onOffsetChange, ...scrollProps } = rest;
  const scrollView = useRef<Animated.ScrollView>(null);
  const windowHeight = useWindowDimensions().height;
  const [footerBox, onFooterLayout] = useLayout();
  const [viewport, onLayout] = useLayout();
  const [firstWanted, setFirstWanted] = useState(0);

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
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
