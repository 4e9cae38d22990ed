/*
 * Shows a country's socket types and voltage, and opens the detail screen when pressed. One socket
 * type gets a large layout with its name as heading; any other number gets a row of small pictures
 * and an arrow.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { SocketPicture } from '../SocketPicture';
import { TravelTipsCard } from './TravelTipsCard';
import { tipStyles } from './tipStyles';

/**
 * Built on the detail route's params, so what remains after removing the two extra props can be
 * passed to that screen as it is.
 */
type ElectricalOutletCardProps = RouteParams['EletricalOutletDetail'] & { onPress?(): void; testID?: string };

export function ElectricalOutletCard({ onPress, testID, ...supply }: ElectricalOutletCardProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  // Undefined for an empty list as well as for several types, so a country without socket data
  // gets the second layout with no pictures in it.
  const onlyType = supply.socketTypes.length === 1 ? supply.socketTypes[0] : undefined;
  const label = <Typography variant="small3">{t('flight_details_travel_tips_socket')}</Typography>;
  // Only the first voltage is shown, and an empty list leaves its place in the text blank.
  const voltage = (
    <Typography variant="small6">
      {t('flight_details_travel_tips_voltage', supply.voltages[0] ?? '')}
    </Typography>
  );

  // The caller's callback runs before the navigation, which lets it log the tap first.
  function openDetails() {
    onPress?.();
    navigation.navigate('GeneralStack', { screen: 'EletricalOutletDetail', params: supply });
  }

  // At most two types fit the row: of A, C and G, the card shows A and C, while the detail screen
  // receives all three. The type is also the React key, so the two shown must differ.
  return (
    <TravelTipsCard
      leftIcon="icAdapterYellow/socket_yellow"
      rightIcon={onlyType ? undefined : 'icArrow/icArrow'}
      onPress={openDetails}
      testID={testID}
    >
      {onlyType ? (
        <>
          {label}
          <Typography variant="header3DarkBlue">
            {t('flight_details_travel_tips_socket_type', onlyType)}
          </Typography>
          <View style={[tipStyles.spread, tipStyles.nextBlock]}>
            <SocketPicture type={onlyType} size={52} />
            {voltage}
          </View>
        </>
      ) : (
        <>
          <View style={tipStyles.spread}>
            {label}
            {voltage}
          </View>
          <View style={[tipStyles.spread, tipStyles.nextBlock]}>
            {supply.socketTypes.slice(0, 2).map((type) => (
              <View key={type} style={styles.socket}>
                <SocketPicture type={type} size={52} />
                <Typography variant="small6">{t('flight_details_travel_tips_socket_type', type)}</Typography>
              </View>
            ))}
          </View>
        </>
      )}
    </TravelTipsCard>
  );
}

const styles = StyleSheet.create({ socket: { flex: 1, alignItems: 'center', gap: SPACINGS.c06 } });
