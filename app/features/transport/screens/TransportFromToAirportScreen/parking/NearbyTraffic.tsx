/*
 * Shows a small live traffic map of a fixed region, with the current status and a disclaimer under
 * it. A button on the map opens the large traffic map. The status is passed in by the parent,
 * while the map gets its traffic layer on its own.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { OutdoorMap } from '@tarvo/platform/outdoorMap';
import { ImageButton } from '@tarvo/ui/atoms/ImageButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TRAFFIC_REGION } from '@tarvo/ui/organisms/MapModalContent';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { TrafficStatusIndicator } from '../../../components/TrafficStatusIndicator';
import { useOpenTrafficMap } from '../../../hooks/useOpenTrafficMap';

/**
 * The condition may be undefined while the traffic is not known. It is handed on as it is, and
 * TrafficStatusIndicator deals with that case.
 */
export function NearbyTraffic({ condition }: { condition?: string }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openTrafficMap = useOpenTrafficMap();

  // The press goes to the crash log before the map opens, so the log already has it if opening
  // fails.
  function enlarge() {
    logUserAction('Pressed enlarge map button', 'Parking');
    openTrafficMap();
    logTap('transportTrafficMapEnlarge');
  }

  // The plain View around the map and the button is what the absolutely positioned button measures
  // itself against. Without it, the button would land in the corner of a larger container and not
  // on the map. The button is rendered after the map, so it is drawn on top.
  return (
    <TitledSection title={t('local_transport_nearby_traffic_conditions')}>
      <View>
        <OutdoorMap
          region={TRAFFIC_REGION}
          showsTraffic
          label={t('traffic_conditions_header')}
          style={styles.map}
        />
        <ImageButton
          source="icEnlarge/icEnlarge"
          width={32}
          height={32}
          aria-label={t('transport_enlarge_map')}
          testID={TEST_IDS.toFromAirportPage.parkingTab.TRAFFIC_CONDITIONS_EXPAND_ICON}
          style={styles.enlarge}
          onPress={enlarge}
        />
      </View>
      <TrafficStatusIndicator condition={condition} />
      <Typography variant="small3">{t('traffic_conditions_disclaimer')}</Typography>
    </TitledSection>
  );
}

/**
 * The map needs a height of its own, and overflow hidden makes the rounded corners cut its
 * content.
 */
const styles = StyleSheet.create({
  map: { height: 200, borderRadius: 8, overflow: 'hidden' },
  enlarge: { position: 'absolute', right: SPACINGS.c10, bottom: SPACINGS.c10 },
});
