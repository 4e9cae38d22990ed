/*
 * Picks the chat's answer to a question and writes it in the asker's language. answerTo looks for
 * flights named in the question first, then for the first topic whose words match, and otherwise
 * shows the menu. Each of these leads to a Script, which builds the Answer when it is called with
 * the language.
 */
import type { LanguageCode, OperatingFlightSegment } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { picture } from '../../pictures/addresses';
import { websiteUrl } from '../website/topics';
import { flightCard, flightsNamedIn, nextFlights } from './flightCards';
import { amenityCards, artCards, brandCards } from './placeCards';
import { TEXTS, WAYS_TO_TOWN, WELCOME_CARDS } from './texts';

/** One message, or at least two chunks. A chunk is an item or a list of them. */
type Answer = { message: object } | { chunks: unknown[]; isSlow?: boolean };
type Script = (lang: LanguageCode) => Answer;

/**
 * Gives exactly two chunks, the opening line and the list of cards. An empty list still counts as
 * a chunk, which keeps to the minimum of two.
 */
const cards =
  (opening: Translated, make: (lang: LanguageCode) => object[]): Script =>
  (lang) => ({ chunks: [inLanguage(opening, lang), make(lang)] });

/**
 * The opening is chosen from the number of flights found. With none, the answer is the noFlight
 * text and an empty list.
 */
const flights = (found: OperatingFlightSegment[]): Script =>
  cards(found.length > 0 ? TEXTS.flights : TEXTS.noFlight, (lang) =>
    found.map((flight) => flightCard(flight, lang)),
  );

/**
 * Each way to town is a chunk of its own, so the table needs at least two entries.
 */
const waysToTown: Script = (lang) => ({
  isSlow: true,
  chunks: WAYS_TO_TOWN.map((way) => ({ type: 'transportation', text: inLanguage(way, lang) })),
});

/**
 * The address stands in for the %s of the translated text and leads to the page in the same
 * language.
 */
const wifi: Script = (lang) => ({
  message: { text: inLanguage(TEXTS.wifi, lang).replace('%s', websiteUrl('privacy', lang)) },
});

const photo: Script = (lang) => ({
  message: {
    text: inLanguage(TEXTS.photo, lang),
    attachment: { type: 'image', payload: { url: picture('plane-takeoff') } },
  },
});

const thanks: Script = (lang) => ({
  message: { text: inLanguage(TEXTS.welcome, lang), survey: inLanguage(TEXTS.survey, lang) },
});

/**
 * The answer when nothing else matches. Each button shows a short title and carries a whole
 * question in the same language, in words that answerTo can take.
 */
const menu: Script = (lang) => {
  const buttons = WELCOME_CARDS.map(({ title, question }) => ({
    title: inLanguage(title, lang),
    payload: inLanguage(question, lang),
  }));
  const payload = { template_type: 'button', text: inLanguage(TEXTS.menu, lang), buttons };
  return { message: { attachment: { type: 'template', payload } } };
};

/** The first topic that a question touches is answered. */
const TOPICS: [words: RegExp, script: Script][] = [
  [/parsing error/i, () => ({ message: { text: { response: ['Parsing Error. Please try again'] } } })],
  [/arriv|抵港|抵達|到达|到着|도착/i, (lang) => flights(nextFlights({ arrival: true }))(lang)],
  [/flight|depart|航班|フライト|出発|항공편|출발/i, (lang) => flights(nextFlights({ arrival: false }))(lang)],
  [
    /\beat|food|hungry|coffee|restaurant|吃|餐|咖啡|食|먹|식/i,
    cards(TEXTS.dining, (lang) => brandCards('dining', lang)),
  ],
  [
    /shop|buy|gift|店|購物|购物|買|买|ショップ|쇼핑|매장/i,
    cards(TEXTS.shops, (lang) => brandCards('Shopping', lang)),
  ],
  [/\bart\b|exhibit|藝術|艺术|展|アート|예술|전시/i, cards(TEXTS.art, artCards)],
  [/shower|facilit|charg|淋浴|設施|设施|シャワー|施設|샤워|시설/i, cards(TEXTS.amenities, amenityCards)],
  [
    /wait|to do|place|等候|候機|候机|待ち|기다/i,
    cards(TEXTS.pastime, (lang) =>
      [brandCards('Shopping', lang)[0], artCards(lang)[0], ...amenityCards(lang)].flatMap(
        (card) => card ?? [],
      ),
    ),
  ],
  [/city|town|train|\bbus|taxi|市區|市区|市内|交通|시내|교통/i, waysToTown],
  [/wi-?fi|internet|上網|上网|와이파이/i, wifi],
  [/photo|picture|相片|照片|写真|사진/i, photo],
  [/thank|bye|謝|谢|ありがと|감사|고마/i, thanks],
];

export function answerTo(question: string, lang: LanguageCode): Answer {
  const named = flightsNamedIn(question, lang);
  // Named flights win over any topic, and even an empty list of them counts, since an array is
  // truthy. Among the topics order decides: "Is there a shop in town?" meets shop before town and
  // gets shops, not the ways to town. The patterns have no g flag, so test keeps no position
  // between questions.
  const script = named ? flights(named) : TOPICS.find(([words]) => words.test(question))?.[1];
  return (script ?? menu)(lang);
}
