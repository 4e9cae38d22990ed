import type { NearbyCarousel } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { ShopSummarySketch } from '@tarvo/core/shops/shopSummaries';
import type { NearbyOption } from './hooks/useNearbyOptions';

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
      defeaultOptionIndex: number;
      nearbyCarousel: NearbyCarousel;
    };
  }
}

const landing = async () => (await import('./screens/ShopAndDineScreen/ShopAndDineScreen')).ShopAndDineScreen;
const favourites = async () => (await import('./screens/MyFavoriteScreen/MyFavoriteScreen')).MyFavoriteScreen;

export const screens: ScreenLoaders = {
  ShopAndDine: landing,
  ShopAndDineScreen: landing,
  ShopScreen: async () => (await import('./screens/ShopScreen/ShopScreen')).ShopScreen,
  ShopDetailScreen: async () =>
    (await import('./screens/ShopDetailScreen/ShopDetailScreen')).ShopDetailScreen,
  ShopAndDineFilterScreen: async () =>
    (await import('./screens/ShopAndDineFilterScreen/ShopAndDineFilterScreen')).ShopAndDineFilterScreen,
  MyFavoriteScreen: favourites,
  MyFavoriteScreenModal: favourites,
  NearbyDetailScreen: async () =>
    (await import('./screens/NearbyDetailScreen/NearbyDetailScreen')).NearbyDetailScreen,
};
