/*
 * Builds the configuration that the app receives at its start, with texts and links prepared per
 * language. `perLanguage` is handed small builders such as `popularSearches` and `moreMenuItems`,
 * which take a language and return that language's part. Links to the website come from
 * `websiteLink`, and the face-boarding routes from the partner airlines that the remote
 * configuration uses too. Nothing is kept between calls: `appConfig` assembles a new object each
 * time.
 */
import type { AppInitConfig, ContentfulLink, LanguageCode } from '@tarvo/api/records';
import { inLanguage, perLanguage, type Translated } from '../../frame/languages';
import { iconPicture, picture } from '../../pictures/addresses';
import { websiteLink } from '../website/topics';
import { PARTNER_AIRLINES } from './partnerAirlines';

/**
 * The keys are more than labels: each becomes the page id inside its link. They are also listed in
 * this order, so moving an entry moves it among the popular searches.
 */
const POPULAR_PAGES: Record<string, Translated> = {
  airport_express: ['Airport Express', '機場快線', '机场快线', '空港特急', '공항철도'],
  taxis: ['Taxis', '的士', '出租车', 'タクシー', '택시'],
  guide_departure: ['Departure guide', '離境指南', '出发指南', '出発ガイド', '출발 안내'],
  guide_transit: ['Transfers', '轉機', '中转', '乗り継ぎ', '환승'],
};

/**
 * These are bare search words with no page behind them, so they get a title and no link.
 */
const POPULAR_QUERIES: Translated[] = [
  ['Lounge', '貴賓室', '贵宾室', 'ラウンジ', '라운지'],
  ['Yunhai', '雲海', '云海', '雲海', '윈하이'],
];

/**
 * The two notices differ because the settings path differs between iOS and Android. Both end up in
 * the same `piaConfig`, under separate fields.
 */
const TEXTS = {
  exclusive: ['Exclusive for You', '為你獨家呈獻', '为您专属推荐', 'あなただけの特典', '나만을 위한 혜택'],
  noticeTitle: ['Personal information', '個人資料', '个人信息', '個人情報', '개인정보'],
  noticeIOS: [
    'You decide what Tarvo may use under Settings > Privacy & Security on your iPhone.',
    '你可在 iPhone 的「設定」>「私隱與保安」決定 Tarvo 可使用的資料。',
    '您可在 iPhone 的“设置”>“隐私与安全性”中决定 Tarvo 可使用的信息。',
    'Tarvoが利用できる情報は、iPhoneの「設定」>「プライバシーとセキュリティ」で選べます。',
    'iPhone의 설정 > 개인정보 보호 및 보안에서 Tarvo가 사용할 정보를 선택할 수 있습니다.',
  ],
  noticeAndroid: [
    'You decide what Tarvo may use under Settings > Apps on your phone.',
    '你可在手機的「設定」>「應用程式」決定 Tarvo 可使用的資料。',
    '您可在手机的“设置”>“应用”中决定 Tarvo 可使用的信息。',
    'Tarvoが利用できる情報は、端末の「設定」>「アプリ」で選べます。',
    '휴대폰의 설정 > 앱에서 Tarvo가 사용할 정보를 선택할 수 있습니다.',
  ],
  noticeLink: [
    'Read our privacy notice',
    '閱讀私隱聲明',
    '阅读隐私声明',
    'プライバシーポリシー',
    '개인정보 안내 보기',
  ],
} satisfies Record<string, Translated>;

const popularPages = (lang: LanguageCode) =>
  Object.entries(POPULAR_PAGES).map(([id, titles]) => {
    const title = inLanguage(titles, lang);
    // The title appears both on the entry and inside its link. For `taxis` in English, both read
    // "Taxis" and the page id is "taxis".
    const linkRedirection: ContentfulLink = {
      contentType: 'internal-link',
      title,
      page: { id, title, contentType: 'page' },
    };
    return { title, linkRedirection };
  });

/**
 * Pages come first and queries after them, which makes six entries: four with a link and two
 * without.
 */
const popularSearches = (lang: LanguageCode) => [
  ...popularPages(lang),
  ...POPULAR_QUERIES.map((titles) => ({ title: inLanguage(titles, lang) })),
];

function moreMenuItems(lang: LanguageCode) {
  const linkRedirection = websiteLink('terminals', lang);
  // The menu item borrows its title from the link, so the two cannot drift apart.
  const { title } = linkRedirection;
  return [
    {
      sectionId: 'Passenger Guide',
      position: 4,
      title,
      iconUrl: iconPicture('signpost', 'darkBlue'),
      linkRedirection,
    },
  ];
}

/**
 * The notice descriptions end in a literal "%s" that is not filled here, and the link's wording
 * and address travel beside it in their own fields. Partner airlines are reshaped for the flight
 * token: ZQ becomes `airlineIata` "ZQ" with QBA, QLM and XVN as its supported airports.
 */
export const appConfig = (): AppInitConfig => ({
  universalSearchConfig: {
    recentSearch: true,
    popularSearch: true,
    popularSearchList: perLanguage(popularSearches),
    categoryDisplaySequence: ['Flights', 'Transport', 'Dines', 'Shops', 'Facilities & Services'],
    chatbotRedirectionButton: true,
    secondsTimeoutInterval: 15,
  },
  piaConfig: perLanguage((lang) => ({
    title: inLanguage(TEXTS.noticeTitle, lang),
    descriptionIOS: `${inLanguage(TEXTS.noticeIOS, lang)} %s`,
    descriptionAOS: `${inLanguage(TEXTS.noticeAndroid, lang)} %s`,
    wordingForURL: inLanguage(TEXTS.noticeLink, lang),
    redirectionURL: websiteLink('privacy', lang).url,
  })),
  terminal2Config: { isTerminal2Enabled: true },
  carPark3Config: { isCarPark3Enabled: true },
  topPicksForYou: { isHidden: false },
  hotIconsIndex: [0, 2],
  exclusiveForYou: perLanguage((lang) => ({
    title: inLanguage(TEXTS.exclusive, lang),
    redirectionURL: websiteLink('offers', lang).url,
  })),
  flightToken: {
    externalLink: perLanguage((lang) => websiteLink('flight-token', lang)),
    bannerImage: { url: picture('scan-face', 'flight token', 'strip') },
    flightTokenAvailableList: {
      airlines: PARTNER_AIRLINES.map(({ iata, flightTokenAirports }) => ({
        airlineIata: iata,
        supportedAirports: flightTokenAirports,
      })),
    },
  },
  monotoneConfig: { isMonotoneEnabled: false },
  burgerMenuConfig: perLanguage(moreMenuItems),
  isChatbotEnabled: true,
});
