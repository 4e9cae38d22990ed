/*
 * Derives the short texts beside a coupon or gift: its badge, the date that matters for its
 * status, and a price. Coupons and gifts share one badge rule, while their dates are chosen and
 * formatted separately. Badges are returned as translation keys, dates and prices as finished
 * text.
 */
import type { Gift } from '@tarvo/api/records';
import { getDaysDifference } from '../../dates/arithmetic';
import { formatDate } from '../../dates/namedFormats';
import type { DateInput } from '../../dates/zones';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import { type Coupon, CouponStatus } from './coupon';

const BADGE_DAYS = 30;

function badgeOf(start: DateInput | undefined, end: DateInput | undefined) {
  // The ending is asked about first, so a reward that is both new and about to end is shown as
  // ending.
  if (end && getDaysDifference(Date.now(), end) < BADGE_DAYS) return 'coupon_item_expires_soon';
  // Past starts count as negative days: one 10 days ago gives -10, which is above -30 and so still
  // new.
  return start && getDaysDifference(Date.now(), start) > -BADGE_DAYS ? 'coupon_item_new' : '';
}

export const getCouponItemStatusTextKey = ({ status, assignedDate, expireDate }: Coupon) =>
  status === CouponStatus.Active ? badgeOf(assignedDate, expireDate) : '';

export const getGiftItemStatusTextKey = ({ status, redemptionStartDate, redemptionEndDate }: Gift) =>
  status === 'active' ? badgeOf(redemptionStartDate, redemptionEndDate) : '';

export function getCouponExpiryOrUsedDate(
  { status, expireDate, redeemedDate }: Coupon,
  language: LanguageCode,
) {
  // With an unknown status it is unclear which date would apply, so none is shown.
  if (status === CouponStatus.Other) return '';
  return formatDate(status === CouponStatus.Used ? redeemedDate : expireDate, 'couponExpiryDate', language);
}

/** In English, whatever the language. */
export function getGiftExpiryOrUsedDate({ status, redemptionEndDate, redeemedDate }: Gift) {
  const dates = { active: redemptionEndDate, expired: redemptionEndDate, redeemed: redeemedDate };
  // A gift without a status, or without the date that its status calls for, gets the empty text.
  const date = status && dates[status];
  return date ? formatDate(date, 'dayMonthYearDate', 'en') : '';
}

export const couponPriceText = (t: Translate, amount: string | number) =>
  t('generic_currency_vmc') + t('generic_vmc_currency_symbol_with_price', String(amount));
