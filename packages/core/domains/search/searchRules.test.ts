/*
 * Checks the rules that shape search results, without rendering anything: headers and dividers,
 * the joining of categories, the order of names, grouping by day, matches across languages and the
 * list of recent searches. Most cases are tables. Rows are built from bare type names and compared
 * as one line of text, so a failure shows the whole outline.
 */
import type { ContentfulPage } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { aBrand } from '@tarvo/testing/shops';
import { translate } from '../../language/engine';
import { withNewestSearch } from '../../lists/withNewestSearch';
import { mapShopDataToShopSummaries } from '../shops/shopSummaries';
import { type CategoryId, configuredCategories, joinCategories } from './categories';
import { matchedFlightNumber } from './matchedNumber';
import { findBrands, findFacilityCards } from './nameMatches';
import { createRow, type RowType, type UniversalSearchRow } from './rows';
import { buildFlightResults } from './scheduleRows';
import { addHeadersAndDividers, sortResultsBySearchText } from './sections';

/**
 * Passes the key alone, so the outlines below hold titles such as "Airport" and not keys.
 */
const t: Parameters<typeof addHeadersAndDividers>[1] = (key) => translate(key);
/**
 * The position in the id keeps rows of the same type apart, as in airport0 and airport1.
 */
const rowsOf = (...types: RowType[]) =>
  types.map((type, n) => createRow({ id: `${type}${n}`, type, display: '' }));
const outline = (rows: UniversalSearchRow[]) =>
  rows.map(({ type, display }) => (type === 'section-header-main' ? `#${display}` : type)).join(' ');

// In the second case "transport" has no title and so counts as no section, which is why the ferry
// header comes without a divider. That header stands above the date, since a separator takes the
// type of the next other row. In the third case nothing follows the separator, so it gets no
// header.
test.each<[RowType[], string]>([
  [
    ['airport', 'airport', 'airline', 'view-more', 'date-separator', 'flight', 'date-separator', 'flight'],
    '#Airport airport airport divider #Airline airline view-more divider #Flight Schedule date-separator flight date-separator flight',
  ],
  [['transport', 'date-separator', 'ferry'], 'transport #Ferry Schedule date-separator ferry'],
  [['shop', 'date-separator'], 'shop date-separator'],
])('headers and dividers for %j', (types, expected) => {
  expect(outline(addHeadersAndDividers(rowsOf(...types), t))).toBe(expected);
});

describe('the "All" tab', () => {
  const ids: CategoryId[] = ['Flights', 'Transport', 'Dines', 'Shops'];
  // Only Dines and Shops, at positions 2 and 3, may have a "View more" row.
  const categories = ids.map((id, position) => ({ id, name: id, viewMore: position > 1 }));
  const dines = (count: number) => Array<RowType>(count).fill('dine');

  // Flights stand without a header and a lone ferry does too, while transport and bus rows come
  // under one. Six dines are shown whole. With seven, the last gives way to "View more".
  test.each<[RowType[][], string]>([
    [[['flight'], [], [], ['shop']], 'flight divider #Shops shop'],
    [[[], ['ferry'], [], []], 'ferry'],
    [[[], ['transport', 'bus'], [], []], '#Transport transport bus'],
    [[[], [], dines(6), []], `#Dines ${dines(6).join(' ')}`],
    [[[], [], dines(7), []], `#Dines ${dines(6).join(' ')} view-more`],
  ])('joins %j', (lists, expected) => {
    const rows = lists.map((types) => rowsOf(...types));
    expect(outline(joinCategories(categories, rows, jest.fn()))).toBe(expected);
  });
});

// No configuration gives no categories, while one without a sequence gives the full default list.
// In a given sequence "All" and the unknown "Hotels" drop out, and the second "Shops" is ignored.
test.each([
  [undefined, []],
  [{}, ['Flights', 'Transport', 'Dines', 'Shops', 'Facilities & Services']],
  [{ categoryDisplaySequence: ['Shops', 'All', 'Flights', 'Hotels', 'Shops'] }, ['Shops', 'Flights']],
])('the categories of the configuration %j', (config, expected) => {
  expect(configuredCategories(config)).toEqual(expected);
});

