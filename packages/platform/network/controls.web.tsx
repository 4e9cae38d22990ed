/*
 * Puts the simulated connection under the panel's control, and on install makes requests obey it
 * and mirrors the browser's own online and offline events into it.
 */
import { defineControls } from '../simulator/controls';
import { Choice } from '../simulator/panelInputs';
import { cutOffRequestsWhileOffline } from './cutOff.web';
import { simulatedNetwork } from './index.web';

/**
 * Declaration merging gives the shared device handle a typed network entry.
 */
declare module '../simulator/controls' {
  interface DeviceHandle {
    network: typeof simulatedNetwork;
  }
}

export default defineControls({
  section: 'Phone',
  handle: { network: simulatedNetwork },
  install() {
    cutOffRequestsWhileOffline();
    window.addEventListener('online', () => simulatedNetwork.set(true));
    window.addEventListener('offline', () => simulatedNetwork.set(false));
  },
  Panel: () => (
    <Choice
      label="Network"
      value={simulatedNetwork}
      options={[true, false, null]}
      names={['online', 'offline', 'unknown']}
    />
  ),
});
