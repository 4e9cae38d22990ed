/*
 * Offers the simulated insets as the device handle's insets, in type and in value.
 */
import { defineControls } from '../simulator/controls';
import { simulatedInsets } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    insets: typeof simulatedInsets;
  }
}

export default defineControls({ handle: { insets: simulatedInsets } });
