import type { ContentfulCarouselItem } from '@tarvo/api/records';
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/content/ids/featureMaintenance';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '@tarvo/core/content/queries/maintenance';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { Navigation } from '@tarvo/core/navigation/routes';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';

/** Where the home screen's own buttons lead. */
export function useHomeDestinations(navigation: Navigation) {
  const { logButtonClick } = useTrackingHelper();
  const [valetMaintenance, valetQuery] = useMetaContentfulFeatureMaintenanceLazyQuery(
    FEATURE_MAINTENANCE_IDS.VALET_PARKING,
  );
  useOnFocusChange({ onFocus: () => void valetQuery.refetch() });

  function logTap(buttonName: ButtonName, breadcrumb?: string) {
    if (breadcrumb) logUserAction(breadcrumb, 'HomeScreen');
    logButtonClick({ buttonName, firebase: { eventType: 'tap' } });
  }

  return {
    map() {
      logTap('map', 'Pressed Map button');
      navigation.navigate('MapStack');
    },
    inbox() {
      logTap('inbox', 'Pressed Inbox button');
      navigation.navigate('GeneralStack', { screen: 'InboxScreen' });
    },
    more() {
      logTap('more', 'Pressed More button');
      const params = { isValetParkingMaintenanceEnabled: Boolean(valetMaintenance) };
      navigation.navigate('GeneralStack', { screen: 'MoreScreen', params });
    },
    search() {
      logTap('universalSearchInputTap');
      navigation.navigate('GeneralStack', { screen: 'UniversalSearchScreen' });
    },
    scanner() {
      logTap('universalSearchScanTap');
      navigation.navigate('FlightScanScreen');
    },
    carousel(title: string, items: ContentfulCarouselItem[]) {
      navigation.navigate('GeneralStack', { screen: 'CarouselSecondaryScreen', params: { title, items } });
    },
  };
}
