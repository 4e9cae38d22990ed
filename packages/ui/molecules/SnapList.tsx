import { useSnapScrolling } from '@tarvo/platform/snapScrolling';
import type { SnapOptions } from '@tarvo/platform/snapScrolling/types';
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

export interface SnapListHandle {
  scrollToPage(page: number, options?: { animated?: boolean }): void;
}

export interface SnapListProps<Item>
  extends Omit<FlatListProps<Item>, 'horizontal' | 'onScrollBeginDrag' | 'onScrollEndDrag'>,
    Partial<SnapOptions> {
  /** From the start of one item to the start of the next. For a pager, the list's own width. */
  interval: number;
  /** Another item has come into view, by a swipe or by `scrollToPage`. Not called for the first one. */
  onPageChange?(page: number): void;
  ref?: Ref<SnapListHandle>;
}

function pageInView(
  { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
  interval: number,
  count: number,
) {
  // Where several items fit side by side, the last one never reaches the start edge.
  const isAtEnd = contentOffset.x > 0 && contentOffset.x >= contentSize.width - layoutMeasurement.width - 1;
  const page = isAtEnd ? count - 1 : Math.round(contentOffset.x / interval);
  return Math.max(0, Math.min(page, count - 1));
}

/** A horizontal list that comes to rest item by item, under a finger or a mouse. */
export function SnapList<Item>(props: SnapListProps<Item>) {
  const {
    interval,
    isOnePagePerSwipe = false,
    onDragStart,
    onDragEnd,
    onPageChange,
    onScroll,
    ref,
    ...listProps
  } = props;
  const list = useRef<FlatList<Item>>(null);
  const reportedPage = useRef(props.initialScrollIndex ?? 0);
  const snapping = useSnapScrolling(list, { interval, isOnePagePerSwipe, onDragStart, onDragEnd });

  useImperativeHandle(ref, () => ({
    scrollToPage: (page, options) =>
      list.current?.scrollToOffset({ offset: page * interval, animated: options?.animated ?? true }),
  }));

  function followScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    onScroll?.(event);
    const page = pageInView(event.nativeEvent, interval, props.data?.length ?? 0);
    if (page === reportedPage.current) return;
    reportedPage.current = page;
    onPageChange?.(page);
  }

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...snapping}
      {...listProps}
      onScroll={followScroll}
    />
  );
}
