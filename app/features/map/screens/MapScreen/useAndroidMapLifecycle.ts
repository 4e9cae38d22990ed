import { useIsFocused } from '@react-navigation/native';
import { isAndroid } from '@tarvo/core/device/platform';
import { releaseMap } from '@tarvo/core/domains/map/releaseMap';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { backKey } from '@tarvo/platform/backKey';
import type { IndoorMapHandle } from '@tarvo/platform/indoorMapView/types';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Android's map must be made each time its screen comes to the front, and released before the screen goes. */
export function useAndroidMapLifecycle(isReady: boolean) {
  const map = useRef<IndoorMapHandle>(null);
  const navigation = useTypedNavigation();
  const isInFront = useIsFocused() && isAndroid();

  useEffect(() => {
    if (isReady && isInFront) map.current?.create();
  }, [isReady, isInFront]);

  const leave = useEffectEvent(async () => {
    try {
      await releaseMap();
    } catch (error) {
      console.warn('Failed to cleanup map fragment on system back:', error);
    }
    // A second press during the release must not close the screen underneath too.
    navigation.goBack();
  });

  useEffect(() => {
    if (!isInFront) return;
    return backKey.subscribe(() => {
      void leave();
      return true;
    });
  }, [isInFront]);

  return map;
}
