import { network } from '@tarvo/platform/network';
import { useSyncExternalStore } from 'react';

/** True, false, or null while the state is unknown. */
export function useIsConnected() {
  return useSyncExternalStore(network.subscribe, network.isConnected);
}
