/*
 * Holds the coupons and gifts that members have received, and the history of their points. Each
 * piece refers to its offer and carries its own id, owner and times. Whether it is active, expired
 * or redeemed is never stored: statusOf derives it from those times and the current clock. grant
 * and addPoints are the ways in for the rest of the rewards code.
 */
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { defineState } from '../../frame/state';
import type { Member } from '../identity/members';
import { SAMPLE_MEMBERS } from '../identity/sampleMembers';
import { COUPONS, type CouponOffer, GIFTS, type GiftOffer } from './catalogue';

const VALID_DAYS = 90;

export interface Held<Offer> {
  id: string;
  memberId: string;
  offer: Offer;
  receivedAt: number;
  expiresAt: number;
  usedAt?: number;
  /** Sent by post, so there is no code for the counter. */
  isPosted?: boolean;
}

/**
 * One counter for coupons and gifts, so an id is unique across both. The first piece gets 1001.
 */
const serials = defineState(() => ({ last: 1_000 }));

/**
 * ageInDays dates the piece back, and its expiry with it: an age of 80 leaves 10 days, and an age
 * of 120 means it expired 30 days ago.
 */
function held<Offer>(memberId: string, offer: Offer, ageInDays: number): Held<Offer> {
  serials().last += 1;
  const receivedAt = now() - ageInDays * DAY_MS;
  return {
    id: String(serials().last),
    memberId,
    offer,
    receivedAt,
    expiresAt: receivedAt + VALID_DAYS * DAY_MS,
  };
}

/** Only Mira starts with any. */
export const holdings = defineState((): { coupons: Held<CouponOffer>[]; gifts: Held<GiftOffer>[] } => {
  // Used 12 days ago, which is later than the receipt of the used pieces below, 40 and 30 days
  // ago.
  const usedAt = now() - 12 * DAY_MS;
  // Calls held for each piece, so that each has its own id and can be used separately. more is
  // spread last and overrides what held has set.
  const hers = <Offer>(count: number, offer: Offer, ageInDays: number, more?: Partial<Held<Offer>>) =>
    Array.from({ length: count }, () => ({ ...held(SAMPLE_MEMBERS.mira.id, offer, ageInDays), ...more }));
  return {
    coupons: [
      ...hers(4, COUPONS.cash20, 80),
      ...hers(1, COUPONS.beauty, 3),
      ...hers(2, COUPONS.dining, 40, { usedAt }),
      ...hers(1, COUPONS.cash50, 120),
    ],
    gifts: [
      ...hers(1, GIFTS.coffee, 70),
      ...hers(1, GIFTS.lounge, 5),
      ...hers(1, GIFTS.suitcase, 9, { isPosted: true }),
      ...hers(1, GIFTS.model, 30, { usedAt }),
      ...hers(1, GIFTS.umbrella, 150),
    ],
  };
});

export function grant({ id }: Member, offer: CouponOffer | GiftOffer) {
  if ('faceValue' in offer) holdings().coupons.push(held(id, offer, 0));
  else holdings().gifts.push(held(id, offer, 0));
}

/**
 * Use is checked first, so a redeemed piece stays redeemed after its expiry date. A piece is still
 * active at the exact moment of expiresAt.
 */
export function statusOf({ usedAt, expiresAt }: Held<unknown>) {
  if (usedAt) return 'redeemed';
  return expiresAt < now() ? 'expired' : 'active';
}

export const isoDate = (time: number) => new Date(time).toISOString();

interface PointEntry {
  memberId: string;
  time: number;
  change: number;
}

export const pointHistory = defineState((): PointEntry[] => []);

/**
 * Changes the balance and records it in one step, so the two stay in line. New entries go to the
 * front, which keeps the history newest first.
 */
export function addPoints(member: Member, change: number) {
  member.points += change;
  pointHistory().unshift({ memberId: member.id, time: now(), change });
}
