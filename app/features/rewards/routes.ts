import type { Gift, StoreOffer } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { Coupon } from '@tarvo/core/rewards/coupon';
import type { CouponSelection } from '@tarvo/core/rewards/couponSelection';
import type { OfferType } from '@tarvo/core/rewards/offerTypes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MyRewardScreen:
      | { tabType?: OfferType; successfulConfirm?: boolean; shouldClearSelected?: boolean }
      | undefined;
    UseRewardCodeScreen: undefined;
    RedeemScreen: { tabType?: OfferType } | undefined;
    RedeemDetailScreen: { offerData: StoreOffer; userTotalPoints: number };
    RedeemConfirmScreen: { rewardOfferData: StoreOffer };
    GiftRedeemSuccessScreen: { providerDescription: string; giftTitle: string };
    ScanToEarnPointsScreen: undefined;
    GiftVerificationScreen: { gift: Gift; onRedeemedSucess?(): void };
    CouponTermsAndConditionsScreen: { coupon?: Coupon; offerId?: string | number };
    CouponRedeemScreen: { info: CouponSelection; onCompleteRedeem?(): void };
  }
}

export const screens: ScreenLoaders = {
  MyRewardScreen: async () => (await import('./screens/MyRewardScreen/MyRewardScreen')).MyRewardScreen,
  UseRewardCodeScreen: async () =>
    (await import('./screens/UseRewardCodeScreen/UseRewardCodeScreen')).UseRewardCodeScreen,
  RedeemScreen: async () => (await import('./screens/RedeemScreen/RedeemScreen')).RedeemScreen,
  RedeemDetailScreen: async () =>
    (await import('./screens/RedeemDetailScreen/RedeemDetailScreen')).RedeemDetailScreen,
  RedeemConfirmScreen: async () =>
    (await import('./screens/RedeemConfirmScreen/RedeemConfirmScreen')).RedeemConfirmScreen,
  GiftRedeemSuccessScreen: async () =>
    (await import('./screens/GiftRedeemSuccessScreen/GiftRedeemSuccessScreen')).GiftRedeemSuccessScreen,
  ScanToEarnPointsScreen: async () =>
    (await import('./screens/ScanToEarnPointsScreen/ScanToEarnPointsScreen')).ScanToEarnPointsScreen,
  GiftVerificationScreen: async () =>
    (await import('./screens/GiftVerificationScreen/GiftVerificationScreen')).GiftVerificationScreen,
  CouponTermsAndConditionsScreen: async () =>
    (await import('./screens/CouponTermsAndConditionsScreen/CouponTermsAndConditionsScreen'))
      .CouponTermsAndConditionsScreen,
  CouponRedeemScreen: async () =>
    (await import('./screens/CouponRedeemScreen/CouponRedeemScreen')).CouponRedeemScreen,
};
