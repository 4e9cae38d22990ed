/*
 * Offers the simulated module as a switch in the panel, and together with its token on the device
 * handle. Switched off, the port returns no module.
 */
import { defineControls } from '../simulator/controls';
import { Switch } from '../simulator/panelInputs';
import { simulatedLiveActivities } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    liveActivities: typeof simulatedLiveActivities;
  }
}

export default defineControls({
  section: 'Hardware',
  handle: { liveActivities: simulatedLiveActivities },
  Panel: () => <Switch label="Live activities (iOS)" value={simulatedLiveActivities.hasModule} />,
});
