/*
 * Offers the simulated store, with its presence, entries and unreadable keys, as the device
 * handle's secureLocalStorage.
 */
import { defineControls } from '../simulator/controls';
import { simulatedSecureLocalStorage } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    secureLocalStorage: typeof simulatedSecureLocalStorage;
  }
}

export default defineControls({ handle: { secureLocalStorage: simulatedSecureLocalStorage } });
