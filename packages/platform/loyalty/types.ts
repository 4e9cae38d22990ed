export type LoyaltyId = string | number;

/** The message of a failure that is worth trying again: no answer came, or nobody scanned the code in time. */
export const LOYALTY_SDK_ERROR = 'loyaltySDKError';

/** The service that holds members' e-coupons. The list and the confirmations are JSON text. */
export interface LoyaltyPort {
  getCouponList(accessToken: string | undefined): Promise<string>;
  /** The address of the picture that the till scans. */
  getCouponQRCode(memberId: string, assetIds: LoyaltyId[]): Promise<string>;
  /** Waits for the till. It never settles at once, so a caller may ask again without a pause. */
  getCouponBurnConfirmations(
    accessToken: string,
    assetIds: LoyaltyId[],
    signal?: AbortSignal,
  ): Promise<string>;
  acceptCouponBurn(accessToken: string, transactionId: LoyaltyId): Promise<unknown>;
}
