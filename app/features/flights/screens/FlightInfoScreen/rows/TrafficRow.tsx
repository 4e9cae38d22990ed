/*
 * Shows the present road traffic as a coloured dot and a word, and opens a map in a modal when
 * pressed. One condition picks both the colour and the text, so the two agree.
 */
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import {
  TRAFFIC_CONDITION_KEYS,
  useTransportGetTrafficRouteStatusesQuery,
} from '@tarvo/core/domains/transport/traffic';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { SolidSquare } from '@tarvo/ui/atoms/SolidSquare';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { IconArrowButton } from '@tarvo/ui/molecules/IconArrowButton';
import { MapModalContent } from '@tarvo/ui/organisms/MapModalContent';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TRAFFIC_CONDITION_COLORS } from '@tarvo/ui/tokens/statusColors';
import { StyleSheet, View } from 'react-native';

export function TrafficRow() {
  const { t } = useSprintfTranslation();
  const { openModal } = useModal();
  const [traffic] = useTransportGetTrafficRouteStatusesQuery();
  // While offline, a condition that the query still holds is ignored, so old traffic isn't shown
  // as current. The hook sits in the test of the ternary and so runs on each render, as React
  // requires.
  const condition = useIsConnected() ? traffic?.condition : undefined;
  // No condition, whether offline, unanswered or absent from the answer, gives dark grey here and
  // '-' below.
  const color = condition ? TRAFFIC_CONDITION_COLORS[condition] : COLORS.darkGray;

  return (
    <IconArrowButton
      icon="icTrafficConditions/icTrafficConditions"
      testID={TEST_IDS.flightDetailPage.underFlightCard.TRAFFIC_CONDITIONS_TAP}
      onPress={() => openModal(<MapModalContent />, { title: t('flight_details_traffic_header') })}
    >
      <Typography variant="small3Gray">{t('flight_details_traffic_status_header')}</Typography>
      <View style={styles.status}>
        <SolidSquare color={color} size={10} style={styles.dot} />
        <Typography variant="body7" numberOfLines={1} style={[styles.text, { color }]}>
          {condition ? t(TRAFFIC_CONDITION_KEYS[condition]) : '-'}
        </Typography>
      </View>
    </IconArrowButton>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06 },
  dot: { borderRadius: 5 },
  text: { flex: 1 },
});
