/*
 * Leaves the snapping to the native scroll view by turning the options into its own properties.
 */
import type { SnapScrollingHook } from './types';

export const useSnapScrolling: SnapScrollingHook = (_list, options) => ({
  snapToInterval: options.interval,
  snapToAlignment: 'start',
  decelerationRate: 'fast',
  disableIntervalMomentum: options.isOnePagePerSwipe,
  onScrollBeginDrag: options.onDragStart,
  onScrollEndDrag: options.onDragEnd,
});
