/*
 * Sorts store offers into coupons and gifts by their declared type, and tells when one has run
 * out.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { partition } from 'es-toolkit';
import { OfferTypes } from './offerTypes';

const declaredType = ({ offerDetails }: StoreOffer) => offerDetails.customData?.offerType;

/**
 * Works on a text, where part of it may match, and on a list, where a whole item must. An
 * undeclared type counts as a gift here.
 */
export const offerTypeOf = (offer: StoreOffer) =>
  declaredType(offer)?.includes(OfferTypes.Coupon) ? OfferTypes.Coupon : OfferTypes.Gift;

/** An offer that does not say what it is goes into neither list. */
export function filterContents(offers: readonly StoreOffer[] = []) {
  const [ecoupon, gift] = partition(
    offers.filter((offer) => declaredType(offer)?.length),
    (offer) => offerTypeOf(offer) === OfferTypes.Coupon,
  );
  return { ecoupon, gift };
}

/**
 * A missing stock figure parses to NaN, so it does not count as sold out.
 */
export const isOutOfStock = ({ offerDetails }: StoreOffer) =>
  Number.parseInt(String(offerDetails.availableInventoryRemaining), 10) === 0;
