/*
 * Holds the coded names of coach and ferry operators, cities, border gateways, stations and ports,
 * and turns them into lists in one language. The codes are also the vocabulary of the timetables,
 * which take their types from the keys here, so a renamed code breaks the route tables at compile
 * time. `coachLists` and `ferryLists` build their answers afresh from the tables, in the order in
 * which the entries are written.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { brandLogo } from '../../pictures/addresses';
import { AIRPORT_NAME, websiteUrl } from '../website/topics';

/**
 * Each name is a tuple in a fixed order: English, traditional Chinese, simplified Chinese,
 * Japanese, Korean.
 */
type Names = Record<string, Translated>;

export const COACH_AGENTS = {
  HBL: ['Harbourline', '港灣快線', '港湾快线', 'ハーバーライン', '하버라인'],
  JDE: ['Jade Express', '翡翠直通巴士', '翡翠直通巴士', 'ジェイドエクスプレス', '제이드 익스프레스'],
  SWL: ['Swallow Coaches', '飛燕客運', '飞燕客运', 'スワローコーチ', '스왈로 코치'],
} satisfies Names;

/**
 * The keys serve as departure and arrival cities of coaches, and ports refer to them too.
 * `SHUTTLE_ROUTES` stands among them because every coach route needs a city, even the shuttle.
 */
export const CITIES = {
  YUNHAI: ['Yunhai', '雲海', '云海', '雲海', '윈하이'],
  LANZHU: ['Lanzhu', '蘭珠', '兰珠', '蘭珠', '란주'],
  JINPO: ['Jinpo', '錦坡', '锦坡', '錦坡', '진포'],
  MINGWAN: ['Mingwan', '明灣', '明湾', '明湾', '밍완'],
  VELMORA: ['Velmora', '維爾莫拉', '维尔莫拉', 'ヴェルモラ', '벨모라'],
  SHUTTLE_ROUTES: ['Shuttle Routes', '穿梭路線', '穿梭路线', 'シャトル路線', '셔틀 노선'],
} satisfies Names;

export const GATEWAYS = {
  HERON_BRIDGE: ['Heron Bridge', '蒼鷺大橋口岸', '苍鹭大桥口岸', 'ヘロン大橋検問所', '헤론대교 검문소'],
  REED_BAY: ['Reed Bay', '蘆葦灣口岸', '芦苇湾口岸', 'リード湾検問所', '리드만 검문소'],
} satisfies Names;

export const STATIONS = {
  VELMORA_INTERNATIONAL_AIRPORT: AIRPORT_NAME,
  CLOCK_TOWER: ['Clock Tower', '鐘樓', '钟楼', '時計塔', '시계탑'],
  SILK_MARKET: ['Silk Market', '絲綢市場', '丝绸市场', 'シルク市場', '실크 시장'],
  NORTH_STATION: ['North Station', '北站', '北站', '北駅', '북역'],
  LOTUS_PARK: ['Lotus Park', '蓮花公園', '莲花公园', 'ロータス公園', '연꽃 공원'],
  EXPO_CENTRE: ['Expo Centre', '博覽中心', '博览中心', 'エキスポセンター', '엑스포 센터'],
  OLD_WHARF: ['Old Wharf', '舊碼頭', '旧码头', '旧埠頭', '옛 부두'],
  UNIVERSITY: ['University Town', '大學城', '大学城', '学園都市', '대학가'],
  BRIDGE_PLAZA: ['Bridge Plaza', '大橋廣場', '大桥广场', 'ブリッジプラザ', '브리지 플라자'],
} satisfies Names;

export const FERRY_AGENTS = {
  '3P': ['Pearlwake Ferries', '珠浪客輪', '珠浪客轮', 'パールウェイクフェリー', '펄웨이크 페리'],
  '8T': ['Tern Jet', '燕鷗飛航', '燕鸥飞航', 'ターンジェット', '턴제트'],
  // An airline, which only sells seats on the others' sailings.
  ZQ: ['Zumo Air', '祖莫航空', '祖莫航空', 'ズモ航空', '주모항공'],
} satisfies Names;

/**
 * `satisfies` checks each port's city against `CITIES` and still keeps the literal port codes as
 * keys.
 */
export const PORTS = {
  QVX: [
    [
      'Velmora Airport Pier',
      '維爾莫拉機場碼頭',
      '维尔莫拉机场码头',
      'ヴェルモラ空港埠頭',
      '벨모라 공항 부두',
    ],
    'VELMORA',
  ],
  YHS: [['Yunhai Shell Quay', '雲海貝殼碼頭', '云海贝壳码头', '雲海シェル埠頭', '윈하이 셸 부두'], 'YUNHAI'],
  LZH: [['Lanzhu Harbour', '蘭珠港', '兰珠港', '蘭珠港', '란주항'], 'LANZHU'],
  JPL: [['Jinpo Lighthouse', '錦坡燈塔碼頭', '锦坡灯塔码头', '錦坡灯台埠頭', '진포 등대 부두'], 'JINPO'],
  MWO: [['Mingwan Outer Pier', '明灣外港', '明湾外港', '明湾外港', '밍완 외항'], 'MINGWAN'],
} satisfies Record<string, [name: Translated, city: keyof typeof CITIES]>;

const REGION: Translated = ['Marivo', '瑪瑞沃', '玛瑞沃', 'マリボ', '마리보'];
/**
 * The leading space in English and Korean matters, since the suffix is simply appended:
 * "Harbourline" becomes "Harbourline Limited", while "港灣快線" becomes "港灣快線有限公司".
 */
const LIMITED: Translated = [' Limited', '有限公司', '有限公司', '株式会社', ' 주식회사'];

const named = (names: Names, lang?: LanguageCode) =>
  Object.entries(names).map(([code, name]) => ({ code, name: inLanguage(name, lang) }));

export const coachLists = (lang?: LanguageCode) => ({
  coachAgents: named(COACH_AGENTS, lang).map((agent) => ({
    ...agent,
    fullName: agent.name + inLanguage(LIMITED, lang),
    logo: { url: brandLogo('bus', agent.code) },
  })),
  coachCities: named(CITIES, lang).map((city) => ({ ...city, region: inLanguage(REGION, lang) })),
  coachBorderGateways: named(GATEWAYS, lang),
  coachStations: named(STATIONS, lang),
});

/**
 * A port stores only its city's code, and the city's name is looked up in `CITIES`, so both names
 * come out in the same language.
 */
export const ferryLists = (lang?: LanguageCode) => ({
  ferryAgents: named(FERRY_AGENTS, lang).map((agent) => ({
    ...agent,
    logo: { url: brandLogo('ship', agent.code) },
    website: websiteUrl('coaches', lang),
  })),
  ferryPorts: Object.entries(PORTS).map(([code, [name, city]]) => ({
    code,
    name: inLanguage(name, lang),
    city: inLanguage(CITIES[city], lang),
  })),
});
