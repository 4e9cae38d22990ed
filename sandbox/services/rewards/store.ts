/*
 * Runs the points store: lists offers from a shared shelf, trades points for them, lists a
 * member's gifts and collects one. Redeeming lowers the shelf's stock, charges the points and
 * calls grant, while the history and collection handlers work on the member's gifts in the
 * holdings. Every handler starts by resolving the member from the headers.
 */
import type { Gift, LanguageCode, OfferSortOption, StoreOffer } from '@tarvo/api/records';
import { sortBy } from 'es-toolkit';
import { ApiFailure } from '../../frame/envelope';
import { inLanguage } from '../../frame/languages';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { picture } from '../../pictures/addresses';
import { requireMember } from '../identity/caller';
import {
  COUPON_DESCRIPTION,
  COUPONS,
  type CouponOffer,
  GIFT_DESCRIPTION,
  GIFT_PASSCODE,
  GIFTS,
  type GiftOffer,
} from './catalogue';
import { addPoints, grant, type Held, holdings, isoDate, statusOf } from './holdings';
import { spend } from './spending';

type Offer = CouponOffer | GiftOffer;

const STORE_ID = 'vairo-store';

/**
 * Cloned because redeeming lowers an offer's stock in place; without the copy the catalogue's own
 * objects would change too.
 */
const shelf = defineState((): Offer[] =>
  structuredClone([...Object.values(COUPONS), ...Object.values(GIFTS)]),
);

const ORDERS: Record<OfferSortOption, (offers: Offer[]) => Offer[]> = {
  // Hands back the shelf's own array, which pageOf then slices without altering.
  recommended: (offers) => offers,
  requiredPointsAscending: (offers) => sortBy(offers, ['points']),
  requiredPointsDescending: (offers) => sortBy(offers, ['points']).reverse(),
  // Copied first, since reverse works in place and would turn the shelf itself round on every
  // request.
  newArrivals: (offers) => [...offers].reverse(),
};

const pictureOf = ({ subject, id }: Offer) => `http:${picture(subject, id, 'square')}`;

/**
 * Pages count from 1: page 2 of size 10 takes indexes 10 to 19, and a page past the end is empty.
 */
const pageOf = <Item>(items: Item[], { page = 1, size = 100 }) => items.slice((page - 1) * size, page * size);

function storeOfferOf(offer: Offer, lang?: LanguageCode): StoreOffer {
  const isCoupon = 'faceValue' in offer;
  return {
    id: offer.id,
    rewardStoreId: STORE_ID,
    point: offer.points,
    offerDetails: {
      title: inLanguage(offer.name, lang),
      description: inLanguage(isCoupon ? COUPON_DESCRIPTION : GIFT_DESCRIPTION, lang),
      media: { uri: pictureOf(offer) },
      availableInventoryRemaining: String(offer.stock),
      customData: { offerType: isCoupon ? 'COUPON' : 'GIFT', offerCardDesc: inLanguage(offer.line, lang) },
    },
  };
}

const giftOf = (gift: Held<GiftOffer>, lang?: LanguageCode): Gift => ({
  userOfferId: gift.id,
  passcode: gift.isPosted ? null : GIFT_PASSCODE,
  title: inLanguage(gift.offer.name, lang),
  providerDescription: inLanguage(gift.offer.line, lang),
  offerCardDescription: inLanguage(gift.offer.line, lang),
  offerPopupDescription: inLanguage(gift.offer.place, lang),
  mediaUri: pictureOf(gift.offer),
  status: statusOf(gift),
  acquireDate: isoDate(gift.receivedAt),
  redemptionStartDate: isoDate(gift.receivedAt),
  redemptionEndDate: isoDate(gift.expiresAt),
  redeemedDate: gift.usedAt ? isoDate(gift.usedAt) : null,
});

function giftsOf(headers: Headers) {
  const { id } = requireMember(headers);
  return holdings().gifts.filter(({ memberId }) => memberId === id);
}

export const storeOperations: OperationHandlers = {
  issControllerGetMemberStoresOffer({ headers, query }) {
    // Called for its check alone; the listing does not depend on who the member is.
    requireMember(headers, query.memberNumber);
    const offers = pageOf(ORDERS[query.sortOption ?? 'recommended'](shelf()), query);
    return { content: offers.map((offer) => storeOfferOf(offer, query.lang)) };
  },
  issControllerRedeemMemberStoresOffer({ headers, body }) {
    const member = requireMember(headers);
    const offer = shelf().find(({ id }) => id === body.rewardOfferId);
    if (!offer || body.rewardStoreId !== STORE_ID) throw new ApiFailure(404, 'There is no such offer');
    // Both refusals come before any change, so a refused request leaves stock and points as they
    // were. Points are checked first: 50 points against a price of 100 gives insufficient_points
    // even when the stock is 0.
    if (member.points < offer.points) return { status: 'insufficient_points' };
    if (offer.stock === 0) return { status: 'out_of_stock' };
    offer.stock -= 1;
    addPoints(member, -offer.points);
    grant(member, offer);
    return { status: 'success' };
  },
  issControllerGetMemberRewardsHistory({ headers, query }) {
    // Filtering comes before paging, so a page is filled with matching gifts only.
    const gifts = giftsOf(headers).filter((gift) => !query.status || statusOf(gift) === query.status);
    return { content: pageOf(gifts, query).map((gift) => giftOf(gift, query.lang)) };
  },
  issControllerManualRedeemPromoCode({ headers, body }) {
    const gift = giftsOf(headers).find(({ id }) => id === body.userOfferId);
    // The search covers the caller's own gifts, so another member's gift gets the same 400 as one
    // that is no longer active.
    if (!gift || statusOf(gift) !== 'active') throw new ApiFailure(400, 'The gift cannot be collected');
    spend([gift]);
  },
};
