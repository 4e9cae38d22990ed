import type { LoyaltyId } from '@tarvo/platform/loyalty/types';

export const CouponStatus = { Active: 'active', Used: 'used', Expired: 'expired', Other: 'other' } as const;
export type CouponStatus = (typeof CouponStatus)[keyof typeof CouponStatus];

/** The statuses that have a tab. */
export type StatusType = Exclude<CouponStatus, 'other'>;

/** A group of like pieces, shown as one card. */
export interface Coupon {
  ids: LoyaltyId[];
  status: CouponStatus;
  expireDate: Date;
  assignedDate: Date;
  redeemedDate: Date;
  faceValue: number;
  name?: string;
  description?: string;
  termCondition?: string;
  isConditionalOffer: boolean;
  offerId: LoyaltyId;
  /** One for each piece. */
  assetIds: LoyaltyId[];
}

/** With a separator, or the ids 1 and 23 would read like 12 and 3. */
export const couponKey = ({ ids }: Coupon) => ids.join(',');
