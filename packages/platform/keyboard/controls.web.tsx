/*
 * Puts the simulated keyboard height on the device handle, so that a test can raise and lower the
 * keyboard.
 */
import { defineControls } from '../simulator/controls';
import { simulatedKeyboardHeight } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    keyboardHeight: typeof simulatedKeyboardHeight;
  }
}

export default defineControls({ handle: { keyboardHeight: simulatedKeyboardHeight } });
