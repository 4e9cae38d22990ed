import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    CoachListScreen: { refetchOnFocus?: boolean } | undefined;
    FerryListScreen: { type?: string; refetchOnFocus?: boolean; showBackBtn?: boolean } | undefined;
  }
}

export const screens: ScreenLoaders = {};
