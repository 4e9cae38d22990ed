/*
 * Puts the simulated keychain on the device handle, so that a test can fill it or have it refuse a
 * service.
 */
import { defineControls } from '../simulator/controls';
import { simulatedKeychain } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    keychain: typeof simulatedKeychain;
  }
}

export default defineControls({ handle: { keychain: simulatedKeychain } });
