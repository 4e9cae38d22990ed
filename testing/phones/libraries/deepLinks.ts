import { simulateCall } from '@tarvo/platform/simulator/deviceLog';
import { addNativeModule } from '../nativeModule';

addNativeModule('RNBranch', {
  INIT_SESSION_START: 'RNBranch.initSessionStart',
  INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
  INIT_SESSION_ERROR: 'RNBranch.initSessionError',
  redeemInitSessionResult: async () => ({ params: { '+clicked_branch_link': false }, error: null }),
  notifyNativeToInit() {},
  openURL: (url: string) => simulateCall('links.open', url),
  logout: () => simulateCall('links.logout'),
});
addNativeModule('RNBranchEventEmitter', {});
