/**
 * The two kinds of store offer, as values and as a type.
 */
export const OfferTypes = { Coupon: 'COUPON', Gift: 'GIFT' } as const;

export type OfferType = (typeof OfferTypes)[keyof typeof OfferTypes];
