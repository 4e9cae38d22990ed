import NetInfo from '@react-native-community/netinfo';
import type { Connectivity, NetworkPort } from './types';

// Where the system does not tell, as on iOS, the library asks an outside host whether the internet is there: every
// minute, and every five seconds where that host is blocked.
NetInfo.configure({ reachabilityShouldRun: () => false });

let latest: Connectivity = null;
NetInfo.addEventListener(({ isConnected }) => {
  latest = isConnected;
});

export const network: NetworkPort = {
  isConnected: () => latest,
  subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
  refresh: async () => (await NetInfo.refresh()).isConnected,
};
