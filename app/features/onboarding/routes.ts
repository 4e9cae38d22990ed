import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    /** `onAccept` answers true when the caller takes care of what follows. */
    PersonaliseJourneyScreen: { onAccept?: () => boolean } | undefined;
  }
}

export const publicScreens: ScreenLoaders = {
  PersonaliseJourneyScreen: async () =>
    (await import('./screens/PersonaliseJourneyScreen/PersonaliseJourneyScreen')).PersonaliseJourneyScreen,
};
