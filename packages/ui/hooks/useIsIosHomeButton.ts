/*
 * Takes iOS with a zero bottom inset as a sign of a home button.
 */
import { device } from '@tarvo/platform/device';
import { useCachedSafeAreaInsets } from './useCachedSafeAreaInsets';

export function useIsIosHomeButton() {
  const { bottom } = useCachedSafeAreaInsets();
  return device.os() === 'ios' && bottom === 0;
}
