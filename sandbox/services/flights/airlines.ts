/*
 * Holds the table of airlines and turns it into API records in a given language. The rows become
 * `AIRLINES` once, at load, and the flight planner draws carriers from that list. Website and
 * check-in links are built from the airline's English name.
 */
import type { Airline, LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { siteOrigin } from '../../frame/sites';
import { airlineLogo } from '../../pictures/addresses';
import { airlineSiteName } from './airlineSites';

type Row = [iata: string, icao: string, terminal: string, aisles: string, name: Translated];

/**
 * The order matters. The planner favours the first two rows and picks others by position, so
 * moving a row changes the planned flights. The last two rows lose contact details: of twelve
 * airlines, indexes 0 to 10 get a telephone, ending in 10 to 20, and indexes 0 to 9 get a website.
 */
const ROWS: Row[] = [
  ['ZQ', 'ZMQ', '1', 'A B', ['Zumo Air', '祖莫航空', '祖莫航空', 'ズモ航空', '주모항공']],
  [
    'XV',
    'XVM',
    '1',
    'C',
    ['Velmora Airways', '維爾莫拉航空', '维尔莫拉航空', 'ヴェルモラ航空', '벨모라항공'],
  ],
  [
    'Q7',
    'QNL',
    '1',
    'D',
    ['Norland Wings', '諾蘭之翼航空', '诺兰之翼航空', 'ノーランドウィングス', '노를란드윙스'],
  ],
  ['Z4', 'ZSD', '1', 'E', ['Sundara Airlines', '桑達拉航空', '桑达拉航空', 'スンダラ航空', '순다라항공']],
  [
    'QB',
    'QBV',
    '1',
    'A D B',
    ['Air Belvaria', '貝瓦利亞航空', '贝瓦利亚航空', 'ベルヴァリア航空', '에어벨바리아'],
  ],
  ['XK', 'XKS', '1', 'F', ['Kaisho Skyways', '海翔航空', '海翔航空', 'カイショウ航空', '가이쇼항공']],
  ['QT', 'QTS', '2', 'P', ['Tessaly Hopper', '泰莎莉快運', '泰莎莉快运', 'テッサリーホッパー', '테살리호퍼']],
  ['ZD', 'ZDS', '1', 'G', ['Dune Star', '沙丘之星航空', '沙丘之星航空', 'デューンスター航空', '듄스타항공']],
  [
    'XC',
    'XCP',
    '1',
    'H',
    [
      'Calderon Transocean',
      '卡德隆越洋航空',
      '卡德隆越洋航空',
      'カルデロン・トランスオーシャン',
      '칼데론 트랜스오션',
    ],
  ],
  [
    'QM',
    'QMV',
    '1',
    'J K',
    ['Marivo Eastwind', '瑪瑞沃東風航空', '玛瑞沃东风航空', 'マリボ東風航空', '마리보동풍항공'],
  ],
  ['X9', 'XAU', '1', 'G H', ['Aurelian', '奧瑞利亞航空', '奥瑞利亚航空', 'アウレリア航空', '아우렐리아항공']],
  ['ZP', 'ZPF', '2', 'Q', ['Puffinjet', '海鸚快線', '海鹦快线', 'パフィンジェット', '퍼핀제트']],
];

/**
 * The planner compares these objects by identity and uses them as Map keys, so pass them on
 * without copying. Aisles 'A D B' become a list of three.
 */
export const AIRLINES = ROWS.map(([iata, icao, terminal, aisles, name]) => ({
  iata,
  icao,
  terminal,
  aisles: aisles.split(' '),
  name,
}));

export type Carrier = (typeof AIRLINES)[number];

/** The last airline has no contact details, and the one before it only a telephone. */
export const airlineRecords = (lang?: LanguageCode): Airline[] =>
  AIRLINES.map(({ iata, icao, name }, index) => ({
    iata,
    icao,
    name: inLanguage(name, lang),
    logo: { url: airlineLogo(iata) },
    squareLogo: { url: airlineLogo(iata) },
    ...(index < AIRLINES.length - 1 && { phoneNumber: `+999 5550 01${10 + index}` }),
    ...(index < AIRLINES.length - 2 && {
      website: siteOrigin(airlineSiteName(name)),
      checkinPage: `${siteOrigin(airlineSiteName(name))}/check-in?lang=${lang ?? 'en'}`,
    }),
  }));
