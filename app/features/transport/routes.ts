/*
 * Registers the transport screens with the app's navigation, once as types and once as loaders.
 * The parameter types are merged into the shared RouteParams, and the loaders fetch each screen's
 * module when they are called. A screen's name has to be the same in both places.
 */
import type { OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import type { GroupSelection, TFilterGroup } from '@tarvo/core/domains/schedules/filterGroups';
import type { TransportTab } from '@tarvo/core/domains/transport/tabs';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * Module augmentation adds these entries to the existing interface, so navigate calls elsewhere
 * are checked against them.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    TransportFromToAirportScreen: { activeTab?: TransportTab } | undefined;
    PublicBusScreen: { tab?: string } | undefined;
    ParkingChargingScreen: { id: string; note: TranslationKey; title: TranslationKey };
    /**
     * Either the whole record, as a list has it, or just the id. The screen must not count on more
     * than the id, nor on getting parameters at all.
     */
    CoachInfoScreen: { coachInfo?: OperatingCoach | { id: string } } | undefined;
    FerryInfoScreen: { ferryInfo?: OperatingFerry | { id: string } } | undefined;
    FilterGroupsScreen: {
      groups: TFilterGroup[];
      /** Without it there is no select-all checkbox. */
      selectAllLabel?: string;
      resetLabel: string;
      noOptionsLabel: string;
      applyFiltersButtonLabel?: string;
      initialSelectedOptions?: GroupSelection;
      /**
       * A function cannot be serialised, so this screen has to be opened from code and not from a
       * link or a restored state.
       */
      onApplyFilters(selected: GroupSelection): void;
      containerStyle?: StyleProp<ViewStyle>;
      contentStyle?: StyleProp<ViewStyle>;
    };
  }
}

/**
 * Each import sits inside its function, so a screen's code is not loaded until navigation needs
 * it.
 */
export const publicScreens: ScreenLoaders = {
  TransportFromToAirportScreen: async () =>
    (await import('./screens/TransportFromToAirportScreen/TransportFromToAirportScreen'))
      .TransportFromToAirportScreen,
  PublicBusScreen: async () => (await import('./screens/PublicBusScreen/PublicBusScreen')).PublicBusScreen,
  ParkingChargingScreen: async () =>
    (await import('./screens/ParkingChargingScreen/ParkingChargingScreen')).ParkingChargingScreen,
  CoachInfoScreen: async () => (await import('./screens/CoachInfoScreen/CoachInfoScreen')).CoachInfoScreen,
  FerryInfoScreen: async () => (await import('./screens/FerryInfoScreen/FerryInfoScreen')).FerryInfoScreen,
  FilterGroupsScreen: async () =>
    (await import('./screens/FilterGroupsScreen/FilterGroupsScreen')).FilterGroupsScreen,
};
