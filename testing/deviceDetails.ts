import { deviceLog } from '@tarvo/platform/simulator/deviceLog';

/** What the app passed to a port ("analytics") or to one of its operations ("urlOpener.open"), call by call. */
export const deviceDetails = (scope: string) => deviceLog(scope).map(({ detail }) => detail);
