/*
 * Decides where an address goes on the simulated phone. Opening logs it, parses it and then routes
 * it: the app's own links return to the app, sandbox hosts get a new browser tab, and others show
 * a toast. An address that does not parse, or whose scheme is unhandled, rejects.
 */
import { settings } from '@tarvo/settings';
import { latestToast } from '../alerts/index.web';
import { simulateLink } from '../links/index.web';
import { hasDom } from '../simulator/browserStorage';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { UrlOpenerPort } from './types';

/** Schemes that no app on the simulated phone takes. */
export const unhandledSchemes = simulatedValue(['javascript', 'data', 'file', 'blob', 'vbscript']);

/** A phone tells only of the kinds that the build declares to it. */
const DECLARED = /^(https?|tarvo):/i;

function parse(url: string) {
  try {
    const parsed = new URL(url);
    // `protocol` keeps its colon, so "file:" is cut to "file" for the lookup.
    return unhandledSchemes.get().includes(parsed.protocol.slice(0, -1)) ? undefined : parsed;
  } catch {
    return undefined;
  }
}

export const urlOpener: UrlOpenerPort = {
  // A `mailto:` address gives false here, although `open` takes it and shows the toast.
  canOpen: async (url) => DECLARED.test(url) && parse(url) !== undefined,
  async open(url) {
    simulateCall('urlOpener.open', url);
    const parsed = parse(url);
    if (!parsed) throw new Error(`No app opens ${url}`);

    if (parsed.protocol === 'tarvo:') simulateLink(url);
    else if (hasDom && parsed.host.endsWith(`.${settings.sandboxHost}`))
      window.open(url, '_blank', 'noopener');
    else latestToast.set({ message: `Another app opens ${url}` });
  },
};
