import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    CoachListScreen: { refetchOnFocus?: boolean } | undefined;
    FerryListScreen: { type?: string; refetchOnFocus?: boolean; showBackBtn?: boolean } | undefined;
  }
}

export const screens: ScreenLoaders = {
  CoachListScreen: async () => (await import('./screens/CoachListScreen/CoachListScreen')).CoachListScreen,
  FerryListScreen: async () => (await import('./screens/FerryListScreen/FerryListScreen')).FerryListScreen,
};
