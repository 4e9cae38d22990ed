import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    SettingsScreen: undefined;
  }
}

export const screens: ScreenLoaders = {
  SettingsScreen: async () => (await import('./screens/SettingsScreen/SettingsScreen')).SettingsScreen,
};
