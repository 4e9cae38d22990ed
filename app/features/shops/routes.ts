/*
 * Declares the parameters of the shop routes and ties each route name to a loader for its screen.
 * The loaders share one dynamic import, so screen code is fetched when a route is first needed and
 * not when this module is read. The favourites routes are exported apart from the others.
 */
import type { NearbyCarousel } from '@tarvo/api/records';
import type { ShopSummarySketch } from '@tarvo/core/domains/shops/shopSummaries';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { NearbyOption } from './hooks/useNearbyOptions';

/**
 * Merges into the shared RouteParams interface, which lets useLeaveLanding check the params of a
 * push by type.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ShopAndDine: RouteParams['ShopAndDineScreen'];
    /** `fromNative`: opened over the indoor map, where the screens that follow open too. */
    ShopAndDineScreen: { fromNative?: boolean; scrollToNearby?: boolean } | undefined;
    ShopScreen: { selectedIndex?: number; isFocus?: boolean; fromNative?: boolean } | undefined;
    ShopDetailScreen:
      | { item?: ShopSummarySketch; shopDetail?: { brandId: string }; prevRouteName?: string }
      | undefined;
    ShopAndDineFilterScreen: { onFiltered?(): void } | undefined;
    MyFavoriteScreen: { pageTrackingName?: string } | undefined;
    MyFavoriteScreenModal: RouteParams['MyFavoriteScreen'];
    NearbyDetailScreen: {
      options: NearbyOption[];
      /**
       * A position in options, so both must come from the same list.
       */
      defeaultOptionIndex: number;
      nearbyCarousel: NearbyCarousel;
    };
  }
}

/**
 * The module is cached after the first call, so the first screen opened brings in the code of them
 * all.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  ShopAndDine: async () => (await loadScreens()).ShopAndDineScreen,
  ShopAndDineScreen: async () => (await loadScreens()).ShopAndDineScreen,
  ShopScreen: async () => (await loadScreens()).ShopScreen,
  ShopDetailScreen: async () => (await loadScreens()).ShopDetailScreen,
  ShopAndDineFilterScreen: async () => (await loadScreens()).ShopAndDineFilterScreen,
  NearbyDetailScreen: async () => (await loadScreens()).NearbyDetailScreen,
};

/**
 * Both names open the same component.
 */
export const memberScreens: ScreenLoaders = {
  MyFavoriteScreen: async () => (await loadScreens()).MyFavoriteScreen,
  MyFavoriteScreenModal: async () => (await loadScreens()).MyFavoriteScreen,
};
