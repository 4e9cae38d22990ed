import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { addNativeModule, isAndroid, sendNativeEvent } from '../nativeModule';

function state() {
  const isConnected = simulatedNetwork.get();
  const type = isConnected ? 'wifi' : 'none';
  // iOS does not tell whether the internet is there.
  const isInternetReachable = isAndroid ? isConnected : undefined;
  return { type, isConnected, isInternetReachable, details: isConnected ? {} : null };
}

addNativeModule('RNCNetInfo', { configure() {}, getCurrentState: async () => state() });

simulatedNetwork.subscribe(() => sendNativeEvent('netInfo.networkStatusDidChange', state()));
