import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useInternetCheckHeight } from '@tarvo/ui/hooks/useInternetCheckHeight';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';

/** Keeps a message clear of the tab bar, or of the offline banner. */
export function useBottomSpace() {
  const tabBarHeight = useAtomValue(tabBarHeightAtom);
  const { internetCheckHeight = 0 } = useInternetCheckHeight();
  return (useIsConnected() ? tabBarHeight : internetCheckHeight) + SPACINGS.c15;
}
