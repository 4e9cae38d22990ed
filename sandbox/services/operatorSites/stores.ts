/*
 * Holds the content of three small shops as plain records of one shape, without logic. `storeSite`
 * turns such a record into a front page and a price list, so another shop needs a record rather
 * than new markup. Each translated text runs English, Traditional Chinese, Simplified Chinese,
 * Japanese, Korean, and that order has to be kept.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

export interface Store {
  /**
   * One spelling for all languages; it also labels the link from the list back to the front page.
   */
  name: string;
  subject: Subject;
  title: Translated;
  /**
   * Used twice: on the front page's button and as the title of the list that it opens.
   */
  listTitle: Translated;
  /**
   * Listed in this order. The number is printed unformatted, so 78 shows as "VMC $78".
   */
  offers: [name: Translated, price: number][];
}

export const FOOD_ORDERING: Store = {
  name: 'Gate Bites',
  subject: 'soup',
  title: [
    'Order ahead, eat at your gate',
    '預先點餐，閘口享用',
    '提前点餐，登机口享用',
    '事前注文で、搭乗口でお食事',
    '미리 주문하고 탑승구에서 즐기세요',
  ],
  listTitle: ['Today’s menu', '今日餐單', '今日菜单', '本日のメニュー', '오늘의 메뉴'],
  offers: [
    [['Prawn noodle soup', '鮮蝦湯麵', '鲜虾汤面', '海老そば', '새우 국수'], 78],
    [
      [
        'Toasted cheese sandwich',
        '烤芝士三文治',
        '烤芝士三明治',
        'チーズのホットサンド',
        '구운 치즈 샌드위치',
      ],
      52,
    ],
    [['Iced lemon tea', '凍檸檬茶', '冰柠檬茶', 'アイスレモンティー', '아이스 레몬티'], 26],
  ],
};

export const E_SHOP: Store = {
  name: 'Vairo Shop',
  subject: 'shopping-bag',
  title: [
    'Shop now, collect before you fly',
    '網上選購，登機前取貨',
    '线上选购，登机前取货',
    'オンラインで購入、ご搭乗前にお受け取り',
    '온라인으로 사고 탑승 전에 받으세요',
  ],
  listTitle: ['Best sellers', '熱賣貨品', '热销商品', '人気の商品', '인기 상품'],
  offers: [
    [['Travel pillow', '旅行頸枕', '旅行颈枕', 'トラベルピロー', '여행용 목베개'], 180],
    [['Almond biscuit tin', '杏仁餅禮盒', '杏仁饼礼盒', 'アーモンドクッキー缶', '아몬드 쿠키 세트'], 120],
    [['Universal adaptor', '萬用插頭', '万能转换插头', 'マルチ変換プラグ', '멀티 어댑터'], 210],
  ],
};

export const SERVICE_BOOKING: Store = {
  name: 'ZUMO Services',
  subject: 'concierge-bell',
  title: [
    'Book airport services',
    '預訂機場服務',
    '预订机场服务',
    '空港サービスのご予約',
    '공항 서비스 예약',
  ],
  listTitle: ['Services and prices', '服務及收費', '服务及价格', 'サービスと料金', '서비스 및 요금'],
  offers: [
    [
      ['Lounge, three hours', '貴賓室（三小時）', '贵宾室（三小时）', 'ラウンジ（3時間）', '라운지(3시간)'],
      450,
    ],
    [['Porter', '行李搬運', '行李搬运', 'ポーター', '포터'], 90],
    [
      [
        'Buggy to your gate',
        '電動車送往閘口',
        '电瓶车送至登机口',
        '搭乗口までのカート送迎',
        '탑승구까지 전동 카트',
      ],
      70,
    ],
  ],
};
