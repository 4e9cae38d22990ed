import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MoreScreen: { isValetParkingMaintenanceEnabled?: boolean } | undefined;
    ContentfulPageScreen: {
      pageId: string;
      title?: string;
      previousScreen?: string;
      isMaintenanceEnabled?: boolean;
    };
    ContentfulTncScreen: { id: string; title?: string };
    ContentfulCarouselScreen: { id: string; title?: string };
    ContactUsScreen: undefined;
    CarouselSecondaryScreen: { title: string; items: object[] };
    HotPickSecondaryScreen: { recommendations: object[]; title: string; isMaintenanceEnabled?: boolean };
    ZUMOTipsScreen: undefined;
    AccessGuideCardListingScreen: { type: string };
    ArtAndCultureScreen: undefined;
    ArtAndCultureDetailScreen: { item: object; pageTrackingName?: string };
    ArtAndCultureAllProgrammesScreen: { items: object[] };
    MarivoTransferCoachScreen: undefined;
    ImagesBroswerScreen: { urls: string[]; index?: number };
  }
}

export const screens: ScreenLoaders = {
  ImagesBroswerScreen: async () =>
    (await import('./screens/ImagesBroswerScreen/ImagesBroswerScreen')).ImagesBroswerScreen,
};
