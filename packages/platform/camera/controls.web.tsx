/*
 * Adds a panel switch for whether the phone has a back camera, and exposes simulatedCamera on the
 * device handle as camera.
 */
import { defineControls } from '../simulator/controls';
import { Switch } from '../simulator/panelInputs';
import { simulatedCamera } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    camera: typeof simulatedCamera;
  }
}

export default defineControls({
  section: 'Hardware',
  handle: { camera: simulatedCamera },
  Panel: () => <Switch label="Has a back camera" value={simulatedCamera.isPresent} />,
});
