/*
 * Lists the links to the parking charges, one for each kind of vehicle. The whole list comes from
 * the LINKS table: each entry carries the label of its row, what the charging screen needs and the
 * names for tests and analytics. A press goes through open, which logs it and navigates.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { PARKING_CHARGES_ID } from '@tarvo/core/domains/parking/carParkIds';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { StyleSheet } from 'react-native';
import { transportStyles } from '../../../components/transportStyles';

/**
 * Test ids of this group of links, shared by the entries below.
 */
const IDS = TEST_IDS.toFromAirportPage.parkingTab.ZUMOCarParkCharges;

/**
 * "as const" keeps the literal strings, so that the translation keys and tap names are checked as
 * such and not widened to string. To add a link, add an entry here; its id must be unique because
 * it also serves as the React key.
 */
const LINKS = [
  {
    id: PARKING_CHARGES_ID.PRIVATE_CAR,
    text: 'car_park_availability_private_cars_motorcycles',
    title: 'private_car_park_cost_title',
    note: 'private_car_park_cost_note',
    testID: IDS.PRIVATE_CARS,
    tap: 'parkingChargesPrivateCars',
  },
  {
    id: PARKING_CHARGES_ID.MOTORCYCLES,
    text: 'car_park_availability_motorcycles',
    title: 'motorcycles_car_park_cost_title',
    note: 'motorcycles_car_park_cost_note',
    testID: IDS.MOTORCYCLES,
    tap: 'parkingChargesMotorcycles',
  },
  {
    id: PARKING_CHARGES_ID.TAXI_AND_LGV,
    text: 'car_park_availability_urban_taxi_goods_vehicle',
    title: 'taxi_light_goods_vehicle_car_park_cost_title',
    note: 'taxi_light_goods_vehicle_car_park_cost',
    testID: IDS.URBAN,
    tap: 'parkingChargesUlLGV',
  },
] as const;

export function ChargesLinks() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  // The title and the note travel as translation keys, not as translated text, so
  // ParkingChargingScreen has to translate them itself. The text key is used for the row in this
  // list alone. For motorcycles, the row shows car_park_availability_motorcycles while the next
  // screen receives motorcycles_car_park_cost_title.
  function open({ id, title, note, tap }: (typeof LINKS)[number]) {
    logUserAction(`Pressed parking charges link: "${title}" (${id})`, 'Parking');
    logTap(tap);
    navigation.navigate('GeneralStack', { screen: 'ParkingChargingScreen', params: { id, title, note } });
  }

  // Labels may contain a line break written as a backslash and an n, which becomes a real one
  // before display. numberOfLines caps a label at three lines, and the forward icon keeps its own
  // size next to the filling text.
  return (
    <TitledSection title={t('car_park_availability_car_park_charges')} contentContainerStyle={styles.links}>
      {LINKS.map((link) => (
        <Touchable
          key={link.id}
          testID={link.testID}
          style={[transportStyles.listButton, styles.link]}
          onPress={() => open(link)}
        >
          <Typography variant="button2" numberOfLines={3} style={transportStyles.fill}>
            {t(link.text).replace('\\n', '\n')}
          </Typography>
          <Picture name="icForwardBlue/icForwardBlue" size={36} />
        </Touchable>
      ))}
    </TitledSection>
  );
}

/**
 * These zeros override the spacing of the section content and of the shared list button: the link
 * style comes second in its array, and later entries win.
 */
const styles = StyleSheet.create({ links: { gap: 0 }, link: { paddingHorizontal: 0 } });
