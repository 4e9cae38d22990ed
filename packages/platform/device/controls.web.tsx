/*
 * Adds the "Phone" section to the simulator's panel, bound to the values of simulatedDevice, and
 * puts that object on the device handle as `info`.
 */
import { defineControls } from '../simulator/controls';
import { Choice, Switch } from '../simulator/panelInputs';
import { simulatedDevice } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    info: typeof simulatedDevice;
  }
}

/** An app cannot change its operating system while it runs, so it starts again. */
function restart() {
  // The app may run inside a frame, so the outermost page is the one to reload. Setting its query
  // starts the app again, and index.web.ts then reads `os` from the address.
  const page = window.top ?? window;
  page.location.search = `?os=${simulatedDevice.os.get()}`;
}

export default defineControls({
  section: 'Phone',
  handle: { info: simulatedDevice },
  Panel: () => (
    <>
      <Choice label="System" value={simulatedDevice.os} options={['android', 'ios']} onChange={restart} />
      <Choice
        label="Temperature"
        value={simulatedDevice.temperatureUnit}
        options={['celsius', 'fahrenheit']}
      />
      <Switch label="Google services" value={simulatedDevice.hasGoogleServices} />
    </>
  ),
});
