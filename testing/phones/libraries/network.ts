import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { addNativeModule, sendNativeEvent } from '../nativeModule';

function state() {
  const isConnected = simulatedNetwork.get();
  const type = isConnected ? 'wifi' : 'none';
  return { type, isConnected, isInternetReachable: isConnected, details: isConnected ? {} : null };
}

addNativeModule('RNCNetInfo', { configure() {}, getCurrentState: async () => state() });

simulatedNetwork.subscribe(() => sendNativeEvent('netInfo.networkStatusDidChange', state()));
