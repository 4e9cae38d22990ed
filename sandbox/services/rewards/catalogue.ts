/*
 * Defines the coupons and gifts that members can hold, with their texts in five languages. Small
 * builder functions derive ids, points and condition texts from a few figures, so that these agree
 * with each other. The offers are plain shared objects: holdings refer to them directly, and codes
 * hand them out by reference. A change to an offer therefore shows in pieces that are already
 * held.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

interface Offer {
  id: string;
  subject: Subject;
  /**
   * The order of the languages matters: entryOf in loyaltySite.ts reads positions 0, 1 and 2 as
   * English, traditional and simplified Chinese.
   */
  name: Translated;
  /** A coupon's condition, or a gift's provider. */
  line: Translated;
  points: number;
  /**
   * grant neither checks nor lowers this, so a promo code can hand out an offer whose stock is 0.
   */
  stock: number;
}

export interface CouponOffer extends Offer {
  /**
   * grant tells coupons from gifts by the presence of this field, so a gift must never have one.
   */
  faceValue: number;
  isConditional: boolean;
}

export interface GiftOffer extends Offer {
  place: Translated;
}

/**
 * Adds thousands separators: 2,000 becomes "$2,000".
 */
const dollars = (amount: number) => `$${amount.toLocaleString('en')}`;

/**
 * Asks ten points for each dollar of face value, so a coupon for 100 takes 1,000 points. The id
 * comes from the face value alone, so two cash coupons of the same value would share an id.
 */
const cashCoupon = (faceValue: number, subject: Subject, stock = 500): CouponOffer => ({
  id: `cash-${faceValue}`,
  subject,
  faceValue,
  isConditional: false,
  points: faceValue * 10,
  stock,
  name: [
    `${dollars(faceValue)} Cash Coupon`,
    `${dollars(faceValue)} 現金券`,
    `${dollars(faceValue)} 现金券`,
    `${dollars(faceValue)} お買い物券`,
    `${dollars(faceValue)} 금액권`,
  ],
  line: [
    'All participating shops and restaurants',
    '適用於所有參與商店及食肆',
    '适用于所有参与商店及餐厅',
    '対象のショップとレストラン全店',
    '모든 제휴 매장 및 레스토랑',
  ],
});

/**
 * Asks six points a dollar, less than a cash coupon, in return for a minimum purchase. Unless
 * spend is given, that is four times the face value: the dining coupon for 50 takes 300 points and
 * a purchase of $200, the beauty coupon for 150 takes 900 points and $600.
 */
const conditionalCoupon = (
  id: string,
  subject: Subject,
  faceValue: number,
  name: Translated,
  spend = faceValue * 4,
): CouponOffer => ({
  id,
  subject,
  faceValue,
  name,
  isConditional: true,
  points: faceValue * 6,
  stock: 200,
  line: [
    `With a purchase of $${spend} or more`,
    `消費滿 $${spend} 可用`,
    `消费满 $${spend} 可用`,
    `$${spend} 以上のご利用で`,
    `$${spend} 이상 구매 시`,
  ],
});

export const COUPONS = {
  cash100: cashCoupon(100, 'shopping-bag'),
  dining: conditionalCoupon('dining-50', 'utensils', 50, [
    'Dining Coupon',
    '餐飲優惠券',
    '餐饮优惠券',
    'お食事クーポン',
    '식사 쿠폰',
  ]),
  cash20: cashCoupon(20, 'ticket'),
  beauty: conditionalCoupon('beauty-150', 'sparkles', 150, [
    'Beauty Coupon',
    '美妝優惠券',
    '美妆优惠券',
    'コスメクーポン',
    '뷰티 쿠폰',
  ]),
  cash50: cashCoupon(50, 'wallet', 0),
  cash2000: cashCoupon(2_000, 'gem'),
};

const CONCIERGE: Translated = [
  'the Vairo Rewards Concierge, Terminal 1 Level 6',
  '一號客運大樓六樓 Vairo Rewards 禮賓部',
  '一号客运大楼六层 Vairo Rewards 礼宾台',
  '第1ターミナル6階の Vairo Rewards コンシェルジュ',
  '제1터미널 6층 Vairo Rewards 컨시어지',
];
/**
 * A name that stays the same in every language, repeated because Translated needs an entry for
 * each.
 */
