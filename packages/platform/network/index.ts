import NetInfo from '@react-native-community/netinfo';
import type { Connectivity, NetworkPort } from './types';

let latest: Connectivity = null;
NetInfo.addEventListener(({ isConnected }) => {
  latest = isConnected;
});

export const network: NetworkPort = {
  isConnected: () => latest,
  subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
  refresh: async () => (await NetInfo.refresh()).isConnected,
};
