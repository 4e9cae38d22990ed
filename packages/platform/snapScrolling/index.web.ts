/*
 * Snaps a row in the browser by listening to its DOM node. A press records where the row stood,
 * the first scroll after it starts a drag, and the release picks a resting point and scrolls
 * there. A scroll that ends with no press held, as after momentum or a wheel, is settled too.
 */
import { useEffect, useEffectEvent } from 'react';
import { hasDom } from '../simulator/browserStorage';
import type { SnapOptions, SnapScrollingHook } from './types';

/** A drag this long turns the page; a shorter one springs back. */
const FLICK_DISTANCE = 30;

/**
 * With an interval of 100, a drag from 100 to 140 rests at 200, while one to 120 is too short and
 * returns to 100. A drag from 100 to 350 would reach page 4, but `isOnePagePerSwipe` holds it to
 * page 2.
 */
function restingOffset(from: number, to: number, { interval, isOnePagePerSwipe }: SnapOptions) {
  const onward = to > from ? Math.ceil : Math.floor;
  const page = (Math.abs(to - from) < FLICK_DISTANCE ? Math.round : onward)(to / interval);
  const firstPage = Math.round(from / interval);
  return interval * (isOnePagePerSwipe ? Math.min(Math.max(page, firstPage - 1), firstPage + 1) : page);
}

function watchRow(row: HTMLElement, options: () => SnapOptions) {
  const listeners = new AbortController();
  const listening = { signal: listeners.signal, passive: true };
  let hold: { from: number; isDragging: boolean } | undefined;

  function settle(from: number) {
    const left = restingOffset(from, row.scrollLeft, options());
    // Not `scrollTo`, which react-native-web replaces with its own.
    if (Math.abs(left - row.scrollLeft) >= 1) row.scroll({ left, behavior: 'smooth' });
  }

  function onHold() {
    hold = { from: row.scrollLeft, isDragging: false };
  }

  function onScroll() {
    if (!hold || hold.isDragging) return;
    hold.isDragging = true;
    options().onDragStart?.();
  }

  function onRelease() {
    if (!hold) return;
    const { from, isDragging } = hold;
    // Cleared before settling, so that the smooth scroll is not taken for another drag.
    hold = undefined;
    if (from !== row.scrollLeft) settle(from);
    if (isDragging) options().onDragEnd?.();
  }

  function onScrollEnd() {
    // The end of the row need not be a multiple of the interval, and settling there could pull the
    // last item out of view. The 1 allows for fractional offsets.
    const isAtEnd = row.scrollLeft >= row.scrollWidth - row.clientWidth - 1;
    if (!hold && !isAtEnd) settle(row.scrollLeft);
  }

  for (const type of ['mousedown', 'touchstart']) row.addEventListener(type, onHold, listening);
  // On the document, because the pointer may be let go outside the row.
  for (const type of ['mouseup', 'touchend', 'touchcancel']) {
    document.addEventListener(type, onRelease, { ...listening, capture: true });
  }
  row.addEventListener('scroll', onScroll, listening);
  row.addEventListener('scrollend', onScrollEnd, listening);
  return () => listeners.abort();
}

/** A browser's scroll views neither snap to an interval nor report drags, so both are done by hand. */
export const useSnapScrolling: SnapScrollingHook = (list, options) => {
  // Lets the listeners read the newest options without being attached again on each render.
  const latestOptions = useEffectEvent(() => options);

  useEffect(() => {
    const row = hasDom && list.current?.getScrollableNode();
    if (row && row instanceof HTMLElement) return watchRow(row, () => latestOptions());
  }, [list]);

  return { onScrollBeginDrag: options.onDragStart, onScrollEndDrag: options.onDragEnd };
};
