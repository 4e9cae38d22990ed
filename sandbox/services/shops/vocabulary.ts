/*
 * Holds the fixed wording and codes that the shop and dining records are built from: opening
 * hours, category and area names, address patterns and brand descriptions. Brand rows refer to
 * hours and categories by key, and the records look the texts up by language. Translations run in
 * one order throughout: English, traditional Chinese, simplified Chinese, Japanese, Korean.
 */
import type { Translated } from '../../frame/languages';

/**
 * Brand rows name these keys, and the records compare "allDay" and "closed" by key, so renaming
 * either means changing the check as well. The night hours run past midnight, so an end can be
 * earlier than its start.
 */
export const HOURS = {
  allDay: '00:00 - 24:00',
  morning: '05:30 - 14:00',
  early: '07:00 - 21:00',
  long: '06:30 - 23:30',
  day: '10:00 - 22:00',
  late: '10:00 - 23:00',
  night: '16:00 - 02:00',
  closed: 'Temporarily Closed',
};

/**
 * The Japanese and Korean entries reuse the English text, so editing HOURS.closed changes three of
 * the five.
 */
export const TEMPORARILY_CLOSED: Translated = [
  HOURS.closed,
  '暫停服務',
  '暂停服务',
  HOURS.closed,
  HOURS.closed,
];

/**
 * The keys go out in the answer as category codes, and a brand's names are joined into its
 * heading: "desse" and "baker" give "Desserts and drinks · Bakery". Using satisfies checks each
 * entry as a translation yet keeps the exact keys for the type below.
 */
export const CATEGORIES = {
  conve: ['Everyday essentials', '日用品', '日用品', '日用品', '생활용품'],
  causa: ['Fashion', '時裝', '时装', 'ファッション', '패션'],
  packa: ['Packaged food', '包裝食品', '包装食品', '食品・お土産', '포장 식품'],
  money: ['Currency exchange', '外幣兌換', '外币兑换', '外貨両替', '환전'],
  healt: ['Health and beauty', '健康及美容', '健康及美容', 'ヘルス＆ビューティー', '건강 및 뷰티'],
  books: ['Books and stationery', '書籍及文具', '书籍及文具', '書籍・文具', '도서 및 문구'],
  dutyf: ['Duty free', '免稅品', '免税品', '免税品', '면세품'],
  audio: ['Electronics', '電子產品', '电子产品', '電化製品', '전자제품'],
  jewel: ['Jewellery and watches', '珠寶及鐘錶', '珠宝及钟表', 'ジュエリー・時計', '주얼리 및 시계'],
  lugga: ['Luggage', '行李箱', '箱包', '旅行かばん', '여행 가방'],
  child: ['Children', '兒童', '儿童', 'キッズ', '어린이'],
  photo: ['Cameras', '攝影器材', '摄影器材', 'カメラ', '카메라'],
  workshop: ['Workshops', '工作坊', '工作坊', 'ワークショップ', '워크숍'],
  veget: ['Vegetarian', '素食', '素食', 'ベジタリアン', '채식'],
  weste: ['Western', '西餐', '西餐', '洋食', '양식'],
  chine: ['Chinese', '中菜', '中餐', '中華料理', '중식'],
  fastf: ['Fast food', '快餐', '快餐', 'ファストフード', '패스트푸드'],
  asian: ['Asian', '亞洲菜', '亚洲菜', 'アジア料理', '아시아 요리'],
  desse: ['Desserts and drinks', '甜品及飲品', '甜品及饮品', 'デザート・ドリンク', '디저트 및 음료'],
  baker: ['Bakery', '烘焙', '烘焙', 'ベーカリー', '베이커리'],
  halal: ['Halal', '清真', '清真', 'ハラール', '할랄'],
  leisu: ['Films and games', '電影及遊戲', '电影及游戏', '映画・ゲーム', '영화 및 게임'],
} satisfies Record<string, Translated>;

/**
 * Taken from the table, so a brand row using a code that has no names here fails to compile.
 */
