import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { SPACINGS } from '../tokens/spacings';
import { useCachedSafeAreaInsets } from './useCachedSafeAreaInsets';
import { useInternetCheckHeight } from './useInternetCheckHeight';
import { useKeyboardHeight } from './useKeyboardHeight';

export interface FloatingButtonOptions {
  /** While offline, stand above the banner, whose height includes any tab bar. */
  isAdjustButtonPositionByTabBar?: boolean;
  isAdjustButtonPositionByKeyboard?: boolean;
}

/** What covers the bottom edge: the safe-area inset, or while offline the banner, which includes it. */
export function useFloatingButtonClearance(isBannerCounted = true) {
  const { bottom } = useCachedSafeAreaInsets();
  const { internetCheckHeight = 0 } = useInternetCheckHeight();
  const isOffline = useIsConnected() === false;
  return isOffline && isBannerCounted ? internetCheckHeight : bottom;
}

/** Places a screen's main button over the bottom of its page. */
export function useCTAButtonStyle({
  isAdjustButtonPositionByTabBar = true,
  isAdjustButtonPositionByKeyboard = false,
}: FloatingButtonOptions = {}) {
  const clearance = useFloatingButtonClearance(isAdjustButtonPositionByTabBar);
  const [, keyboardHeight] = useKeyboardHeight();
  const lift = isAdjustButtonPositionByKeyboard ? keyboardHeight + SPACINGS.c08 : 0;

  return {
    position: 'absolute',
    left: SPACINGS.c20,
    right: SPACINGS.c20,
    bottom: clearance + SPACINGS.c08 + lift,
  } as const;
}
