/*
 * Builds the carousels shown to travellers, each as a function of the language that returns the
 * finished record. carousel takes a title and up to three groups of cards, and a card's group
 * decides which of the two personas sees it. Cards are functions too, so no text is chosen until
 * the caller passes a language. The exported constants are therefore shared freely and hold no
 * state of their own.
 */
import type { ContentfulPersonaCarousel, LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { type Card, page, store, web } from '../carousels/cards';
import { BRANDS, type Brand } from '../shops/brands';

interface Audiences {
  both?: Card[];
  departing?: Card[];
  arriving?: Card[];
}

/**
 * Joins the groups in the order departing, both, arriving, which is the order of the items. Each
 * flag is found by exclusion: a departing card is hidden from arriving travellers, an arriving
 * card from departing ones, and a card in both is in neither list and gets two true flags.
 * includes compares the card functions by identity, so the same function must not be put in two
 * groups.
 */
const carousel =
  (id: string, title: Translated, { both = [], departing = [], arriving = [] }: Audiences) =>
  (lang?: LanguageCode): ContentfulPersonaCarousel => ({
    id,
    title: inLanguage(title, lang),
    items: [...departing, ...both, ...arriving].map((card) => ({
      ...card(lang),
      showForDepartingPersona: !arriving.includes(card),
      showForArrivingPersona: !departing.includes(card),
    })),
  });

/**
 * Takes a window of one category, counted after the filter and in the order of BRANDS. For dining,
 * (0, 3) gives positions 0 to 2 and (3, 4) gives positions 3 to 6, so the two groups don't
 * overlap. Too few brands make the list shorter and raise no error.
 */
const stores = (kind: Brand['category'], from: number, count: number) =>
  BRANDS.filter(({ category }) => category === kind)
    .slice(from, from + count)
    .map(store);

export const SERVICES = carousel(
  'airport_services',
  [
    'Travel at ease with airport services',
    '機場服務 輕鬆出行',
    '机场服务 轻松出行',
    '空港サービスで快適な旅を',
    '공항 서비스로 편안한 여행',
  ],
  {
    departing: [page('departure_check_in'), page('departure_security')],
    both: [
      page('service_and_facilities_money_exchange'),
      page('service_and_facilities_baggage_storage'),
      page('service_and_facilities_wifi_internet_access'),
    ],
    arriving: [page('arrival_baggage'), page('airport_express'), page('taxis')],
  },
);

export const PRIVILEGES = carousel(
  'privileged_journey',
  [
    'Start your privileged journey',
    '展開尊尚旅程',
    '开启尊享旅程',
    '特別な旅のはじまり',
    '특별한 여정의 시작',
  ],
  {
    departing: [page('service_and_facilities_zumo_vip_lounge'), web('flight-token')],
    both: [page('valet_parking_and_car_wash'), page('book_and_order')],
  },
);

export const FACILITIES = carousel(
  'complimentary_facilities',
  [
    'Enjoy complimentary facilities',
    '享用免費設施',
    '享用免费设施',
    '無料の施設を楽しむ',
    '무료 편의시설 즐기기',
  ],
  {
    departing: [page('service_and_facilities_sky_garden')],
    both: [
      page('service_and_facilities_complimentary_shower_facilities'),
      page('service_and_facilities_charging_points'),
      page('art_and_culture'),
    ],
  },
);

export const BAGGAGE = carousel(
  'manage_baggage',
  ['Manage baggage at ease', '輕鬆管理行李', '轻松管理行李', '手荷物をらくらく管理', '간편한 수하물 관리'],
  {
    both: [web('luggo-guide'), page('service_and_facilities_baggage_storage')],
    arriving: [page('arrival_baggage')],
  },
);

export const DINING = carousel(
  'culinary_experience',
  ['Savour culinary experience', '品嚐環球美食', '品尝环球美食', 'グルメを味わう', '미식의 즐거움'],
  { departing: stores('dining', 0, 3), both: stores('dining', 3, 4) },
);

export const SHOPPING = carousel(
  'lifestyle',
  ['Discover the lifestyle', '發掘生活品味', '发现生活品味', 'ライフスタイルを発見', '라이프스타일 발견'],
  { departing: stores('Shopping', 0, 3), both: stores('Shopping', 3, 4) },
);

export const ENTERTAINMENT = carousel(
  'entertainment',
  ['Entertainment', '娛樂', '娱乐', 'エンターテインメント', '엔터테인먼트'],
  { both: stores('entertainment', 0, 4) },
);
