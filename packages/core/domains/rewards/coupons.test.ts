/*
 * Checks coupons from the raw answer through to grouping, sorting, badges and picking, along with
 * gift dates, store offers and receipt codes. Most coupon tests build their input with
 * `couponsOf`, which sends partial entries through the real conversion, so a change to the
 * grouping shows up in the picking tests as well.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { HOUR_MS } from '../../dates/units';
import type { LanguageCode } from '../../language/languages';
import { type CouponListEntry, covertToCouponsFromResponse } from './couponAnswers';
import { getCouponIds, getTotalPrice, picksAmong, withPiecesAdded } from './couponSelection';
import { getEarnNowIdFromBarcode } from './receipts';
import { sortCoupons } from './rewardSorting';
import { getCouponItemStatusTextKey, getGiftExpiryOrUsedDate } from './rewardTexts';
import { filterContents } from './storeOffers';

const offer = { id: 'a', faceValue: 50, name: 'Cash', name_sc: '现金券' };

/**
 * An entry's position serves as its id and asset id unless the piece sets its own, so the expected
 * lists of numbers name positions in the input.
 */
const couponsOf = (pieces: Partial<CouponListEntry>[], language: LanguageCode = 'en') =>
  covertToCouponsFromResponse(
    { offers: pieces.map((piece, id) => ({ id, assetId: id, status: 'Active', offer, ...piece })) },
    language,
  );

// The airport's day begins at 16:00 UTC. The first and third pieces therefore end on the same day
// there, though their UTC dates differ, and the second ends a day later. In the last case the
// fourth piece repeats the ids of the first and adds nothing.
test.each<[string, Partial<CouponListEntry>[], number[][]]>([
  [
    'their last day at the airport',
    [
      { expireDate: '2025-03-04T16:00Z' },
      { expireDate: '2025-03-05T16:00Z' },
      { expireDate: '2025-03-05T15:59Z' },
    ],
    [[0, 2], [1]],
  ],
  ['their moment of use', [5, 6, 5].map((redeemedDate) => ({ status: 'Used', redeemedDate })), [[0, 2], [1]]],
  [
    'status and offer',
    [{}, { status: 'Expired' }, { offer: { ...offer, id: 'b' } }, { id: 0, assetId: 0 }],
    [[0], [1], [2]],
  ],
])('pieces are grouped by %s', (_, pieces, groups) => {
  expect(couponsOf(pieces).map(({ assetIds }) => assetIds)).toEqual(groups);
});

test('texts follow the language, and a missing date sorts as the oldest', () => {
  expect([couponsOf([{}], 'ko')[0]?.name, couponsOf([{}], 'zh-Hans')[0]?.name]).toEqual(['Cash', '现金券']);
  const used = couponsOf([null, 5, 9].map((redeemedDate) => ({ status: 'Used', redeemedDate })));
  expect(sortCoupons(used, 'usedDate').flatMap(({ ids }) => ids)).toEqual([2, 1, 0]);
});

// The limit is 30 days, or 720 hours, and the cases lie two hours to either side of it. The first
// coupon is both new and about to end, which shows that the ending wins.
test.each([
  [718, -1, 'coupon_item_expires_soon'],
  [722, -718, 'coupon_item_new'],
  [722, -722, ''],
])('a coupon that ends in %d hours and began in %d has the badge "%s"', (end, start, badge) => {
  const coupons = couponsOf([
    { expireDate: Date.now() + end * HOUR_MS, assignedDate: Date.now() + start * HOUR_MS },
  ]);
  expect(coupons.map(getCouponItemStatusTextKey)).toEqual([badge]);
});

describe('on a phone where the next day has begun', () => {
  // This zone is 14 hours ahead of UTC, so the gift's end already falls on 6 January there.
  withDeviceZone('Pacific/Kiritimati');

  test('a gift still names its last day at the airport', () => {
    const redemptionEndDate = '2027-01-05T15:59:59Z';
    const gift = { userOfferId: 'a', title: 'Tea', status: 'active', redemptionEndDate } as const;
    expect(getGiftExpiryOrUsedDate(gift)).toBe('05 Jan 2027');
  });
});

test('coupons whose ids read alike when joined are picked apart', () => {
  const other = { ...offer, id: 'b', faceValue: 100 };
  // The ids 1 and 23 read "123" when joined, and so do 12 and 3. One piece of each coupon gives
  // assets 0 and 2, worth 50 + 100.
  const coupons = couponsOf([{ id: 1 }, { id: 23 }, { id: 12, offer: other }, { id: 3, offer: other }]);
  const selection = coupons.reduce((picked, coupon) => withPiecesAdded(picked, coupon, 1), {});
  expect([getCouponIds(selection), getTotalPrice(selection)]).toEqual([[0, 2], 150]);
});

test('picks follow the reloaded coupons, and pieces that are gone are put back', () => {
  const before = couponsOf([{}, {}, {}, { offer: { ...offer, id: 'b' } }]);
  // Asking for 3 pieces takes all three of the first coupon but just 1 of the second, which has no
  // more.
  const picks = before.reduce((picked, coupon) => withPiecesAdded(picked, coupon, 3), {});
  const reloaded = couponsOf([
    { id: 1, assetId: 1 },
    { id: 9, assetId: 9 },
  ]);
  // The first coupon is found again through asset 1, and its 3 picks shrink to the 2 pieces now
  // there. Asset 3 is gone, and its pick with it.
  expect(getCouponIds(picksAmong(reloaded, picks))).toEqual([1, 9]);
});

test('store offers are split by the kind that they declare', () => {
  const offers = ['E-COUPON', ['GIFT'], ['NEW', 'COUPON'], '', undefined].map(
    (offerType, id): StoreOffer => ({
      id: String(id),
      rewardStoreId: 's',
      point: 1,
      offerDetails: { title: '', customData: { offerType } },
    }),
  );
  // "E-COUPON" counts as a coupon because it contains the word, while the empty and missing types
  // land in neither list.
  expect(filterContents(offers)).toEqual({ ecoupon: [offers[0], offers[2]], gift: [offers[1]] });
});

test.each([
  ['https://receipts.example/r/R1001', 'R1001'],
  ['https://receipts.example/r/R1?till=2', 'R1?till=2'],
  ['https://receipts.example/r/', ''],
  ['mailto:someone', ''],
  ['4901234567894', ''],
])('the receipt code %s has the id "%s"', (code, id) => {
  expect(getEarnNowIdFromBarcode(code)).toBe(id);
});
