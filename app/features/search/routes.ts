/*
 * Registers the search screen as a route without parameters and imports its module only when the
 * loader runs.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    UniversalSearchScreen: undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  UniversalSearchScreen: async () =>
    (await import('./screens/UniversalSearchScreen/UniversalSearchScreen')).UniversalSearchScreen,
};
