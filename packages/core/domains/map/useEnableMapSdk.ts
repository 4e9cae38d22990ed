import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { delay } from 'es-toolkit';
import { useAtom } from 'jotai';
import { logError } from '../../logging/crashLog';
import { debugLogger } from '../../logging/debugLogger';
import { isMapInitializeAtom } from './mapAtoms';

const debug = debugLogger('tarvo:core:hooks:useEnableMapSdk');

/** The map does not say when it is ready. */
const MAP_START_MS = 5000;

export function useEnableMapSdk() {
  const [isMapInitialized, setIsMapInitialized] = useAtom(isMapInitializeAtom);

  /** Only the call that starts the map waits for it. Never rejects. */
  async function enableMapSdkIfNeeded(trigger: string) {
    if (isMapInitialized) return;
    if (!IndoorMapModule.setMapInitEnabled) {
      debug('[%s] IndoorMapModule.setMapInitEnabled not bridged yet', trigger);
      return;
    }
    try {
      IndoorMapModule.setMapInitEnabled(true);
    } catch (error) {
      logError(error);
      return;
    }
    setIsMapInitialized(true);
    await delay(MAP_START_MS);
    debug('[%s] MapSDK initialized', trigger);
  }

  return { enableMapSdkIfNeeded, isMapInitialized };
}