const VAIRO: Translated = [
  'Vairo Rewards',
  'Vairo Rewards',
  'Vairo Rewards',
  'Vairo Rewards',
  'Vairo Rewards',
];
const STUDIO: Translated = [
  'ZUMO Design Studio',
  'ZUMO 設計工房',
  'ZUMO 设计工坊',
  'ZUMO デザイン工房',
  'ZUMO 디자인 스튜디오',
];

/**
 * Every gift is collected at the same place. line names who provides it, which may be someone
 * else, as with the studio's umbrella.
 */
const gift = (
  id: string,
  subject: Subject,
  points: number,
  stock: number,
  line: Translated,
  name: Translated,
): GiftOffer => ({ id, subject, points, stock, line, name, place: CONCIERGE });

export const GIFTS = {
  coffee: gift('coffee', 'coffee', 400, 300, VAIRO, [
    'Barista Coffee',
    '即磨咖啡一杯',
    '现磨咖啡一杯',
    '淹れたてコーヒー',
    '바리스타 커피',
  ]),
  lounge: gift('lounge', 'sofa', 4_500, 40, VAIRO, [
    'Three-Hour Lounge Pass',
    '貴賓室三小時通行證',
    '贵宾室三小时通行证',
    'ラウンジ3時間券',
    '라운지 3시간 이용권',
  ]),
  umbrella: gift('umbrella', 'umbrella', 1_200, 0, STUDIO, [
    'Folding Umbrella',
    '摺疊雨傘',
    '折叠雨伞',
    '折りたたみ傘',
    '접이식 우산',
  ]),
  model: gift('model', 'plane', 2_800, 25, STUDIO, [
    'Model Aircraft',
    '飛機模型',
    '飞机模型',
    'モデルプレーン',
    '모형 비행기',
  ]),
  suitcase: gift('suitcase', 'luggage', 18_000, 8, STUDIO, [
    'Cabin Suitcase',
    '登機行李箱',
    '登机箱',
    '機内持ち込みスーツケース',
    '기내용 캐리어',
  ]),
};

export const GIFT_PASSCODE = '4821';

/**
 * The 90 days repeat VALID_DAYS in holdings.ts, which sets the real expiry, so the two must change
 * together. The same goes for GIFT_DESCRIPTION.
 */
export const COUPON_DESCRIPTION: Translated = [
  'Show the code under My Rewards when you pay. Valid for 90 days, and several coupons may be used together.',
  '付款時出示「我的獎賞」內的二維碼即可使用。有效期 90 天，可同時使用多張。',
  '付款时出示“我的奖励”中的二维码即可使用。有效期 90 天，可同时使用多张。',
  'お支払いの際に「マイ特典」のコードをご提示ください。90日間有効で、複数枚を併用できます。',
  '결제할 때 내 리워드의 코드를 보여 주세요. 90일간 유효하며 여러 장을 함께 사용할 수 있습니다.',
];

export const GIFT_DESCRIPTION: Translated = [
  'Collect your gift at the Vairo Rewards Concierge within 90 days. The desk is open daily from 07:00 to 23:00.',
  '請於 90 天內到 Vairo Rewards 禮賓部領取禮品，服務時間為每日 07:00 至 23:00。',
  '请于 90 天内到 Vairo Rewards 礼宾台领取礼品，服务时间为每日 07:00 至 23:00。',
  '90日以内に Vairo Rewards コンシェルジュでお受け取りください。営業時間は毎日 7:00〜23:00 です。',
  '90일 이내에 Vairo Rewards 컨시어지에서 수령하세요. 운영 시간은 매일 07:00~23:00입니다.',
];

/** The loyalty service has no Japanese or Korean. */
export const COUPON_TERMS = {
  tc_en:
    '<ol><li>Show the code before you pay.</li><li>Coupons cannot be exchanged for cash, and <b>no change is given</b>.</li><li>Not valid for tobacco, currency exchange or gift cards.</li></ol>',
  tc_tc:
    '<ol><li>請於付款前出示二維碼。</li><li>優惠券不可兌換現金，<b>不設找續</b>。</li><li>不適用於煙草、外幣兌換及禮品卡。</li></ol>',
  tc_sc:
    '<ol><li>请在付款前出示二维码。</li><li>优惠券不可兑换现金，<b>不设找零</b>。</li><li>不适用于烟草、外币兑换及礼品卡。</li></ol>',
};
