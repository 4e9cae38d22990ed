/*
 * Offers the simulated sensor's state as a choice and through the device handle.
 */
import { defineControls } from '../simulator/controls';
import { Choice } from '../simulator/panelInputs';
import { simulatedSensor } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    biometrics: typeof simulatedSensor;
  }
}

/**
 * Used in both the panel and the settings; the two share one value, so a change in either holds
 * for both.
 */
const Sensor = () => (
  <Choice
    label="Biometrics"
    value={simulatedSensor}
    options={['ready', 'notEnrolled', 'noPasscode', 'unavailable']}
    names={['ready', 'not enrolled', 'no passcode', 'unavailable']}
  />
);

export default defineControls({
  section: 'Permissions',
  handle: { biometrics: simulatedSensor },
  Panel: Sensor,
  Settings: Sensor,
});
