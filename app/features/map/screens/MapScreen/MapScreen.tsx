import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { isAndroid } from '@tarvo/core/device/platform';
import { useEnableMapSdk } from '@tarvo/core/domains/map/useEnableMapSdk';
import type { RouteParams, ScreenProps } from '@tarvo/core/navigation/routes';
import { IndoorMapView } from '@tarvo/platform/indoorMapView';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SchematicMap } from '../../schematic/SchematicMap';
import { FakeAndroidMap } from './FakeAndroidMap';
import { useAndroidMapLifecycle } from './useAndroidMapLifecycle';
import { useRestartAlert } from './useRestartAlert';

/**
 * One shared object, because SchematicMap compares requests by identity. A fresh {} on each render
 * would make it forget the chosen level.
 */
const NO_REQUEST: NonNullable<RouteParams['MapScreen']> = {};

export function MapScreen({ route }: ScreenProps<'MapScreen'>) {
  const request = route.params ?? NO_REQUEST;
  const { top, bottom } = useCachedSafeAreaInsets();
  const { enableMapSdkIfNeeded } = useEnableMapSdk();
  const [isReady, setIsReady] = useState(false);
  const map = useAndroidMapLifecycle(isReady);
  useRestartAlert();
  useLogPageEvent({
    pageName: request.isMaintenanceEnabled ? undefined : 'map',
    firebase: { eventType: 'screen' },
  });

  // The view does not wait for the enabling to finish; the call is merely begun first.
  const start = useEffectEvent(() => {
    void enableMapSdkIfNeeded('trigger1_openMap');
    setIsReady(true);
  });
  useEffect(() => start(), []);

  const marginTop = bottom > 0 ? top : 0;
  return (
    <View style={styles.screen}>
      {(!isReady || isAndroid()) && <FakeAndroidMap />}
      {isReady && (
        <View style={[styles.layer, { marginTop }]}>
          <IndoorMapView
            ref={map}
            mapInfos={request}
            standIn={<SchematicMap request={request} topInset={top - marginTop} />}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The transparent layer lets the placeholder, which stays mounted on Android, show through from
 * behind.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.darkBlue },
  layer: { flex: 1, backgroundColor: COLORS.transparent },
});
