/*
 * Adds the timetable screens and their params to the app's typed route table, and gives each route
 * a loader that imports its screen on demand.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Flights:
      | { type?: 'flight'; refetchOnFocus?: boolean; isFromHome?: boolean; suspended?: boolean }
      | undefined;
    FlightListScreen: { type?: 'flight'; refetchOnFocus?: boolean; showBackBtn?: boolean } | undefined;
    CoachListScreen: { refetchOnFocus?: boolean } | undefined;
    FerryListScreen: { type?: string; refetchOnFocus?: boolean; showBackBtn?: boolean } | undefined;
  }
}

/**
 * The loaders share one import, so the first screen opened brings in the code of the others.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  // Both flight routes show the same component.
  Flights: async () => (await loadScreens()).FlightListScreen,
  FlightListScreen: async () => (await loadScreens()).FlightListScreen,
  CoachListScreen: async () => (await loadScreens()).CoachListScreen,
  FerryListScreen: async () => (await loadScreens()).FerryListScreen,
};
