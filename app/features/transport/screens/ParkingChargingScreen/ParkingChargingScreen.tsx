/*
 * Shows the parking charges of one vehicle class, picked by the route parameter id. That id
 * selects both the static layout and the amounts inside the content config, and costEntriesOf
 * joins the two into the entries that CarParkCostList draws. The list sits inside Answered, which
 * follows the config query, while the note and the payment section are rendered outside it. A
 * second remote record supplies a notice for a single car park, fetched again when the screen
 * mounts.
 */
import { CONFIG_IDS } from '@tarvo/core/domains/content/ids/configs';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { useMetaContentfulConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { PARKING_CHARGES_DATA_KEY } from '@tarvo/core/domains/parking/carParkIds';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TransportToAndFromAirportBasePage } from '../../components/TransportToAndFromAirportBasePage';
import { useIsCarPark3Enabled } from '../../hooks/useIsCarPark3Enabled';
import { CarParkCostList } from './CarParkCostList';
import { type CarParkCostEntry, costEntriesOf } from './costEntries';

/**
 * Each name serves as both the picture name and the React key, so an entry must not appear twice.
 * The const assertion keeps the names as literal types instead of widening them to string.
 */
const CARD_LOGOS = [
  'visaLogo/visaLogo',
  'mastercardLogo/mastercardLogo',
  'unionPayLogo/unionPayLogo',
  'octopusCardLogo/octopusCardLogo',
  'AMEXLogo/AMEXLogo',
] as const;

/**
 * Gives the text of the notice, or an empty or undefined value when the record has none, which the
 * caller treats as no notice.
 */
function useCarPark4Announcement() {
  const [, record, { refetch }] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.CAR_PARK_4_ANNOUNCEMENT);
  // The void operator matters here: React takes whatever an effect returns as its cleanup, so the
  // result of refetch must not be returned.
  useEffect(() => void refetch(), [refetch]);
  // An empty short description also falls through to the long one, which ?? would not allow.
  return record?.maintenanceDescription || record?.longMaintenanceDescription;
}

export function ParkingChargingScreen({ route }: ScreenProps<'ParkingChargingScreen'>) {
  const { id, title, note } = route.params;
  const { t } = useSprintfTranslation();
  const openMap = useOpenMap();
  const [contentStyle] = usePageContainerFloatingButtonLayout();
  const [config, query] = useMetaContentfulConfigQuery(CONFIG_IDS.PARKING_CHARGES);
  // Only the first parkingCharges element is read. Until the config arrives the rows are
  // undefined, and costEntriesOf still returns the car parks, with undefined prices. The hook in
  // the last argument runs on every render and must not move behind a condition.
  const carParks = costEntriesOf(id, config?.json?.parkingCharges?.[0]?.[id], useIsCarPark3Enabled());
  const announcement = useCarPark4Announcement();
  useHeaderNavigationV2({ headerTitle: t(title) });

  function showOnMap(mapId: string) {
    logUserAction('Pressed map button', 'ParkingChargingScreen');
    openMap([mapId]);
  }

  // The match is on the outdoor row of car park 4. Motorcycles use the indoor row of the same car
  // park, so their page shows no notice.
  function renderAnnouncement({ rowId }: CarParkCostEntry) {
    if (!announcement || rowId !== PARKING_CHARGES_DATA_KEY.carpark4Outdoor) return null;
    return (
      <Announcement visible isVerticalLineVisible={false} containerStyle={styles.announcement}>
        {announcement}
      </Announcement>
    );
  }

  return (
    <TransportToAndFromAirportBasePage
      style={styles.page}
      contentContainerStyle={contentStyle}
      testID={TEST_IDS.parkingPage.transportToAndFromAirportBasePage.SCROLL_VIEW}
    >
      <Answered by={[query]}>
        <CarParkCostList
          carParks={carParks}
          onMapButtonPress={showOnMap}
          renderAnnouncement={renderAnnouncement}
        />
      </Answered>
      <Typography style={styles.paragraph}>{t(note)}</Typography>
      <TitledSection title={t('private_car_park_cost_automated_payment_header')}>
        <View style={styles.logos}>
          {CARD_LOGOS.map((logo) => (
            <Picture key={logo} name={logo} width={49} />
          ))}
        </View>
        <Typography style={styles.paragraph}>{t('private_car_park_cost_automated_payment_body')}</Typography>
      </TitledSection>
    </TransportToAndFromAirportBasePage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.white },
  announcement: { paddingTop: SPACINGS.c10 },
  paragraph: { marginRight: SPACINGS.c20 },
  logos: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
});
