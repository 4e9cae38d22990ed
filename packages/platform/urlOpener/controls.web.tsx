/*
 * Puts the unhandled schemes on `window.device`, where they can be changed at run time.
 */
import { defineControls } from '../simulator/controls';
import { unhandledSchemes } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    unhandledSchemes: typeof unhandledSchemes;
  }
}

export default defineControls({ handle: { unhandledSchemes } });
