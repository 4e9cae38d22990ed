/*
 * Adds the parameter types of two routes to the shared route map and loads the home screen on
 * demand.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Home: { scrollToTop?: boolean } | undefined;
    QVX: undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  Home: async () => (await import('./screens/HomeScreen/HomeScreen')).HomeScreen,
};
