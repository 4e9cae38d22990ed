/*
 * Answers the tier, the point balances, the progress towards the bonus and the wallet passes of a
 * member. Each handler gets its member from requireMember and derives the figures from that
 * member's points and spending at the time of the request, without storing anything. Expiry dates
 * are likewise worked out from the current clock.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { now } from '../../frame/clock';
import { inLanguage, type Translated } from '../../frame/languages';
import type { OperationHandlers } from '../../frame/service';
import { requireMember } from '../identity/caller';
import type { Member } from '../identity/members';

/**
 * Turns points into dollars by plain division, with no rounding: 1,255 points are 125.5 dollars.
 */
export const POINTS_PER_DOLLAR = 10;
/**
 * couponAmount is what outcome is worth at POINTS_PER_DOLLAR, 1,000 / 10 = 100. It is written out
 * here, so a change to one of the three needs the others checked.
 */
export const BONUS = { spendingTarget: 5_000, outcome: 1_000, couponAmount: 100 };

const TIER_NAMES: Record<Member['tier'], Translated> = {
  member: ['Member', '會員', '会员', 'メンバー', '멤버'],
  silver: ['Silver', '銀卡會員', '银卡会员', 'シルバー', '실버'],
  gold: ['Gold', '金卡會員', '金卡会员', 'ゴールド', '골드'],
};

/**
 * Day 0 of a month is the last day of the month before, hence the extra 1. In November, months = 2
 * asks for month index 10 + 2 + 1 = 13, day 0, which is 31 January of the next year. UTC
 * throughout keeps toISOString from shifting the day.
 */
const endOfMonthIn = (months: number) => {
  const today = new Date(now());
  return new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + months + 1, 0))
    .toISOString()
    .slice(0, 10);
};

/** A quarter of the points expires soon, the rest in a year. */
function subPointsOf({ points }: Member) {
  // The second part is the remainder, so the two always add up to the balance: 10 points give 2
  // and 8. With 3 points the first part is 0 and is filtered out, and with none the list is empty.
  const expiringSoon = Math.floor(points / 4);
  return [
    { availableBalance: expiringSoon, expireDate: endOfMonthIn(2) },
    { availableBalance: points - expiringSoon, expireDate: endOfMonthIn(12) },
  ].filter(({ availableBalance }) => availableBalance > 0);
}

/** Unsigned, so only the simulated wallets take it. */
const passOf = ({ id, details, tier }: Member, lang?: LanguageCode) =>
  JSON.stringify({
    organizationName: 'Vairo Rewards',
    serialNumber: id,
    memberName: `${details.firstname} ${details.lastname}`,
    tierName: inLanguage(TIER_NAMES[tier], lang),
  });

export const membershipOperations: OperationHandlers = {
  issControllerGetMemberTier: ({ headers, query }) => ({
    tierName: inLanguage(TIER_NAMES[requireMember(headers).tier], query.lang),
  }),
  issControllerGetMemberBalances({ headers, query }) {
    const member = requireMember(headers, query.memberNumber);
    const totalVLDollar = member.points / POINTS_PER_DOLLAR;
    return { totalPoint: member.points, totalVLDollar, subPoints: subPointsOf(member) };
  },
  issControllerGetMemberRewardsProgress({ headers }) {
    const { spendingTarget, ...bonus } = BONUS;
    // Progress starts again at each multiple of the target. Spending of 12,300 leaves 2,300, which
    // is 46 percent with 2,700 to go, and exactly 5,000 gives 0 percent with 5,000 to go. Rounding
    // down means 100 is never reported.
    const currentAmount = requireMember(headers).spending % spendingTarget;
    const percentage = Math.floor((100 * currentAmount) / spendingTarget);
    const remainingAmount = spendingTarget - currentAmount;
    return {
      progress: { currentAmount, remainingAmount, percentage, ...bonus },
    };
  },
  // Builds its own Response, because the pass must go out under its wallet content type.
  userControllerGenerateMembershipCard: ({ headers, query }) =>
    new Response(passOf(requireMember(headers), query.lang), {
      headers: { 'Content-Type': 'application/vnd.apple.pkpass' },
    }),
  // The same pass text, but as base64url, which needs no escaping inside an address.
  userControllerGenerateGoogleMembershipCard: ({ headers, query }) => ({
    token: Buffer.from(passOf(requireMember(headers), query.lang)).toString('base64url'),
  }),
};
