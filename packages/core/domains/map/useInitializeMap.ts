import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useState } from 'react';
import { isIOS } from '../../device/platform';
import { translate } from '../../language/engine';
import { debugLogger } from '../../logging/debugLogger';
import { mmkvStorage } from '../../storage/mmkvStorage';
import { ASYNC_STORAGE_KEYS } from '../../storage/storageKeys';

const debug = debugLogger('tarvo:core:hooks:useInitializeMap');

/** The map wants some id at its start. The member's follows once it is known. */
const PROVISIONAL_USER_ID = 'userId';

function registerMapUserId(profileId: string) {
  debug('registerMapUserId %s', profileId);
  IndoorMapModule.registerUserId(profileId);
}

export function useInitializeMap() {
  const [isMapInited, setIsMapInited] = useState(false);

  function initializeMap() {
    if (isMapInited) return;
    const language = translate('language_key');
    IndoorMapModule.mapInit(language, PROVISIONAL_USER_ID);
    // On iOS the map keeps this language until a restart, which the map screen has to explain.
    if (isIOS()) mmkvStorage.setItem(ASYNC_STORAGE_KEYS.MAP_LANGUAGE, language);
    debug('map inited');
    setIsMapInited(true);
  }

  return { isMapInited, initializeMap, registerMapUserId };
}
