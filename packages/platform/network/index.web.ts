/*
 * Serves the network port from one simulated value, which reads, subscriptions and refreshes all
 * share.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { Connectivity, NetworkPort } from './types';

export const simulatedNetwork = simulatedValue<Connectivity>(true, 'network');

export const network: NetworkPort = {
  isConnected: simulatedNetwork.get,
  subscribe(listener) {
    let isSubscribed = true;
    const unsubscribe = simulatedNetwork.subscribe(listener);
    // Sent in a microtask, so this first reading never arrives inside subscribe; the flag drops it
    // when the caller has unsubscribed by then.
    void Promise.resolve().then(() => isSubscribed && listener(simulatedNetwork.get()));
    return () => {
      isSubscribed = false;
      unsubscribe();
    };
  },
  async refresh() {
    simulateCall('network.refresh');
    return simulatedNetwork.get();
  },
};
