/*
 * Shows the power sockets of a country: a summary with its name and voltages, then one row for
 * each socket type. All of the data arrives in the route params, so the screen loads nothing and
 * has no waiting or error state. The texts around the voltages and types are translated, with the
 * values filled in as arguments.
 */
import { joinVoltages } from '@tarvo/core/domains/flights/travelTips/voltages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SocketPicture } from '../../components/SocketPicture';

export function ElectricalOutletDetailScreen({ route }: ScreenProps<'EletricalOutletDetail'>) {
  const { country, socketTypes, voltages } = route.params;
  const { t } = useSprintfTranslation();
  useHeaderNavigationV2({
    headerTitle: t('power_socket_details_title'),
    headerLeftButtonTestID: TEST_IDS.flightDetailPage.travelTips.SOCKET_GOBACK_ICON,
  });

  // The socket type is also the React key, so the types passed in have to be distinct. The divider
  // is drawn before every row but the first, which puts lines between rows and none at the ends:
  // three types give two dividers, and one type gives none.
  return (
    <PageContainer>
      <View style={styles.summary}>
        <Picture name="icAdapterYellow/socket_yellow" size={64} />
        <Typography variant="header2" style={styles.country}>
          {country}
        </Typography>
        <Typography>{t('flight_details_travel_tips_voltage', joinVoltages(voltages))}</Typography>
      </View>
      {socketTypes.map((type, index) => (
        <Fragment key={type}>
          {index > 0 && <Divider color={COLORS.separatorGray} />}
          <View style={styles.socket}>
            <SocketPicture type={type} size={72} />
            <Typography variant="header4" style={styles.type}>
              {t('flight_details_travel_tips_socket_type', type)}
            </Typography>
          </View>
        </Fragment>
      ))}
    </PageContainer>
  );
}

/**
 * The automatic start margin on the type pushes the text to the far end of its row, away from the
 * picture, and follows the reading direction.
 */
const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: SPACINGS.c08, paddingVertical: SPACINGS.c20 },
  country: { textAlign: 'center' },
  socket: { flexDirection: 'row', alignItems: 'center', padding: SPACINGS.c16 },
  type: { marginStart: 'auto' },
});
