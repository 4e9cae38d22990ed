import { useCachedSafeAreaInsets } from './useCachedSafeAreaInsets';
import { useInternetCheckHeight } from './useInternetCheckHeight';

/** The room that keeps the end of a page clear of the system's bar and of the offline banner. */
export function useBottomClearance() {
  const { bottom } = useCachedSafeAreaInsets();
  const { internetCheckHeight } = useInternetCheckHeight();
  return bottom + (internetCheckHeight ?? 0);
}
