/*
 * Turns promo codes into coupons or gifts, and receipts into points. Both handlers look up a fixed
 * table, check what was used before, record the use and then credit the member. A bad promo code
 * is an error, while a bad receipt is an ordinary answer with a status.
 */
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { requireMember } from '../identity/caller';
import { COUPONS, type CouponOffer, GIFTS, type GiftOffer } from './catalogue';
import { addPoints, grant } from './holdings';

/** Each works once for each member. */
export const REWARD_CODES = new Map<string, CouponOffer | GiftOffer>([
  ['WELCOME50', COUPONS.cash50],
  ['COFFEE', GIFTS.coffee],
]);

/** The amount that a receipt earns its points on, or why it earns none. */
export const RECEIPTS = new Map<string, number | 'cancelled' | 'expired'>([
  ['R1001', 260],
  ['R1002', 1_180],
  ['R2001', 'cancelled'],
  ['R3001', 'expired'],
]);

/**
 * Promo codes are stored with the member's id, receipts by their own id alone. A code thus works
 * once for each member, but a receipt only once for everybody.
 */
const used = defineState(() => ({ codes: new Set<string>(), receipts: new Set<string>() }));

export const codeOperations: OperationHandlers = {
  issControllerRedeemPromoCode({ headers, body }) {
    const member = requireMember(headers);
    const offer = REWARD_CODES.get(body.promoCode);
    const use = `${member.id}/${body.promoCode}`;
    if (!offer || used().codes.has(use)) throw new ApiFailure(400, 'The code is unknown or was already used');
    used().codes.add(use);
    grant(member, offer);
    return { offerId: offer.id };
  },
  issControllerCreatePurchase({ headers, body: { earnNowId } }) {
    const member = requireMember(headers);
    // An unknown receipt becomes 'failure' and takes the same way out as 'cancelled' and
    // 'expired'.
    const receipt = RECEIPTS.get(earnNowId) ?? 'failure';
    if (typeof receipt !== 'number') return { status: receipt };
    if (used().receipts.has(earnNowId)) return { status: 'registered' };
    used().receipts.add(earnNowId);
    // The amount counts twice, as spending towards the bonus target and as points, one for each
    // dollar: R1001 adds 260 to both.
    member.spending += receipt;
    addPoints(member, receipt);
    return { status: 'success' };
  },
};
