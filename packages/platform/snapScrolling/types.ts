import type { RefObject } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface SnapOptions {
  /** The distance between two resting points. */
  interval: number;
  /** A swipe never carries past the next resting point, however fast it is. */
  isOnePagePerSwipe: boolean;
  onDragStart?(): void;
  onDragEnd?(): void;
}

/** Makes a horizontal list come to rest at multiples of an interval. Gives the properties to spread on the list. */
export type SnapScrollingHook = (
  list: RefObject<{ getScrollableNode(): unknown } | null>,
  options: SnapOptions,
) => ScrollViewProps;
