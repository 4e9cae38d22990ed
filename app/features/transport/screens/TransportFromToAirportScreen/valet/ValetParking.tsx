/*
 * Shows the valet parking tab: service hours, the two handover points, the fees and the notes,
 * with a floating button for booking. One parking info query feeds both the map buttons and the
 * fees, and the page renders without waiting for it. Booking passes through a maintenance gate
 * before it navigates, while the map buttons open the map directly.
 */
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useParkingValetParkingParkingInfoQuery } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { TabPage } from '../../../components/TabPage';
import { useBookingGate } from '../../../hooks/useBookingGate';
import { NotesSection } from './NotesSection';
import { ValetFees } from './ValetFees';

/**
 * Passed with the logged user actions to tell where they came from.
 */
const SOURCE = 'ValetParking';
const IDS = TEST_IDS.toFromAirportPage.valetParkingTab;

/**
 * The field names the property of the parking info that holds the point's map id. "as const" keeps
 * these names literal, so that info can be indexed with them and t accepts the text keys.
 */
const POINTS = [
  {
    name: 'Drop Off',
    text: 'transport_to_and_from_airport_valet_parking_drop_off',
    field: 'dropOffExternalId',
    testID: IDS.DROP_OFF_ICON,
  },
  {
    name: 'Pick Up',
    text: 'transport_to_and_from_airport_valet_parking_pick_up',
    field: 'pickUpExternalId',
    testID: IDS.PICK_UP_ICON,
  },
] as const;

export function ValetParking() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const openMap = useOpenMap();
  // Undefined until an answer arrives, hence the optional chaining wherever it is read.
  const [info] = useParkingValetParkingParkingInfoQuery();
  // Serves twice: isBlocked is awaited on a press, and isChecking drives the button's loading
  // state.
  const gate = useBookingGate(FEATURE_MAINTENANCE_IDS.VALET_PARKING);

  // The gate has to be awaited first. When it reports a block, the function returns before the log
  // entry and the navigation, so the log holds only presses that went on to the booking.
  async function book() {
    if (await gate.isBlocked()) return;
    logUserAction('Pressed "Book Now" button', SOURCE);
    navigation.navigate('GeneralStack', { screen: 'ValetParkingBookingLandingScreen' });
  }

  // Looks up the id at the time of the press, so a press after the query has answered uses the
  // loaded value. Before that, the id falls back to an empty string and openMap is still called,
  // with a list of one entry.
  function showOnMap({ name, field }: (typeof POINTS)[number]) {
    logUserAction(`Pressed "${name}" map button`, SOURCE);
    openMap([info?.[field] ?? '']);
  }

  return (
    <TabPage
      title={t('transport_to_and_from_airport_valet_parking_view_title')}
      floatingButton={{
        children: t('transport_to_and_from_airport_book_valet_parking_button'),
        isLoading: gate.isChecking,
        testID: IDS.BOOK_NOW_BUTTON,
        onPress: book,
      }}
    >
      <Typography role="heading" variant="header3Heavy">
        {t('transport_to_and_from_airport_valet_service_details_title')}
      </Typography>
      <View>
        <Typography variant="small1" style={styles.hours}>
          {t('transport_to_and_from_airport_valet_service_hours')}
        </Typography>
        <Typography variant="small1">{t('transport_to_and_from_airport_valet_parking_period')}</Typography>
        {POINTS.map((point) => (
          <Touchable
            key={point.name}
            testID={point.testID}
            style={styles.point}
            onPress={() => showOnMap(point)}
          >
            <Typography variant="small1" style={styles.fill}>
              {t(point.text)}
            </Typography>
            <Picture name="icLocationLarge/icLocationLarge" size={50} style={styles.pin} />
          </Touchable>
        ))}
      </View>
      <ValetFees serviceFee={info?.valetParkingFee} carWashFee={info?.carWashFee} />
      <Typography role="heading" variant="header3Heavy">
        {t('valet_parking_date_selection_notes')}
      </Typography>
      <NotesSection />
    </TabPage>
  );
}

/**
 * The text's flex of 1 pushes the pin to the end of the row, and the pin's negative end margin
 * then moves it a little beyond that edge, on whichever side the reading direction ends.
 */
const styles = StyleSheet.create({
  hours: { marginBottom: 14 },
  point: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  pin: { marginEnd: -SPACINGS.c08 },
});
