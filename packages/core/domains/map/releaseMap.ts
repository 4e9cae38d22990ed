import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { withTimeout } from 'es-toolkit';

const PATIENCE_MS = 3000;

/** Android's map has to go before its screen does. Rejects when it does not, for the traveller must get away anyhow. */
export const releaseMap = () => withTimeout(() => IndoorMapModule.cleanupMapFragment(), PATIENCE_MS);
