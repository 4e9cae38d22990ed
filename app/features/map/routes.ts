/*
 * Adds the map screen's parameters to the app's route types and supplies a loader that imports the
 * screen only when called.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { MapRequest } from '@tarvo/platform/indoorMapView/types';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MapScreen: (MapRequest & { isMaintenanceEnabled?: boolean }) | undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  MapScreen: async () => (await import('./screens/MapScreen/MapScreen')).MapScreen,
};
