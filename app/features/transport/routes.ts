import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { GroupSelection, TFilterGroup } from '@tarvo/core/transport/filterGroups';
import type { TransportTab } from '@tarvo/core/transport/tabs';
import type { StyleProp, ViewStyle } from 'react-native';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    TransportFromToAirportScreen: { activeTab?: TransportTab } | undefined;
    PublicBusScreen: { tab?: string } | undefined;
    ParkingChargingScreen: { id: string; parkingChargesConfigData?: object; note?: string; title?: string };
    CoachInfoScreen: { coachInfo: { id: string } };
    FerryInfoScreen: { ferryInfo: { id: string } };
    FilterGroupsScreen: {
      groups: TFilterGroup[];
      /** Without it there is no select-all checkbox. */
      selectAllLabel?: string;
      resetLabel: string;
      noOptionsLabel: string;
      applyFiltersButtonLabel?: string;
      initialSelectedOptions?: GroupSelection;
      onApplyFilters(selected: GroupSelection): void;
      containerStyle?: StyleProp<ViewStyle>;
      contentStyle?: StyleProp<ViewStyle>;
    };
  }
}

export const screens: ScreenLoaders = {
  FilterGroupsScreen: async () =>
    (await import('./screens/FilterGroupsScreen/FilterGroupsScreen')).FilterGroupsScreen,
};
