/*
 * Hosts the four ways to and from the airport behind a row of tabs. The active tab is local state,
 * seeded from the route and changed by TransportHeaderView through selectTab, and it decides which
 * page is mounted and which page name goes to analytics. The traffic status is queried here and
 * passed down to the local transport and parking pages, so it outlives a change of tab. Valet
 * maintenance only affects the tab row.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { TRANSPORT_FROM_TO_TABS, type TransportTab } from '@tarvo/core/domains/transport/tabs';
import { useTransportGetTrafficRouteStatusesQuery } from '@tarvo/core/domains/transport/traffic';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocalTransportFromToAirport } from './LocalTransportFromToAirport';
import { MainlandAndMacauTransport } from './MainlandAndMacauTransport';
import { Parking } from './parking/Parking';
import { TransportHeaderView } from './TransportHeaderView';
import { TABS } from './tabTable';
import { ValetParking } from './valet/ValetParking';

const IDS = TEST_IDS.toFromAirportPage.landingPage;
const { AIRPORT_TRANSPORT, MAINLAND_TRANSPORT, PARKING, VALET } = TRANSPORT_FROM_TO_TABS;

export function TransportFromToAirportScreen({ route }: ScreenProps<'TransportFromToAirportScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // The route parameter counts only for the first render. Later changes of tab live in this state
  // and are not written back to the route.
  const [activeTab, setActiveTab] = useState(route.params?.activeTab || AIRPORT_TRANSPORT);
  // Both pages that receive this must cope with a missing value, since they can be mounted before
  // the answer arrives.
  const [traffic] = useTransportGetTrafficRouteStatusesQuery();
  // The hook's second value is reduced to a boolean below. When set, it hides the valet tile but
  // does not change activeTab.
  const [, valetMaintenance] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.VALET_PARKING);

  // The name is looked up in the same table that draws the tabs, so a tab's label and its page
  // name stay together. An id that is not in the table gives undefined.
  useLogPageEvent({
    pageName: TABS.find(({ id }) => id === activeTab)?.pageName,
    firebase: { eventType: 'screen' },
  });
  useHeaderNavigationV2({
    headerTitle: t('transport_to_or_from_airport_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.LOCAL_TRANSPORT_FAQ,
    infoButtonFirebaseTrackingName: 'toFromAirportInfo',
    infoButtonTestID: IDS.FAQ_ICON,
    // The close tap is logged before goBack, while this screen is still the current one.
    onHeaderLeftButtonPress() {
      logTap('transportFromToAirportClose');
      navigation.goBack();
    },
  });

  function selectTab(tab: TransportTab) {
    logUserAction(`Pressed tab: "${tab}"`, 'TransportFromToAirportScreen');
    setActiveTab(tab);
  }

  // Just the page of the active tab is mounted. Switching away unmounts it, so state inside a
  // page, such as the time kept by Parking, starts afresh on return.
  return (
    <View style={styles.screen} testID={IDS.PAGE_VIEW}>
      <TransportHeaderView
        activeTab={activeTab}
        isValetParkingMaintenanceEnabled={Boolean(valetMaintenance)}
        style={styles.tabs}
        onTabPress={selectTab}
      />
      {activeTab === AIRPORT_TRANSPORT && <LocalTransportFromToAirport trafficRouteStatuses={traffic} />}
      {activeTab === MAINLAND_TRANSPORT && <MainlandAndMacauTransport />}
      {activeTab === PARKING && <Parking trafficRouteStatuses={traffic} />}
      {activeTab === VALET && <ValetParking />}
    </View>
  );
}

/**
 * The specific paddingBottom takes precedence over padding, so the tab row has c10 on three sides
 * and c05 below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  tabs: { padding: SPACINGS.c10, paddingBottom: SPACINGS.c05 },
});
