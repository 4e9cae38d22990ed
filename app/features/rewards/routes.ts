/*
 * Declares the parameters that the reward screens take and tells the navigator how to load them.
 * The parameter types are merged into the core navigation module, so core can check these routes
 * without importing this feature. The loaders share one dynamic import.
 */
import type { Gift, StoreOffer } from '@tarvo/api/records';
import type { Coupon } from '@tarvo/core/domains/rewards/coupon';
import type { CouponSelection } from '@tarvo/core/domains/rewards/couponSelection';
import type { OfferType } from '@tarvo/core/domains/rewards/offerTypes';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * A route that includes undefined can be opened without parameters. Some routes carry callbacks,
 * which live in memory and would not survive being serialized.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MyRewardScreen:
      | { tabType?: OfferType; successfulConfirm?: boolean; shouldClearSelected?: boolean }
      | undefined;
    UseRewardCodeScreen: undefined;
    RedeemScreen: { tabType?: OfferType } | undefined;
    RedeemDetailScreen: { offerData: StoreOffer; userTotalPoints?: number };
    RedeemConfirmScreen: { rewardOfferData: StoreOffer };
    GiftRedeemSuccessScreen: { providerDescription: string; giftTitle: string };
    ScanToEarnPointsScreen: undefined;
    GiftVerificationScreen: { gift: Gift; onRedeemedSucess?(): void };
    /**
     * Takes either the coupon itself or an offer id with which the screen looks one up.
     */
    CouponTermsAndConditionsScreen: { coupon?: Coupon; offerId?: string | number };
    CouponRedeemScreen: { info: CouponSelection; onCompleteRedeem?(): void };
  }
}

/**
 * The module is evaluated once; later calls get the same loaded module, so opening a second reward
 * screen does not load it again.
 */
const loadScreens = () => import('./screens');

export const memberScreens: ScreenLoaders = {
  MyRewardScreen: async () => (await loadScreens()).MyRewardScreen,
  UseRewardCodeScreen: async () => (await loadScreens()).UseRewardCodeScreen,
  RedeemScreen: async () => (await loadScreens()).RedeemScreen,
  RedeemDetailScreen: async () => (await loadScreens()).RedeemDetailScreen,
  RedeemConfirmScreen: async () => (await loadScreens()).RedeemConfirmScreen,
  GiftRedeemSuccessScreen: async () => (await loadScreens()).GiftRedeemSuccessScreen,
  ScanToEarnPointsScreen: async () => (await loadScreens()).ScanToEarnPointsScreen,
  GiftVerificationScreen: async () => (await loadScreens()).GiftVerificationScreen,
  CouponTermsAndConditionsScreen: async () => (await loadScreens()).CouponTermsAndConditionsScreen,
  CouponRedeemScreen: async () => (await loadScreens()).CouponRedeemScreen,
};
