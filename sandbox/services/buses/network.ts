/*
 * Describes the airport's bus network in tables that refer to one another by key: a route names
 * its operator and districts, and a group names its districts. The bus service joins them and
 * picks the language. Because the keys are kept as literal types, a reference to a missing entry
 * fails to compile.
 */
import type { Translated } from '../../frame/languages';

export const DISTRICTS = {
  lanternQuay: ['Lantern Quay', '燈籠碼頭', '灯笼码头', 'ランタンキー', '랜턴 키'],
  kestrelHill: ['Kestrel Hill', '紅隼山', '红隼山', 'ケストレルヒル', '케스트럴 힐'],
  mintSquare: ['Mint Square', '鑄幣廣場', '铸币广场', 'ミント広場', '민트 광장'],
  saltgate: ['Saltgate', '鹽門', '盐门', 'ソルトゲート', '솔트게이트'],
  weaversCross: ['Weavers Cross', '織工坊', '织工坊', 'ウィーバーズ', '위버스 크로스'],
  amberPark: ['Amber Park', '琥珀公園', '琥珀公园', 'アンバー公園', '앰버 공원'],
  fernValley: ['Fern Valley', '蕨谷', '蕨谷', 'ファーンバレー', '펀 밸리'],
  otterBay: ['Otter Bay', '水獺灣', '水獭湾', 'オッターベイ', '오터 베이'],
  farPoint: ['Far Point', '遠角', '远角', 'ファーポイント', '파 포인트'],
} satisfies Record<string, Translated>;

/**
 * Derived from the table, so a new district can be used in groups and routes as soon as it has its
 * names.
 */
type District = keyof typeof DISTRICTS;

/** No route serves Far Point. */
export const DISTRICT_GROUPS: [id: string, name: Translated, districts: District[]][] = [
  [
    'velmoraIsland',
    ['Velmora Island', '維爾莫拉島', '维尔莫拉岛', 'ヴェルモラ島', '벨모라섬'],
    ['lanternQuay', 'kestrelHill', 'mintSquare'],
  ],
  [
    'ardevine',
    ['Ardevine', '雅德文', '雅德文', 'アルデヴィン', '아르데빈'],
    ['saltgate', 'weaversCross', 'amberPark'],
  ],
  [
    'pellomar',
    ['Pellomar', '佩洛馬', '佩洛马', 'ペロマー', '펠로마'],
    ['fernValley', 'otterBay', 'farPoint'],
  ],
];

/**
 * A key is also the name of the operator's web site: the service creates one site per entry and
 * builds route links from it.
 */
export const OPERATORS = {
  gullway: ['Gullway', '海鷗巴士', '海鸥巴士', 'ガルウェイ', '걸웨이'],
  tidebus: ['Tidebus', '潮汐巴士', '潮汐巴士', 'タイドバス', '타이드버스'],
  ridgelink: ['Ridgelink', '山嶺巴士', '山岭巴士', 'リッジリンク', '리지링크'],
} satisfies Record<string, Translated>;

/**
 * The position of a route in the list matters too, since the service derives its bay and daytime
 * hours from the index. Inserting a route shifts those of the ones after it.
 */
export interface Route {
  /**
   * Part of the route's address on the operator's site. A number that begins with A gets a second
   * departure stop.
   */
  number: string;
  /**
   * Typed by the keys of OPERATORS, which is what lets the service look the name up without a
   * check.
   */
  operator: keyof typeof OPERATORS;
  /** In the order of a bus that leaves the airport. */
  calls: District[];
  /**
   * In whole dollars, for the ride from the airport. The ride back costs 2 less, so A3 is $42 out
   * and $40 in.
   */
  fare: number;
  /**
   * Absent on a route that runs both ways. E40 has 'to' and so gets no departure fields, while N5
   * has 'from' and gets no arrival fields.
   */
  only?: 'from' | 'to';
}

/** A number that begins with N is a night route. */
export const ROUTES: Route[] = [
  { number: 'A3', operator: 'gullway', calls: ['lanternQuay', 'kestrelHill'], fare: 42 },
  { number: 'A21', operator: 'gullway', calls: ['saltgate', 'weaversCross'], fare: 34 },
  { number: 'A12', operator: 'gullway', calls: ['saltgate', 'lanternQuay', 'mintSquare'], fare: 46 },
  { number: 'A35', operator: 'ridgelink', calls: ['otterBay', 'fernValley'], fare: 28 },
  { number: 'E14', operator: 'tidebus', calls: ['otterBay', 'saltgate', 'amberPark'], fare: 19 },
  { number: 'E26', operator: 'tidebus', calls: ['fernValley', 'amberPark', 'weaversCross'], fare: 22 },
  { number: 'E40', operator: 'ridgelink', calls: ['fernValley', 'otterBay'], fare: 14, only: 'to' },
  { number: 'N5', operator: 'gullway', calls: ['saltgate', 'mintSquare'], fare: 52, only: 'from' },
  { number: 'N18', operator: 'tidebus', calls: ['otterBay', 'weaversCross', 'amberPark'], fare: 38 },
];

/**
 * The airport entry heads the stop list of each route, nightRemark goes with night buses that
 * leave the airport, and site is the body of the operators' pages.
 */
export const TEXTS = {
  airport: ['Airport', '機場', '机场', '空港', '공항'],
  nightRemark: [
    'Runs every 30 minutes. Wait inside the terminal until the bus arrives.',
    '每 30 分鐘一班，請在客運大樓內候車。',
    '每 30 分钟一班，请在客运大楼内候车。',
    '30分間隔で運行します。ターミナル内でお待ちください。',
    '30분 간격으로 운행합니다. 터미널 안에서 기다려 주세요.',
  ],
  site: [
    'Timetables, fares and service changes for our airport routes.',
    '機場路線的時間表、車費及服務變動。',
    '机场线路的时刻表、票价及服务变动。',
    '空港路線の時刻表、運賃、運行情報をご案内します。',
    '공항 노선의 시간표, 요금, 운행 변경 안내입니다.',
  ],
} satisfies Record<string, Translated>;