export type CategoryCode = keyof typeof CATEGORIES;

/**
 * Terminals and access areas share one list, and the order of its keys is the order sent to the
 * app.
 */
export const AREAS = {
  t1: ['Terminal 1', '一號客運大樓', '一号客运大楼', '第1ターミナル', '제1터미널'],
  t2: ['Terminal 2', '二號客運大樓', '二号客运大楼', '第2ターミナル', '제2터미널'],
  sp: ['Marivo Terminal', '瑪瑞沃中轉大樓', '玛瑞沃中转大楼', 'マリボターミナル', '마리보 터미널'],
  ra: ['Restricted area', '禁區', '禁区', '制限エリア', '보안 구역'],
  nr: ['Non-restricted area', '非禁區', '非禁区', '一般エリア', '일반 구역'],
} satisfies Record<string, Translated>;

/** "#" stands for a gate or a check-in aisle. */
export const ADDRESSES = {
  gate: [
    'Near Gate #, Level 6',
    '第6層，近#號閘口',
    '第6层，近#号登机口',
    '6階 #番搭乗口付近',
    '6층 #번 탑승구 근처',
  ],
  security: [
    'After security, Level 6',
    '第6層，保安檢查後',
    '第6层，安检后',
    '6階 保安検査後',
    '6층 보안 검색 후',
  ],
  aisle: [
    'Near Aisle #, Level 7',
    '第7層，近#行段',
    '第7层，近#值机区',
    '7階 カウンター#付近',
    '7층 # 카운터 근처',
  ],
} satisfies Record<string, Translated>;

/** "#" stands for the brand. */
export const DESCRIPTIONS = {
  Shopping: [
    '# picks its range with travellers in mind, from a last-minute gift to the thing you left at home. Our team will gladly pack your purchase for the cabin.',
    '#為旅客精選貨品，無論是臨行前的禮物，還是忘了帶的用品，都能在此找到。店員樂意為你妥善包裝，方便帶上機艙。',
    '#为旅客精选商品，无论是临行前的礼物，还是忘了带的用品，都能在此找到。店员乐意为您妥善包装，方便带上飞机。',
    '#では、出発前のお土産からうっかり忘れた必需品まで、旅に役立つ品を取りそろえています。機内持ち込み用の包装も承ります。',
    '#에서는 출발 전 선물부터 집에 두고 온 필수품까지 여행자를 위한 상품을 만나실 수 있습니다. 기내 반입용 포장도 해 드립니다.',
  ],
  dining: [
    'At #, everything is prepared fresh each day. Take a seat and watch the aircraft, or tell us your boarding time and we will pack your order to go.',
    '#的出品每日新鮮製作。你可以坐下來欣賞飛機升降，或告訴我們登機時間，讓我們為你準備外賣。',
    '#的餐品每日新鲜制作。您可以坐下来欣赏飞机起降，或告诉我们登机时间，让我们为您打包。',
    '#では毎日作りたてをご用意しています。飛行機を眺めながらのお食事も、搭乗時刻に合わせたお持ち帰りもどうぞ。',
    '#에서는 매일 신선하게 준비합니다. 비행기를 바라보며 즐기시거나, 탑승 시간을 알려 주시면 포장해 드립니다.',
  ],
  entertainment: [
    'Time flies at #. Drop in for twenty minutes or stay for the whole layover: flight screens inside keep you up to date.',
    '在#，時間過得特別快。無論逗留二十分鐘還是整段轉機時間，場內的航班屏幕都會讓你掌握最新消息。',
    '在#，时间过得特别快。无论停留二十分钟还是整段转机时间，场内的航班屏幕都会让您掌握最新消息。',
    '#なら待ち時間もあっという間。20分だけでも、乗り継ぎの間ずっとでも。場内のモニターでフライト情報も確認できます。',
    '#에서는 시간이 금방 지나갑니다. 20분만 들르셔도, 환승 시간 내내 머무셔도 좋습니다. 내부 화면에서 항공편 정보도 확인하세요.',
  ],
} satisfies Record<string, Translated>;
