/*
 * Builds the handlers for the buttons and carousels of the home screen: most log the press and
 * then navigate through the navigation object they are given, so that the caller decides how it is
 * throttled. The state of valet parking maintenance is fetched ahead, because the More screen
 * receives it as a parameter at the moment of the press.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from '@tarvo/core/domains/content/queries/maintenance';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { Navigation } from '@tarvo/core/navigation/routes';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';

/** Where the home screen's own buttons lead. */
export function useHomeDestinations(navigation: Navigation) {
  const logTap = useLogTap();
  // A lazy query waits to be told, and the focus handler below does that.
  const [valetMaintenance, valetQuery] = useMetaContentfulFeatureMaintenanceLazyQuery(
    FEATURE_MAINTENANCE_IDS.VALET_PARKING,
  );
  // Asks again at each focus, so that a maintenance switched on in the meantime is known before
  // More is pressed.
  useOnFocusChange({ onFocus: () => void valetQuery.refetch() });

  return {
    map() {
      logUserAction('Pressed Map button', 'HomeScreen');
      logTap('map');
      navigation.navigate('MapStack');
    },
    inbox() {
      logUserAction('Pressed Inbox button', 'HomeScreen');
      logTap('inbox');
      navigation.navigate('GeneralStack', { screen: 'InboxScreen' });
    },
    more() {
      logUserAction('Pressed More button', 'HomeScreen');
      logTap('more');
      // Until the query has answered, the value is undefined and the parameter becomes false, so
      // the button does not wait for the network.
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
