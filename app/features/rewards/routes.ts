import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { OfferType } from '@tarvo/core/rewards/offerTypes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    MyRewardScreen:
      | { tabType?: OfferType; successfulConfirm?: boolean; shouldClearSelected?: boolean }
      | undefined;
    UseRewardCodeScreen: undefined;
    RedeemScreen: { tabType?: OfferType } | undefined;
    RedeemDetailScreen: { offerData: object; userTotalPoints: number };
    RedeemConfirmScreen: { rewardOfferData: object };
    GiftRedeemSuccessScreen: { providerDescription: string; giftTitle: string };
    ScanToEarnPointsScreen: undefined;
    GiftVerificationScreen: { gift: object; onRedeemedSucess(): void };
    CouponTermsAndConditionsScreen: { coupon?: object; offerId?: string };
    CouponRedeemScreen: { info: object; onCompleteRedeem(): void };
  }
}

export const screens: ScreenLoaders = {};
