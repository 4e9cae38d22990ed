/*
 * Registers the content feature's screens with the app's navigation, once for the type checker and
 * once for run time. The module augmentation adds the parameters of each screen to the shared
 * RouteParams, which is what ScreenProps and the navigation calls are typed by. The publicScreens
 * table maps the same names to functions that load the component. A new screen therefore needs an
 * entry in both halves, under the same name.
 */
import type { ArtAndCultureItem, ContentfulCarouselItem } from '@tarvo/api/records';
import type { AccessGuide } from '@tarvo/core/domains/content/accessGuides';
import type { RecommendationItem } from '@tarvo/core/domains/home/recommendations/recommendationItem';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * The top-level imports make this file a module, so the block extends the existing routes module
 * and does not declare a new one. The interface merges with entries declared elsewhere.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    /**
     * The union with undefined lets this screen be opened with no parameters at all, or with an
     * object that leaves the flag out.
     */
    MoreScreen: { isValetParkingMaintenanceEnabled?: boolean } | undefined;
    /**
     * Only pageId is required; the access guide list, for one, opens this screen with nothing
     * else.
     */
    ContentfulPageScreen: {
      pageId: string;
      title?: string;
      previousScreen?: string;
      isMaintenanceEnabled?: boolean;
    };
    ContentfulTncScreen: { id: string; title?: string };
    ContentfulCarouselScreen: { id: string; title?: string };
    ContactUsScreen: undefined;
    CarouselSecondaryScreen: { title: string; items: ContentfulCarouselItem[] };
    HotPickSecondaryScreen: {
      recommendations: RecommendationItem[];
      title: string;
      isMaintenanceEnabled?: boolean;
    };
    ZUMOTipsScreen: undefined;
    AccessGuideCardListingScreen: { type: AccessGuide };
    ArtAndCultureScreen: undefined;
    /**
     * Carries the whole item, so the detail screen shows what it was handed and does no lookup by
     * id. pageTrackingName tells its analytics which list the user came from.
     */
    ArtAndCultureDetailScreen: { item: ArtAndCultureItem; pageTrackingName?: string };
    ArtAndCultureAllProgrammesScreen: { items: ArtAndCultureItem[] };
    MarivoTransferCoachScreen: undefined;
    /**
     * index is zero-based and points into urls, so both must be built from the same list in the
     * same order.
     */
    ImagesBroswerScreen: { urls: string[]; index?: number };
  }
}

/**
 * Each import sits inside a function, so a screen's module is loaded when its loader is called and
 * not when this table is read. The paths stay literal strings because the bundler has to find them
 * at build time. The loader picks the named export, so renaming a component means changing its
 * line here too.
 */
export const publicScreens: ScreenLoaders = {
  MoreScreen: async () => (await import('./screens/MoreScreen/MoreScreen')).MoreScreen,
  ContentfulPageScreen: async () =>
    (await import('./screens/ContentfulPageScreen/ContentfulPageScreen')).ContentfulPageScreen,
  ContentfulTncScreen: async () =>
    (await import('./screens/ContentfulTncScreen/ContentfulTncScreen')).ContentfulTncScreen,
  ContentfulCarouselScreen: async () =>
    (await import('./screens/ContentfulCarouselScreen/ContentfulCarouselScreen')).ContentfulCarouselScreen,
  ContactUsScreen: async () => (await import('./screens/ContactUsScreen/ContactUsScreen')).ContactUsScreen,
  CarouselSecondaryScreen: async () =>
    (await import('./screens/CarouselSecondaryScreen/CarouselSecondaryScreen')).CarouselSecondaryScreen,
  HotPickSecondaryScreen: async () =>
    (await import('./screens/HotPickSecondaryScreen/HotPickSecondaryScreen')).HotPickSecondaryScreen,
  ZUMOTipsScreen: async () => (await import('./screens/ZUMOTipsScreen/ZUMOTipsScreen')).ZUMOTipsScreen,
  AccessGuideCardListingScreen: async () =>
    (await import('./screens/AccessGuideCardListingScreen/AccessGuideCardListingScreen'))
      .AccessGuideCardListingScreen,
  ArtAndCultureScreen: async () =>
    (await import('./screens/ArtAndCultureScreen/ArtAndCultureScreen')).ArtAndCultureScreen,
  ArtAndCultureDetailScreen: async () =>
    (await import('./screens/ArtAndCultureDetailScreen/ArtAndCultureDetailScreen')).ArtAndCultureDetailScreen,
  ArtAndCultureAllProgrammesScreen: async () =>
    (await import('./screens/ArtAndCultureAllProgrammesScreen/ArtAndCultureAllProgrammesScreen'))
      .ArtAndCultureAllProgrammesScreen,
  MarivoTransferCoachScreen: async () =>
    (await import('./screens/MarivoTransferCoachScreen/MarivoTransferCoachScreen')).MarivoTransferCoachScreen,
  ImagesBroswerScreen: async () =>
    (await import('./screens/ImagesBroswerScreen/ImagesBroswerScreen')).ImagesBroswerScreen,
};
