/*
 * Holds the texts of the airport's web site and builds the links to its pages. The keys of
 * `TOPICS` tie the two together: `websiteUrl` puts a key at the end of the address, and the site's
 * renderer looks up the last path segment in the same table. Since the key is also a type, a link
 * to a topic that does not exist fails to compile. In `websiteLink` a missing language is passed
 * on as undefined, which makes `websiteUrl` use its default, `en`.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { siteOrigin } from '../../frame/sites';
import type { Subject } from '../../pictures/subject';

/**
 * The position in the list is the language: English, Traditional Chinese, Simplified Chinese,
 * Japanese, Korean. The other lists here keep the same order, and swapping two entries would show
 * the wrong language without any error. The renderer uses this name as the site name on all pages
 * and as the title of the front page.
 */
export const AIRPORT_NAME: Translated = [
  'Velmora International Airport',
  '維爾莫拉國際機場',
  '维尔莫拉国际机场',
  'ヴェルモラ国際空港',
  '벨모라 국제공항',
];

/**
 * Shown on the front page and below every topic, so it should make sense beside any of the texts.
 */
export const HELP: Translated = [
  'Our customer service desks in both terminals are open around the clock and happy to help.',
  '兩座客運大樓的旅客服務櫃檯全日開放，樂意為你提供協助。',
  '两座客运大楼的旅客服务柜台全天开放，乐意为您提供帮助。',
  '両ターミナルの案内カウンターは24時間ご利用いただけます。お気軽にお尋ねください。',
  '두 터미널의 안내 데스크는 24시간 운영됩니다. 언제든지 문의해 주세요.',
];

/**
 * The shape that `satisfies` checks each entry of `TOPICS` against.
 */
interface Topic {
  /**
   * Names the drawing that the renderer turns into an image address with `picture`.
   */
  subject: Subject;
  /**
   * Used in three places: as the heading of the page, as the link text on the front page and as
   * the title of a content link from `websiteLink`. It therefore has to be understood without the
   * text below it.
   */
  title: Translated;
  /**
   * Placed in a single paragraph through an `html` template, which escapes it, so markup in it
   * would appear as plain characters.
   */
  text: Translated;
}

/**
 * `satisfies` checks the entries but keeps the literal keys, which `keyof typeof TOPICS` needs; an
 * annotation as `Record<string, Topic>` would widen them to any string. A key becomes one path
 * segment, so it must not contain a slash, and renaming it changes the page's address. The front
 * page lists the topics in the order written here.
 */
