import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { TransportTab } from '@tarvo/core/transport/tabs';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    TransportFromToAirportScreen: { activeTab?: TransportTab } | undefined;
    PublicBusScreen: { tab?: string } | undefined;
    ParkingChargingScreen: { id: string; parkingChargesConfigData?: object; note?: string; title?: string };
    CoachInfoScreen: { coachInfo: { id: string } };
    FerryInfoScreen: { ferryInfo: { id: string } };
    FilterGroupsScreen: {
      groups: object[];
      selectAllLabel: string;
      resetLabel: string;
      noOptionsLabel: string;
      applyFiltersButtonLabel: string;
      initialSelectedOptions?: object;
      onApplyFilters(selected: object): void;
    };
  }
}

export const screens: ScreenLoaders = {};
