/*
 * Offers the store and its list of keys on the device handle, and has the large values loaded at
 * install.
 */
import { defineControls } from '../simulator/controls';
import { keyValueStore, storedKeys } from './index.web';
import { largeValues } from './largeValues.web';

const storage = { ...keyValueStore, keys: storedKeys };

declare module '../simulator/controls' {
  interface DeviceHandle {
    storage: typeof storage;
  }
}

export default defineControls({ handle: { storage }, install: largeValues.load });
