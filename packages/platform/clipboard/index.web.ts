import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import type { ClipboardPort } from './types';

export const clipboard: ClipboardPort = {
  async copy(text) {
    simulateCall('clipboard.copy', text);
    // A phone never refuses. A browser may, and the device log has the text all the same.
    if (hasDom) await navigator.clipboard?.writeText(text).catch(() => undefined);
  },
};
