/*
 * Holds the table of airports and makes API records from it, joining each airport to its country
 * and time zone. The country code on a row is the key to both. `DESTINATIONS` feeds the flight
 * planner, so the table also decides where flights go.
 */
import type { Airport, LanguageCode } from '@tarvo/api/records';
import { settings } from '@tarvo/settings';
import { inLanguage, type Translated } from '../../frame/languages';
import { type CountryCode, countryRecord } from './countries';

export const HOME_AIRPORT = 'QVX';

/**
 * The signs in `Etc/GMT` names are reversed: 'Etc/GMT-9' is nine hours ahead of UTC and
 * 'Etc/GMT+8' is eight behind. A new country fails to compile until it has a zone here.
 */
const ZONES: Record<CountryCode, string> = {
  QV: settings.homeTimeZone,
  XN: 'Etc/GMT-1',
  XS: 'Asia/Kolkata',
  XB: 'Etc/GMT-2',
  XK: 'Etc/GMT-9',
  XT: 'Etc/GMT-7',
  XO: 'Etc/GMT-4',
  XC: 'Etc/GMT+8',
  XM: 'Etc/GMT-8',
  XA: 'Etc/GMT-10',
};

/**
 * Add new rows at the end. A row's position decides which baggage tags its airport reads, and the
 * planner picks destinations from this order.
 */
const ROWS: [iata: string, country: CountryCode, city: Translated][] = [
  [HOME_AIRPORT, 'QV', ['Velmora', '維爾莫拉', '维尔莫拉', 'ヴェルモラ', '벨모라']],
  ['QVS', 'QV', ['South Skerry', '南礁島', '南礁岛', 'サウススケリー', '사우스스케리']],
  ['XVN', 'XN', ['Vinterhavn', '溫特港', '温特港', 'ヴィンターハウン', '빈테르하운']],
  ['XFJ', 'XN', ['Fjellby', '菲耶比', '菲耶比', 'フィエルビー', '피엘뷔']],
  ['XSK', 'XN', ['Skarnes Bay', '斯卡內灣', '斯卡内湾', 'スカーネスベイ', '스카르네스베이']],
  ['XAM', 'XS', ['Amarapet', '阿瑪拉佩', '阿玛拉佩', 'アマラペット', '아마라페트']],
  ['XJA', 'XS', ['Jalvani', '賈瓦尼', '贾瓦尼', 'ジャルヴァニ', '잘바니']],
  ['XRU', 'XS', ['Rudrakot', '魯德拉科', '鲁德拉科', 'ルドラコット', '루드라코트']],
  ['QBA', 'XB', ['Bastavia', '巴斯塔維亞', '巴斯塔维亚', 'バスタヴィア', '바스타비아']],
  ['QLM', 'XB', ['Lumeray', '盧梅雷', '卢梅雷', 'リュムレー', '뤼므레']],
  ['QSO', 'XB', ['Saint Orelle', '聖奧雷爾', '圣奥雷尔', 'サントレール', '생토렐']],
  ['XHO', 'XK', ['Hoshimi', '星見', '星见', '星見', '호시미']],
  ['XMZ', 'XK', ['Mizunagi', '水凪', '水凪', '水凪', '미즈나기']],
  ['XAO', 'XK', ['Aokaze', '青風', '青风', '青風', '아오카제']],
  ['XYU', 'XK', ['Yukihara', '雪原', '雪原', '雪原', '유키하라']],
  ['QCO', 'XT', ['Coral Reach', '珊瑚灘', '珊瑚滩', 'コーラルリーチ', '코럴리치']],
  ['QPL', 'XT', ['Palmeru', '帕梅魯', '帕梅鲁', 'パルメル', '팔메루']],
  ['QTK', 'XT', ['Tikanoa', '蒂卡諾亞', '蒂卡诺亚', 'ティカノア', '티카노아']],
  ['QZA', 'XO', ['Zaharin', '扎哈林', '扎哈林', 'ザハリン', '자하린']],
  ['QDU', 'XO', ['Dunemar', '杜內馬', '杜内马', 'デュネマール', '두네마르']],
  ['XPE', 'XC', ['Port Esmer', '埃斯默港', '埃斯默港', 'ポートエスマー', '포트에스머']],
  ['XRW', 'XC', ['Redwillow', '紅柳城', '红柳城', 'レッドウィロー', '레드윌로']],
  ['XSV', 'XC', ['San Verano', '聖維拉諾', '圣维拉诺', 'サンベラーノ', '산베라노']],
  ['QYH', 'XM', ['Yunhai', '雲海', '云海', '雲海', '윈하이']],
  ['QLZ', 'XM', ['Lanzhu', '蘭珠', '兰珠', '蘭珠', '란주']],
  ['QJP', 'XM', ['Jinpo', '錦坡', '锦坡', '錦坡', '진포']],
  ['QMW', 'XM', ['Mingwan', '明灣', '明湾', '明湾', '밍완']],
  ['XWA', 'XA', ['Wattlebank', '沃特班克', '沃特班克', 'ワトルバンク', '와틀뱅크']],
  ['XGL', 'XA', ['Goldmere', '金湖城', '金湖城', 'ゴールドミア', '골드미어']],
  ['XKO', 'XA', ['Koorabin', '庫拉賓', '库拉宾', 'クーラビン', '쿠라빈']],
];

/**
 * The English and Korean texts begin with a space because they are joined straight onto the city
 * name; the other three need none.
 */
const INTERNATIONAL: Translated = [' International Airport', '國際機場', '国际机场', '国際空港', ' 국제공항'];

/** Most airports read both models of baggage tag, some read one, and this one reads neither. */
const WITHOUT_TAG_READERS = 'XYU';

/**
 * Gives undefined for a code that is not in the table.
 */
export const countryOf = (airport: string) => ROWS.find(([iata]) => iata === airport)?.[1];

/**
 * The home airport is left out so that no flight has it at both ends.
 */
export const DESTINATIONS = ROWS.map(([iata]) => iata).filter((iata) => iata !== HOME_AIRPORT);

/**
 * Index 4 (XSK) lacks the first model and index 6 (XJA) lacks the Pro. XYU, at index 14, fails the
 * first rule anyway, but 14 % 7 is 0, so only the exception denies it the Pro.
 */
export const airportRecords = (lang?: LanguageCode): Airport[] =>
  ROWS.map(([iata, country, city], index) => ({
    iata,
    icao: iata === HOME_AIRPORT ? 'ZUMO' : `Z${iata}`,
    name: inLanguage(city, lang) + inLanguage(INTERNATIONAL, lang),
    city: inLanguage(city, lang),
    timezone: ZONES[country],
    country: countryRecord(country, lang),
    luggoLinkSupported: index % 5 !== 4 && iata !== WITHOUT_TAG_READERS,
    luggoProLinkSupported: index % 7 !== 6 && iata !== WITHOUT_TAG_READERS,
  }));
