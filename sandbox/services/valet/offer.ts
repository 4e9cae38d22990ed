/*
 * Defines what the valet service offers and what it costs: fees, coupons, localized names and the
 * calculation of prices. `breakdownOf` is the single source of a booking's price, and `feeOf` adds
 * up its lines, so the total always agrees with the breakdown. Daily parking is worked out apart
 * from this, in `locationFor`, and isn't part of the booking fee.
 */
import type {
  LanguageCode,
  PriceBreakdownItem,
  ValetParkingInfo,
  ValetParkingLocation,
} from '@tarvo/api/records';
import { sumBy } from 'es-toolkit';
import { DAY_MS } from '../../frame/airportClock';
import { ApiFailure } from '../../frame/envelope';
import { inLanguage, type Translated } from '../../frame/languages';
import { CURRENCY } from '../parking/products';
import { momentOf } from '../parking/wireTime';

export const FEES = { valetParkingFee: 250, carWashFee: 80 };
const DAILY_PARKING_FEE = 200;

export const MAP_POINTS = { dropOffExternalId: 'valet_dropOff', pickUpExternalId: 'valet_pickUp' };

const NAMES = {
  valet: ['Valet Parking Service', '代客泊車服務', '代客泊车服务', 'バレーパーキング', '발레파킹 서비스'],
  carWash: ['Car Cleaning', '洗車', '洗车', '洗車', '세차'],
  discount: ['Discount', '折扣', '折扣', '割引', '할인'],
  parking: ['Daily parking', '每日泊車', '每日停车', '1日駐車', '1일 주차'],
  dropOff: [
    'Departure Kerb Zone 4',
    '離境落客區 4 區',
    '出发落客区 4 区',
    '出発車寄せ 4\u2060番ゾーン',
    '출발층 하차장 4구역',
  ],
  pickUp: [
    'Car Park 1 Valet Counter',
    '一號停車場櫃位',
    '一号停车场柜台',
    '第1駐車場 バ\u2060レー受付',
    '제1주차장 발레 카운터',
  ],
  card: ['Credit Card', '信用卡', '信用卡', 'クレジットカード', '신용카드'],
} satisfies Record<string, Translated>;

export const nameOf = (thing: keyof typeof NAMES, lang: LanguageCode) => inLanguage(NAMES[thing], lang);

/**
 * A coupon has either a `worth`, which makes it usable, or the `refusal` code that says why it
 * isn't.
 */
export const COUPONS = [
  { code: 'SAVE50', label: 'worth 50', worth: 50 },
  { code: 'USED50', label: 'invalid', refusal: 402 },
  { code: 'OLD50', label: 'expired', refusal: 403 },
];

/** The envelope's code says what is wrong with a coupon. The HTTP status stays 400: a 401 would be about the login. */
export function requireCoupon(typed: string) {
  // Ignores case and surrounding spaces, so " save50 " is accepted. The stored spelling is
  // returned, since `breakdownOf` compares codes exactly.
  const coupon = COUPONS.find(({ code }) => code === typed.trim().toUpperCase());
  // An unknown code gives 401, USED50 gives 402 and OLD50 gives 403.
  if (!coupon?.worth) throw new ApiFailure(400, 'The coupon cannot be used', coupon?.refusal ?? 401);
  return coupon.code;
}

export interface Period {
  entryDateTime: string;
  exitDateTime: string;
}

/** Everything that the price depends on. */
export interface Term extends Period {
  carWash: boolean;
  couponCode: string | null;
}

/**
 * In milliseconds, and negative if the exit lies before the entry.
 */
export const lengthOf = (period: Period) => momentOf(period.exitDateTime) - momentOf(period.entryDateTime);

const line = (unitDescription: string, unitPrice: number, quantity = 1): PriceBreakdownItem => ({
  unitDescription,
  unitPrice,
  quantity,
  unitAmount: unitPrice * quantity,
});

export function breakdownOf({ carWash, couponCode }: Term, lang: LanguageCode): PriceBreakdownItem[] {
  // Undefined for no coupon or one without a `worth`; the breakdown then has no discount line.
  const discount = COUPONS.find(({ code }) => code === couponCode)?.worth;
  return [
    line(nameOf('valet', lang), FEES.valetParkingFee),
    ...(carWash ? [line(nameOf('carWash', lang), FEES.carWashFee)] : []),
    ...(discount ? [{ ...line(nameOf('discount', lang), -discount), isDiscount: true }] : []),
  ];
}

/**
 * The language only affects the descriptions, so any would do here. With a car wash and SAVE50 the
 * fee is 250 + 80 - 50 = 280.
 */
export const feeOf = (term: Term) => sumBy(breakdownOf(term, 'en'), ({ unitAmount = 0 }) => unitAmount);

export const parkingInfo = (lang: LanguageCode): ValetParkingInfo => ({
  ...FEES,
  ...MAP_POINTS,
  currency: CURRENCY,
  valetServiceDesc: {
    valetParkingService: nameOf('valet', lang),
    carWash: nameOf('carWash', lang),
    discount: nameOf('discount', lang),
  },
});

export function locationFor(period: Period, lang: LanguageCode): ValetParkingLocation {
  // Each day begun counts in full: 72 hours are 3 days and cost 600, while 73 hours are 4 days and
  // cost 800.
  const days = Math.ceil(lengthOf(period) / DAY_MS);
  const parking = line(`${nameOf('parking', lang)} × ${days}`, DAILY_PARKING_FEE, days);
  return {
    ...MAP_POINTS,
    dropOffName: nameOf('dropOff', lang),
    pickUpName: nameOf('pickUp', lang),
    parkingFee: parking.unitAmount,
    breakdownList: [parking],
  };
}
