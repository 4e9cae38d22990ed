/*
 * Declares that the settings route takes no parameters and loads its screen's module on demand.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    SettingsScreen: undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  SettingsScreen: async () => (await import('./screens/SettingsScreen/SettingsScreen')).SettingsScreen,
};
