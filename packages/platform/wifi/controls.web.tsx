/*
 * Adds Wi-Fi to the simulator's controls. The panel and the handle share the values that the
 * simulated port reads, so a change through either decides how the next join ends.
 */
import { defineControls } from '../simulator/controls';
import { Choice, Switch } from '../simulator/panelInputs';
import { JOIN_OUTCOMES, simulatedWifi } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    wifi: typeof simulatedWifi;
  }
}

export default defineControls({
  section: 'Hardware',
  handle: { wifi: simulatedWifi },
  Panel: () => (
    <>
      <Switch label="Wi-Fi on" value={simulatedWifi.isEnabled} />
      <Choice label="Joining Wi-Fi" value={simulatedWifi.joinOutcome} options={JOIN_OUTCOMES} />
    </>
  ),
});
