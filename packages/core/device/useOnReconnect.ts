import { network } from '@tarvo/platform/network';
import { useEffect, useEffectEvent } from 'react';

/** Calls back once for each change from offline to online. Starting online is no such change. */
export function useOnReconnect(callback: () => void) {
  const onReconnect = useEffectEvent(callback);

  useEffect(() => {
    let lastKnown = network.isConnected();
    return network.subscribe((isConnected) => {
      const wasOffline = lastKnown === false;
      lastKnown = isConnected ?? lastKnown;
      if (wasOffline && isConnected) onReconnect();
    });
  }, []);
}
