import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MapScreen:
      | { poiIds?: string[]; brandId?: string; poiCategory?: string; isMaintenanceEnabled?: boolean }
      | undefined;
  }
}

export const screens: ScreenLoaders = {};
