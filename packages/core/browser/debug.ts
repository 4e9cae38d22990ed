import { debugLogger } from '../logging/debugLogger';

/** Give it host names, never whole addresses: one may carry a login code. */
export const debug = debugLogger('tarvo:ui:components:organisms:InAppBrowserModal');