// "Café Lumen" and "candle shop" both start with "ca" once normalised, and f comes before n.
// "Arcade" only contains it, so it goes last although it leads the alphabet.
test('names that start with the query come first, whatever their case and accents', () => {
  const rows = ['Arcade', 'candle shop', 'Café Lumen'].map((display) =>
    createRow({ id: display, type: 'shop', display }),
  );
  expect(sortResultsBySearchText(rows, 'CA').map(({ id }) => id)).toEqual([
    'Café Lumen',
    'candle shop',
    'Arcade',
  ]);
});

// The flight given second comes first, because its earlier day, 2031-05-10, decides. A previous
// date of one blank counts as none.
test('flights are grouped by the day on which they were first scheduled', () => {
  const flights = [
    aFlight('late', { displayDate: '2031-05-11', previousDisplayDate: ' ' }),
    aFlight('moved', { displayDate: '2031-05-11', previousDisplayDate: '2031-05-10' }),
  ];
  expect(buildFlightResults(flights, { t, language: 'en' }).map(({ id }) => id)).toEqual([
    'date-separator-2031-05-10',
    'flight-2031-05-10-moved',
    'date-separator-2031-05-11',
    'flight-2031-05-11-late',
  ]);
});

// "10" occurs in all three numbers, and the flight's own number wins. "vb9" fits only the code
// share VB910, so that number is shown with its own carrier.
test.each([
  ['', 'Q7101', 'Q7'],
  ['10', 'Q7101', 'Q7'],
  ['vb9', 'VB910', 'VB'],
  ['elsewhere', 'Q7101', 'Q7'],
])('typing "%s" shows the flight as %s', (typed, number, carrier) => {
  const codeShareFlights = [
    { codeShareFlightNumber: 'ZQ810', iataCodeShareAirline: 'ZQ' },
    { codeShareFlightNumber: 'VB910', iataCodeShareAirline: 'VB' },
  ];
  expect(matchedFlightNumber(aFlight('a', { codeShareFlights }), typed)).toEqual({ number, carrier });
});

describe('a hit in a language whose list is in another order', () => {
  test('finds the same brand, in its own category only', () => {
    const dining = (name: string) => aBrand(name, 'dining', []);
    // Cedar is first in the Chinese list and second in the English one. The key ties the two
    // together, so the hit has the English name and position 1.
    const shops = {
      en: { brand: { basil: dining('Basil'), cedar: dining('Cedar') } },
      'zh-Hant': { brand: { cedar: dining('雪松'), basil: dining('羅勒') } },
    };
    const summaries = mapShopDataToShopSummaries(t, shops, 'en');
    expect(findBrands('雪松', summaries, 'dining')).toMatchObject([
      { brand: { name: 'Cedar' }, position: 1 },
    ]);
    expect(findBrands('雪松', summaries, 'Shopping')).toEqual([]);
  });

  test('finds the same card, on facility pages only', () => {
    const page = (id: string, title: string): ContentfulPage => ({
      id,
      title: id,
      sections: [{ contentType: 'card-section', cardItems: [{ title }] }],
    });
    const [care, medical] = [
      'service_and_facilities_child_care',
      'service_and_facilities_medical_services',
    ] as const;
    // The query also fits the shuttle card of the taxi page, which must not be found because that
    // page is no facility page. The medical page is at index 0 in Chinese and 2 in English, so the
    // expected 1 is its place in neither full list.
    const pages = {
      en: [page('taxis', 'Clinic shuttle'), page(care, 'Nursery'), page(medical, 'Clinic')],
      'zh-Hans': [page(medical, '诊所'), page('taxis', '诊所班车'), page(care, '育婴室')],
    };
    expect(findFacilityCards('诊所', pages, 'en')).toEqual([
      { card: { title: 'Clinic' }, position: '1-0-0' },
    ]);
  });
});

// Searching again for the newest entry leaves it in place with its old spelling. An older match is
// removed and the new text goes first. With ten entries held, adding "k" pushes out "j".
test.each([
  ['Café Taxi', 'cafe', 'Café Taxi'],
  ['Gate Taxi Café', 'cafe', 'cafe Gate Taxi'],
  ['a b c d e f g h i j', 'k', 'k a b c d e f g h i'],
])('the recent searches "%s" after searching for %s', (before, query, after) => {
  const entries = before.split(' ').map((text) => ({ query: text }));
  expect(withNewestSearch(entries, { query }).map((entry) => entry.query)).toEqual(after.split(' '));
});
