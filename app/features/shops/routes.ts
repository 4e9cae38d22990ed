import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { ShopSummary } from '@tarvo/core/shops/shopSummaries';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ShopAndDine: { scrollToNearby?: boolean } | undefined;
    ShopAndDineScreen: { fromNative?: boolean; scrollToNearby?: boolean } | undefined;
    ShopScreen: { selectedIndex: number; isFocus?: boolean; fromNative?: boolean };
    ShopDetailScreen: { item?: ShopSummary; shopDetail?: { brandId: string }; prevRouteName?: string };
    ShopAndDineFilterScreen: { onFiltered?(): void } | undefined;
    MyFavoriteScreen: { pageTrackingName?: string } | undefined;
    MyFavoriteScreenModal: RouteParams['MyFavoriteScreen'];
    NearbyDetailScreen: { options: object[]; defeaultOptionIndex: number; nearbyCarousel: object };
  }
}

export const screens: ScreenLoaders = {};
