/*
 * Checks the card rows built from bot messages, the map targets drawn from those rows, and the
 * flight record made from a message. Both table tests go through `rowOf`, which takes its shops
 * from the sandbox and adds a single programme and a fixed address text.
 */
import type { ShopAndDineResponse } from '@tarvo/api/records';
import { sandbox } from '@tarvo/testing/sandbox';
import { translate } from '../../../language/engine';
import type { Translate } from '../../../language/useSprintfTranslation';
import { mapShopDataToShopSummaries } from '../../shops/shopSummaries';
import type { FacilityMessage } from '../protocol/llmItems';
import { buildFacilityRow } from './buildFacilityRow';
import { mapRequestOfAddress, mapRequestOfCard } from './facilityCardRow';
import { mapFlightMessageToSegmentData } from './flightRecord';
import { buildArtAndCultureItemDtoFromArtMessage } from './recordsFromMessage';

const t: Translate = (key) => translate(key);
/**
 * The space after 'Hall' matters, since the area text is joined straight onto it. The builder sets
 * `restricted` to false, hence the 'Non-Restricted' wording expected below.
 */
const cranes = buildArtAndCultureItemDtoFromArtMessage({
  name: 'Cranes',
  location: 'Hall ',
  external_id: 'hall',
});

/**
 * The summaries are derived from the same response that is passed as `shops`, so a brand found in
 * one can be found in the other.
 */
async function rowOf(element: FacilityMessage) {
  const shops: ShopAndDineResponse = (await (await sandbox.call('api/meta/shop-and-dine?lang=en')).json())
    .data;
  const summaries = mapShopDataToShopSummaries(t, { en: shops }, 'en');
  return buildFacilityRow(element, {
    t,
    shops,
    summaries,
    programmes: { cranes },
    // A constant, so a row shows at once whether its address came from the stored shop or from the
    // bot.
    formatShopAddress: () => 'stored address',
  });
}

// `toMatchObject` compares just the fields listed here. The last two rows guard the fallbacks: art
// with a brand's key becomes a shop, and 'constructor', which every plain object inherits, must
// not count as a known programme.
test.each<[FacilityMessage, object]>([
  [
    { category: 'shop', key: 'basil' },
    { title: 'Basil', location: 'stored address' },
  ],
  [
    { category: 'shop', key: 'basil', name: 'Bot', location: 'Pier', building: 'T2' },
    { title: 'Bot', location: 'Pier (T2)' },
  ],
  [
    { category: 'shop', key: 'new', name: 'kiosk' },
    { shopSummaryForDetail: { letter: 'K', brandId: 'new', terminals: [] } },
  ],
  [
    { category: 'art', key: 'cranes' },
    { location: 'Hall (Non-Restricted Area)', artAndCultureDetail: cranes },
  ],
  [
    { category: 'art', key: 'basil' },
    { category: 'shop', brandId: 'basil' },
  ],
  [{ category: 'art', key: 'constructor', name: 'New' }, { artAndCultureDetail: { title: 'New' } }],
])('the card of %j', async (element, row) => {
  expect(await rowOf(element)).toMatchObject(row);
});

// The second column is the target of the card, the third that of its address line. They differ
// when an element has both a category and a place id.
test.each<[FacilityMessage, object | undefined, object | undefined]>([
  [{ qr_code: 'https://map.example/?poiIDS=a,b' }, { poiIds: ['a', 'b'] }, { poiIds: ['a', 'b'] }],
  [{ map_cat: 'showers', external_id: 'a' }, { poiCategory: 'showers' }, { poiIds: ['a'] }],
  [{ map_cat: 'showers' }, { poiCategory: 'showers' }, { poiCategory: 'showers' }],
  [{ category: 'shop', key: 'basil' }, { brandId: 'basil' }, { brandId: 'basil' }],
  [{ qr_code: 'not a link' }, undefined, undefined],
])('the map targets of %j', async (element, ofCard, ofAddress) => {
  const row = await rowOf(element);
  expect([mapRequestOfCard(row), mapRequestOfAddress(row)]).toEqual([ofCard, ofAddress]);
});

// 'AB123' is second in the list and must still be taken as the operating flight, leaving 'CD456'
// as the code share. A timestamp of 1e300 is beyond what `Date` can hold and must give an empty
// date, not an exception.
test('a flight message stands in for the record, with its operating flight first', () => {
  const flight_infos = [
    { airline_iata: 'CD', flight_number: '456' },
    { airline_iata: 'AB', flight_number: '123' },
  ];
  expect(
    mapFlightMessageToSegmentData({
      codeShareFlightNumber: 'AB123',
      flight_infos,
      gate: ' <b>12</b>',
      scheduledTimestamp: 1e300,
    }),
  ).toMatchObject({
    operatingAirlineFlightNumber: 'AB123',
    codeShareFlights: [{ codeShareFlightNumber: 'CD456' }],
    gate: '12',
    displayDate: '',
  });
});
