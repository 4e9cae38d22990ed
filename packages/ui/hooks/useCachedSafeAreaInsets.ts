import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };
const SIDES = ['top', 'right', 'bottom', 'left'] as const;

let largest = NO_INSETS;

function widenBy(insets: EdgeInsets) {
  for (const side of SIDES) {
    if (insets[side] > largest[side]) largest = { ...largest, [side]: insets[side] };
  }
  return largest;
}

/** The largest insets seen since start: inside a modal window the platform may briefly report none. */
export function useCachedSafeAreaInsets(): EdgeInsets {
  'use no memo'; // The answer also depends on what other callers have seen.
  return widenBy(useSafeAreaInsets());
}

export function resetCachedSafeAreaInsets() {
  largest = NO_INSETS;
}
