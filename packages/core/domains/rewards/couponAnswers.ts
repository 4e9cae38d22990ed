/*
 * Turns the loyalty service's answer into the coupons that a list shows. Every entry becomes a
 * coupon of one piece with its texts in the wanted language, and pieces that share a key of offer,
 * status and moment are then merged. The coupons come out in the order in which their first pieces
 * were listed, as a Map keeps its insertion order. Nothing is kept between calls.
 */
import type { LoyaltyId } from '@tarvo/platform/loyalty/types';
import { formatDate } from '../../dates/namedFormats';
import { inDeviceZone } from '../../dates/zones';
import type { LanguageCode } from '../../language/languages';
import { deduplicate } from '../../lists/items';
import { type Coupon, CouponStatus } from './coupon';

type DateValue = string | number | null;

const ENGLISH = { name: 'name', description: 'description', terms: 'tc_en' } as const;
/**
 * Japanese and Korean read the English fields. A language code without a row here does not
 * compile.
 */
const TEXT_FIELDS = {
  en: ENGLISH,
  ja: ENGLISH,
  ko: ENGLISH,
  'zh-Hant': { name: 'name_tc', description: 'description_tc', terms: 'tc_tc' },
  'zh-Hans': { name: 'name_sc', description: 'description_sc', terms: 'tc_sc' },
} as const satisfies Record<LanguageCode, object>;

type TextFields = (typeof TEXT_FIELDS)[LanguageCode];

/** One piece that the member holds. */
export interface CouponListEntry {
  id: LoyaltyId;
  assetId: LoyaltyId;
  status?: string;
  expireDate?: DateValue;
  assignedDate?: DateValue;
  redeemedDate?: DateValue;
  offer: Partial<Record<TextFields[keyof TextFields], string>> & {
    id: LoyaltyId;
    faceValue: number;
    couponNature?: { conditionalOffer?: boolean };
  };
}

export interface LoyaltyAnswer<Data> {
  returnCode?: string;
  error_code?: string;
  data?: Data | null;
}

export type CouponListAnswer = LoyaltyAnswer<{ offers: CouponListEntry[] }>;

const STATUSES = new Map<string | undefined, CouponStatus>([
  ['Active', CouponStatus.Active],
  ['Used', CouponStatus.Used],
  ['Expired', CouponStatus.Expired],
]);

/**
 * Either field may carry the code, in upper or lower case.
 */
export const isCouponResponseUnauthorized = (returnCode?: string, errorCode?: string) =>
  [returnCode, errorCode].some((code) => code?.toLowerCase() === 'a401');

/**
 * The match is exact: "active" in lower case and a missing status both give Other.
 */
const mapToCouponStatus = (status?: string) => STATUSES.get(status) ?? CouponStatus.Other;
/**
 * A missing date falls back to timestamp 0, so the coupon still has a date to sort and group by.
 */
const mapToDate = (value?: DateValue) => inDeviceZone(value || 0).toDate();

function mapCouponResponseToCoupon({ offer, ...entry }: CouponListEntry, language: LanguageCode): Coupon {
  const fields = TEXT_FIELDS[language];
  return {
    ids: [entry.id],
    status: mapToCouponStatus(entry.status),
    expireDate: mapToDate(entry.expireDate),
    assignedDate: mapToDate(entry.assignedDate),
    redeemedDate: mapToDate(entry.redeemedDate),
    faceValue: offer.faceValue,
    name: offer[fields.name],
    description: offer[fields.description],
    termCondition: offer[fields.terms],
    isConditionalOffer: offer.couponNature?.conditionalOffer ?? false,
    offerId: offer.id,
    assetIds: [entry.assetId],
  };
}

/** Used pieces go together by their checkout, all others by their last day at the airport. */
function groupKeyOf({ offerId, status, redeemedDate, expireDate }: Coupon) {
  // Moments of use are compared to the millisecond: pieces used at 5 and 6 stay apart, while
  // unused ones need only share the formatted day.
  const moment =
    status === CouponStatus.Used ? redeemedDate.getTime() : formatDate(expireDate, 'couponExpiryDate');
  // JSON keeps the parts and their types distinct, so offer ids 1 and "1" form separate groups.
  return JSON.stringify([offerId, status, moment]);
}

/**
 * Texts, dates and face value stay those of the group's first piece; only the two id lists grow.
 */
const groupCoupon = (group: Coupon, piece: Coupon): Coupon => ({
  ...group,
  ids: deduplicate([...group.ids, ...piece.ids]),
  assetIds: deduplicate([...group.assetIds, ...piece.assetIds]),
});

/** Throws on a malformed answer. */
export function covertToCouponsFromResponse(data: CouponListAnswer['data'], language: LanguageCode) {
  const groups = new Map<string, Coupon>();
  for (const entry of data ? data.offers : []) {
    const piece = mapCouponResponseToCoupon(entry, language);
    const key = groupKeyOf(piece);
    // A group's first piece is merged with itself, and deduplication makes that harmless: ids [0,
    // 0] become [0] again.
    groups.set(key, groupCoupon(groups.get(key) ?? piece, piece));
  }
  return [...groups.values()];
}
