import type { AirportCountry, LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';

type Row = [
  name: Translated,
  currency: string,
  symbol: string,
  sockets: string,
  voltages: string,
  police: string,
];

const COUNTRIES = {
  QV: [['Velmora', '維爾莫拉', '维尔莫拉', 'ヴェルモラ', '벨모라'], 'VMD', 'V$%s', 'G', '220', '919'],
  XN: [['Norland', '諾蘭', '诺兰', 'ノーランド', '노를란드'], 'XNK', '%s kr', 'C F', '230', '114'],
  XS: [['Sundara', '桑達拉', '桑达拉', 'スンダラ', '순다라'], 'XSR', 'Sr %s', 'C D M', '230', '105'],
  XB: [['Belvaria', '貝瓦利亞', '贝瓦利亚', 'ベルヴァリア', '벨바리아'], 'XBL', '%s bl', 'C E', '230', '117'],
  XK: [['Kaisho', '海翔', '海翔', 'カイショウ', '가이쇼'], 'XKY', 'K¥%s', 'A B', '100', '121'],
  XT: [
    ['Tessaly Isles', '泰莎莉群島', '泰莎莉群岛', 'テッサリー諸島', '테살리 제도'],
    'XTP',
    'T$%s',
    'A B O',
    '230 110',
    '166',
  ],
  XO: [['Oshmara', '奧什馬拉', '奥什马拉', 'オシュマラ', '오슈마라'], 'XOM', '%s om', 'C J L', '230', '133'],
  XC: [['Calderon', '卡德隆', '卡德隆', 'カルデロン', '칼데론'], 'XCP', 'C$%s', 'A B N', '120', '191'],
  XM: [['Marivo', '瑪瑞沃', '玛瑞沃', 'マリボ', '마리보'], 'XMY', 'M¥%s', 'A C I', '220', '151'],
  XA: [['Aurelia', '奧瑞利亞', '奥瑞利亚', 'アウレリア', '아우렐리아'], 'XAD', 'A$%s', 'I H K', '240', '101'],
} satisfies Record<string, Row>;

export type CountryCode = keyof typeof COUNTRIES;

export function countryRecord(code: CountryCode, lang?: LanguageCode): AirportCountry {
  const [name, currencyCode, currencySymbol, sockets, voltages, police] = COUNTRIES[code];
  return {
    code,
    countryCode: code,
    name: inLanguage(name, lang),
    keywordMapping: [...new Set(name)],
    currencyCode,
    currencySymbol,
    powerSocketTypes: sockets.split(' '),
    powerSocketVoltages: voltages.split(' '),
    policePhoneNumber: police,
    fireAmbulancePhoneNumber: String(Number(police) + 1),
  };
}
