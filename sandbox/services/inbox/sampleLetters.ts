/*
 * Supplies one sample letter for each of eight message types, ordered from 1 to 300 hours old.
 * Besides serving as samples, they are the defaults of the inbox's send control, which looks a
 * letter up by its type and takes the first match. A second letter of the same type would
 * therefore never be picked there. Texts are lists in a fixed order of languages: English,
 * traditional Chinese, simplified Chinese, Japanese, Korean.
 */
import { siteOrigin } from '../../frame/sites';
import type { Letter } from './letter';

/**
 * Makes a list with a single link that leads to the origin of the named site, without a path. The
 * Chinese title appears twice on purpose of position: a text is chosen by its place in the list,
 * so dropping the repeated entry would shift Japanese and Korean.
 */
const learnMore = (site: string, useInternalBrowser: boolean): Letter['links'] => [
  {
    title: ['Learn more', '了解更多', '了解更多', '詳しく見る', '자세히 보기'],
    url: siteOrigin(site),
    useInternalBrowser,
  },
];

/**
 * A function rather than a constant, so every call builds new objects and works out the site
 * origins again; changing a returned letter does not alter the next caller's samples. The two
 * fields added to Letter describe the sample itself: its age, and whether it has been read. The
 * three newest leave isRead out, and the five from 26 hours on set it. Bodies may use bold marks,
 * which a push removes: "belt **7**" arrives on the phone as "belt 7".
 */
export const sampleLetters = (): (Letter & { hoursAgo: number; isRead?: boolean })[] => [
  {
    type: 'flight',
    hoursAgo: 1,
    title: [
      'Check-in is open',
      '現已開始辦理登機',
      '现已开始办理值机',
      'チェックイン受付中',
      '체크인이 시작되었습니다',
    ],
    body: [
      'The counters for your flight are open in **aisle D**. They close 60 minutes before departure.',
      '你的航班櫃位已於 **D 行段**開放，並於起飛前 60 分鐘關閉。',
      '您的航班柜台已在 **D 区**开放，将于起飞前 60 分钟关闭。',
      'ご搭乗便のカウンターは **D** です。出発の60分前に締め切ります。',
      '**D 카운터**에서 수속이 진행 중이며 출발 60분 전에 마감됩니다.',
    ],
  },
  {
    type: 'traffic',
    hoursAgo: 5,
    title: [
      'Slow traffic on the airport bridge',
      '機場大橋交通緩慢',
      '机场大桥车流缓慢',
      '空港連絡橋で渋滞',
      '공항대교 정체',
    ],
    body: [
      'One lane towards the airport is closed. Allow 20 more minutes, or take the train.',
      '往機場方向一條行車線封閉，請多預留 20 分鐘或改乘列車。',
      '往机场方向一条车道封闭，请多预留 20 分钟或改乘列车。',
      '空港方面は1車線規制中です。20分ほど余裕を見るか、鉄道をご利用ください。',
      '공항 방면 1개 차로가 통제 중입니다. 20분 더 여유를 두시거나 열차를 이용해 주세요.',
    ],
  },
  {
    type: 'feedback',
    hoursAgo: 25,
    title: [
      'How did we do?',
      '我們的服務如何？',
      '我们的服务如何？',
      'サービスはいかがでしたか？',
      '서비스는 어떠셨나요?',
    ],
    body: [
      'We hope that your bag was easy to find. Tell us what you think of the arrival notice.',
      '希望你已順利領取行李。歡迎評價行李抵達通知服務。',
      '希望您已顺利提取行李。欢迎评价行李到达通知服务。',
      'お荷物はすぐに見つかりましたか？到着通知へのご意見をお聞かせください。',
      '수하물은 잘 찾으셨나요? 도착 알림에 대한 의견을 들려주세요.',
    ],
    links: [
      {
        title: ['Rate the service', '為服務評分', '为服务评分', 'サービスを評価する', '서비스 평가하기'],
        url: 'tarvo://feedback?type=luggo',
        useInternalBrowser: false,
      },
    ],
  },
  {
    type: 'luggo',
    hoursAgo: 26,
    isRead: true,
    title: [
      'Your bag has arrived',
      '你的行李已抵達',
      '您的行李已到达',
      'お荷物が到着しました',
      '수하물이 도착했습니다',
    ],
    body: [
      'Your bag is on its way to belt **7**.',
      '你的行李正送往 **7** 號行李帶。',
      '您的行李正送往 **7** 号转盘。',
      'お荷物はまもなく **7** 番ターンテーブルに出てきます。',
      '수하물이 곧 **7번** 수취대로 나옵니다.',
    ],
  },
  {
    type: 'promotion',
    hoursAgo: 70,
    isRead: true,
    title: [
      'Double points on dining',
      '餐飲雙倍積分',
      '餐饮双倍积分',
      'お食事でポイント2倍',
      '식음료 포인트 2배',
    ],
    body: [
      'Members earn twice the points at every restaurant and café until the end of the month.',
      '即日起至月底，會員於所有餐廳及咖啡店消費可賺取雙倍積分。',
      '即日起至月底，会员在所有餐厅及咖啡店消费可获双倍积分。',
      '今月末まで、すべてのレストランとカフェで会員ポイントが2倍になります。',
      '이달 말까지 모든 레스토랑과 카페에서 회원 포인트가 2배로 적립됩니다.',
    ],
    links: learnMore('rewards', true),
  },
  {
    type: 'insurance',
    hoursAgo: 120,
    isRead: true,
    title: [
      'Cover for your next trip',
      '為下一趟旅程投保',
      '为下一次旅程投保',
      '次のご旅行に保険を',
      '다음 여행을 위한 보험',
    ],
    body: [
      'Travel cover can be bought until you board, and includes delayed baggage.',
      '登機前均可購買旅遊保險，保障範圍包括行李延誤。',
      '登机前均可购买旅行保险，保障范围包括行李延误。',
      '旅行保険は搭乗直前までお申し込みいただけ、手荷物の遅延も補償します。',
      '여행자 보험은 탑승 전까지 가입할 수 있으며 수하물 지연도 보장합니다.',
    ],
    links: learnMore('www', false),
  },
  {
    type: 'valetparking',
    hoursAgo: 150,
    isRead: true,
    title: [
      'Your car is ready',
      '你的座駕已準備就緒',
      '您的车辆已准备就绪',
      'お車のご用意ができました',
      '차량이 준비되었습니다',
    ],
    body: [
      'Collect your keys at the valet counter in the arrivals hall.',
      '請到接機大堂的代客泊車櫃位領取車匙。',
      '请到到达大厅的代客泊车柜台领取钥匙。',
      '到着ロビーのバレーカウンターで鍵をお受け取りください。',
      '입국장 발레파킹 카운터에서 열쇠를 받아 가세요.',
    ],
  },
  {
    type: 'account',
    hoursAgo: 300,
    isRead: true,
    title: [
      'Welcome to Tarvo',
      '歡迎使用 Tarvo',
      '欢迎使用 Tarvo',
      'Tarvo へようこそ',
      'Tarvo에 오신 것을 환영합니다',
    ],
    body: [
      'Track a flight, and we will tell you here when its gate or time changes.',
      '追蹤航班後，閘口或時間如有更改，我們會在此通知你。',
      '追踪航班后，登机口或时间如有变更，我们会在此通知您。',
      'フライトを追跡すると、搭乗口や時刻の変更をこちらでお知らせします。',
      '항공편을 추적하면 탑승구나 시간이 바뀔 때 여기에서 알려 드립니다.',
    ],
  },
];