export const TOPICS = {
  notices: {
    subject: 'megaphone',
    title: ['Important notices', '重要通告', '重要通告', '重要なお知らせ', '중요 공지'],
    text: [
      'Road works on the airport bridge close one lane from midnight to 05:00. Allow 15 minutes more.',
      '機場大橋於午夜至 05:00 進行道路工程，一條行車線封閉，請多預留 15 分鐘。',
      '机场大桥于午夜至 05:00 进行道路施工，一条车道封闭，请多预留 15 分钟。',
      '空港大橋は工事のため0時から5時まで1車線規制となります。15分ほど余裕をもってお越しください。',
      '공항대교 공사로 자정부터 05:00까지 한 차로가 통제됩니다. 15분 정도 여유를 두세요.',
    ],
  },
  maintenance: {
    subject: 'wrench',
    title: ['Service status', '服務狀況', '服务状态', 'サービス状況', '서비스 상태'],
    text: [
      'While the app is being serviced, the screens in the terminals show every flight.',
      '應用程式維護期間，請查看客運大樓內的航班資料顯示屏。',
      '应用维护期间，请查看客运大楼内的航班信息显示屏。',
      'アプリのメンテナンス中は、ターミナル内のフライト案内板をご覧ください。',
      '앱 점검 중에는 터미널 내 운항 정보 화면을 확인해 주세요.',
    ],
  },
  railway: {
    subject: 'train-front',
    title: ['Airport Express tickets', '機場快線車票', '机场快线车票', '空港特急の乗車券', '공항철도 승차권'],
    text: [
      'Trains leave every 10 minutes and reach the city in 24. Tickets are sold in the arrivals hall.',
      '列車每 10 分鐘一班，24 分鐘直達市區。車票於接機大堂發售。',
      '列车每 10 分钟一班，24 分钟直达市区。车票在到达大厅发售。',
      '列車は10分間隔で、市内まで24分です。乗車券は到着ロビーで販売しています。',
      '열차는 10분 간격으로 운행하며 시내까지 24분 걸립니다. 승차권은 도착 홀에서 판매합니다.',
    ],
  },
  coaches: {
    subject: 'bus-front',
    title: ['Transfer coaches', '中轉客車', '中转客车', '乗り継ぎバス', '환승 버스'],
    text: [
      'Change between coach and plane without passing immigration. Your bags are checked through.',
      '毋須辦理入境手續即可轉乘客車或航班，行李直掛目的地。',
      '无需办理入境手续即可换乘客车或航班，行李直挂目的地。',
      '入国審査なしでバスと飛行機を乗り継げます。手荷物は目的地までお預かりします。',
      '입국 심사 없이 버스와 항공편을 갈아탈 수 있으며 수하물은 목적지까지 연결됩니다.',
    ],
  },
  terminals: {
    subject: 'signpost',
    title: [
      'Getting between the terminals',
      '往來客運大樓',
      '往返客运大楼',
      'ターミナル間の移動',
      '터미널 간 이동',
    ],
    text: [
      'The people mover rests at night. A shuttle bus then serves the Terminal 2 gates every 8 minutes.',
      '旅客捷運列車於夜間停駛，其間穿梭巴士每 8 分鐘前往二號客運大樓閘口。',
      '旅客捷运列车夜间停运，其间摆渡车每 8 分钟前往二号客运大楼登机口。',
      '夜間はシャトルトレインが運休し、第2ターミナルの搭乗口へは8分間隔でバスが運行します。',
      '야간에는 셔틀트레인 대신 셔틀버스가 8분 간격으로 제2터미널 탑승구까지 운행합니다.',
    ],
  },
  'flight-token': {
    subject: 'scan-face',
    title: ['Flight Token', '登機易', '登机易', 'フライト・トークン', '플라이트 토큰'],
    text: [
      'Enrol once at check-in, then pass security and board with your face alone.',
      '辦理登機時登記一次，即可憑容貌通過保安檢查及登機。',
      '值机时登记一次，即可刷脸通过安检并登机。',
      'チェックイン時に一度登録すれば、保安検査も搭乗も顔認証だけで通過できます。',
      '체크인할 때 한 번만 등록하면 얼굴 인식만으로 보안 검색과 탑승을 마칠 수 있습니다.',
    ],
  },
  'luggo-guide': {
    subject: 'luggage',
    title: ['Luggo user guide', 'Luggo 使用指南', 'Luggo 使用指南', 'Luggoご利用ガイド', 'Luggo 사용 안내'],
    text: [
      'Register the tag, fix it to your bag and link your flight. We tell you when the bag nears the belt.',
      '登記行李牌、繫於行李上並連結航班，行李即將送達轉盤時便會收到通知。',
      '注册行李牌、系在行李上并关联航班，行李即将到达转盘时便会收到通知。',
      'タグを登録して手荷物に付け、フライトを連携すると、ターンテーブルへの到着をお知らせします。',
      '태그를 등록해 가방에 달고 항공편을 연결하면 수하물이 수취대에 도착할 때 알려 드립니다.',
    ],
  },
  'luggo-faq': {
    subject: 'message-circle-question-mark',
    title: [
      'Luggo questions',
      'Luggo 常見問題',
      'Luggo 常见问题',
      'Luggoのよくある質問',
      'Luggo 자주 묻는 질문',
    ],
    text: [
      'A tag belongs to one account. To hand it on, remove it in the app and let its new owner register it.',
      '每個行李牌只屬於一個帳戶。如要轉讓，請先在應用程式移除，再由新持有人登記。',
      '每个行李牌只属于一个账户。如需转让，请先在应用中移除，再由新持有人注册。',
      'タグは1つのアカウントにのみ登録できます。譲渡する場合はアプリで削除し、新しい所有者が登録してください。',
      '태그는 계정 하나에만 등록됩니다. 양도하려면 앱에서 삭제한 뒤 새 소유자가 등록하면 됩니다.',
    ],
  },
  offers: {
    subject: 'gift',
    title: ['Offers at the airport', '機場優惠', '机场优惠', '空港のお得な情報', '공항 혜택'],
    text: [
      'Vairo Rewards members earn double points in all shops and restaurants this month.',
      'Vairo Rewards 會員本月於所有商店及食肆消費可獲雙倍積分。',
      'Vairo Rewards 会员本月在所有商店及餐厅消费可获双倍积分。',
      '今月はVairo Rewards会員なら全店舗でポイント2倍です。',
      '이번 달 Vairo Rewards 회원은 모든 매장과 식당에서 포인트를 두 배로 적립합니다.',
    ],
  },
  privacy: {
    subject: 'shield-check',
    title: ['Your privacy', '你的私隱', '您的隐私', 'プライバシーについて', '개인정보 보호'],
    text: [
      'We use your data only for the services you ask for, and never sell it.',
      '我們只會將你的資料用於你所要求的服務，絕不出售。',
      '我们只会将您的信息用于您所请求的服务，绝不出售。',
      'お客様の情報はご依頼のサービスにのみ使用し、販売することはありません。',
      '고객님의 정보는 요청하신 서비스에만 사용하며 판매하지 않습니다.',
    ],
  },
} satisfies Record<string, Topic>;

/** The address of a page of the airport's web site. */
export const websiteUrl = (topic: keyof typeof TOPICS, lang: LanguageCode = 'en') =>
  `${siteOrigin('www')}/${lang}/${topic}`;

/** A content link to such a page, under the page's own title. */
export const websiteLink = (topic: keyof typeof TOPICS, lang?: LanguageCode) => ({
  contentType: 'external-link',
  title: inLanguage(TOPICS[topic].title, lang),
  url: websiteUrl(topic, lang),
  openUsingInAppBrowser: true,
});
