import { links } from '@tarvo/platform/links/index.web';
import { simulateCall } from '@tarvo/platform/simulator/deviceLog';
import { addNativeModule, sendNativeEvent } from '../nativeModule';

const EVENTS = {
  INIT_SESSION_START: 'RNBranch.initSessionStart',
  INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
  INIT_SESSION_ERROR: 'RNBranch.initSessionError',
};

addNativeModule('RNBranch', {
  ...EVENTS,
  redeemInitSessionResult: async () => ({ params: { '+clicked_branch_link': false }, error: null }),
  notifyNativeToInit() {},
  logout: () => simulateCall('links.logout'),
});
addNativeModule('RNBranchEventEmitter', {});

links.subscribe({
  onOpenStart: (event) => sendNativeEvent(EVENTS.INIT_SESSION_START, event),
  onOpenComplete: (event) =>
    sendNativeEvent(event.error ? EVENTS.INIT_SESSION_ERROR : EVENTS.INIT_SESSION_SUCCESS, event),
});
