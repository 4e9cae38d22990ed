/*
 * Builds the parking tab: announcement, free spaces, charges, conditions of use and nearby
 * traffic, with a floating button for booking. The car park query feeds the announcement and the
 * tables, and the remaining sections are rendered without waiting for it. Booking first passes a
 * maintenance gate and navigates only if that lets it through.
 */
import type { TrafficRouteStatuses } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { useGoogleMapAvailability } from '@tarvo/core/domains/map/outdoor/GoogleMapAvailabilityProvider';
import { useParkingGetCarParkInfoQuery } from '@tarvo/core/domains/parking/carParkQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabPage } from '../../../components/TabPage';
import { useBookingGate } from '../../../hooks/useBookingGate';
import { Availability } from './Availability';
import { ChargesLinks } from './ChargesLinks';
import { NearbyTraffic } from './NearbyTraffic';
import { SpecialAnnouncement } from './SpecialAnnouncement';

/**
 * The traffic comes from the parent and may be undefined or null; the optional chaining below
 * covers both.
 */
export function Parking({ trafficRouteStatuses }: { trafficRouteStatuses?: TrafficRouteStatuses | null }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const { isGoogleMapAvailable } = useGoogleMapAvailability();
  const [info, { isFetching }] = useParkingGetCarParkInfoQuery();
  // The placeholder is shown only when there is nothing to show yet. During a refetch the old info
  // stays on screen. The hook is called before the test of info, so it runs on every render, as
  // React requires.
  const isAwaited = useIsWorthWaiting(isFetching) && !info;
  // Date.now is passed as a function, so React calls it once on mounting. The announcement keeps
  // that time through later renders.
  const [shownAt] = useState(Date.now);
  const gate = useBookingGate(FEATURE_MAINTENANCE_IDS.CAR_PARK_BOOKING);

  // Order matters here: the gate is awaited first, so parkingBook is logged only for a press that
  // really goes on to the booking screen. The button shows its loading state through
  // gate.isChecking meanwhile.
  async function book() {
    logUserAction('Pressed "Book Parking" button', 'Parking');
    // Runs when the maintenance dialog is closed with its button, and logs that tap.
    const onPress = () => logTap('carMaintenanceCard');
    if (await gate.isBlocked([{ text: t('close_button'), style: 'cancel', onPress }])) return;
    logTap('parkingBook');
    navigation.navigate('GeneralStack', { screen: 'ParkingBookingLandingScreen' });
  }

  // The ternary around the announcement yields null for an empty message. With && the empty string
  // itself would be rendered outside a text element, which React Native does not accept. The
  // traffic section depends on Google Maps being available, because its map needs it.
  return (
    <TabPage
      title={t('car_park_availability_title')}
      floatingButton={{
        children: t('car_park_availability_car_park_booking_payment_button'),
        isLoading: gate.isChecking,
        testID: TEST_IDS.toFromAirportPage.parkingTab.BOOK_PARKING_BUTTON,
        onPress: book,
      }}
    >
      {info?.announcementMessage ? (
        <SpecialAnnouncement html={info.announcementMessage} timestamp={shownAt} />
      ) : null}
      {isAwaited && <LoadingContainer isLoading style={styles.awaited} />}
      {info && <Availability info={info} />}
      <ChargesLinks />
      <TitledSection title={t('car_park_availability_conditions_of_use')}>
        <Typography variant="body1">{t('car_park_availability_conditions_description')}</Typography>
      </TitledSection>
      {isGoogleMapAvailable && <NearbyTraffic condition={trafficRouteStatuses?.condition} />}
    </TabPage>
  );
}

const styles = StyleSheet.create({
  // As high as the tables, which would push the links below away from under a finger.
  awaited: { height: 760, justifyContent: 'flex-start' },
});
