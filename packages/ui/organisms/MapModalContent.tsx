/*
 * Shows a map with live traffic for the region in the settings, and a button that opens the
 * matching page of the map service. The page view is reported from the component itself, the tap
 * from the button's handler.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openDeeplinkIfNecessary, openExternalBrowser } from '@tarvo/core/links/openLinks';
import { OutdoorMap } from '@tarvo/platform/outdoorMap';
import { settings } from '@tarvo/settings';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '../atoms/PillButton';
import { useCachedSafeAreaInsets } from '../hooks/useCachedSafeAreaInsets';
import { TEST_IDS } from '../testIds';
import { SPACINGS } from '../tokens/spacings';

const IDS = TEST_IDS.global.trafficConditionPage;
/**
 * Takes the page address out, so that only the remaining fields are spread into the region.
 */
const { pageUrl, ...centre } = settings.trafficMap;
export const TRAFFIC_REGION = { ...centre, latitudeDelta: 0.5, longitudeDelta: 0.0121 };

/** The live traffic on the roads around the airport, for the app's modal. */
export function MapModalContent() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Added to the button's distance from the edge, so that it stays clear of the system's own area
  // at the bottom.
  const { bottom } = useCachedSafeAreaInsets();
  useLogPageEvent({ pageName: 'trafficCondition', firebase: { eventType: 'screen' } });

  async function openMapService() {
    // The external browser is the fallback for when the first call answers that it opened nothing.
    // The tap is logged last, so a throw while opening leaves it unlogged.
    if (!(await openDeeplinkIfNecessary(pageUrl))) await openExternalBrowser(pageUrl);
    logTap('viewInGoogleMaps');
  }

  return (
    <View style={styles.fill} testID={IDS.LANDING_PAGE_VIEW}>
      <OutdoorMap
        region={TRAFFIC_REGION}
        showsTraffic
        label={t('traffic_conditions_header')}
        style={styles.fill}
      />
      <PillButton
        variant="primaryBlue"
        isActiveOpacityDisabled
        style={[styles.button, { bottom: bottom + SPACINGS.c08 }]}
        testID={IDS.VIEW_IN_GOOGLE_MAPS}
        onPress={openMapService}
      >
        {t('traffic_conditions_open_google_maps')}
      </PillButton>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  button: { position: 'absolute', left: SPACINGS.c25, right: SPACINGS.c25, minHeight: 42 },
});
