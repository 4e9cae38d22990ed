/*
 * Checks the brand summaries, the index letters and the address texts that the shop helpers
 * produce. The hooks are mounted through the testing helpers and read from their result, while the
 * letter function is called directly.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { storeShops } from '@tarvo/testing/shops';
import { useFormatShopAddress } from './shopAddress';
import { firstLetter } from './shopSummaries';
import { useShopSummaries } from './useShops';

test('a summary gives hours only for a brand with one store', async () => {
  storeShops();
  const { result } = await renderHookInApp(useShopSummaries);
  // The first two summaries are left aside, so the list compared here starts at the third brand of
  // the response.
  expect(result.current.slice(2)).toMatchObject([
    { brandId: 'basil', openingHours: '07:00 - 21:00', shopCategory: ['asian', 'Food pre-ordering'] },
    {
      brandId: 'aster',
      openingHours: '',
      storeCount: 3,
      terminals: ['T1', 'T1', 'T2'],
      externalId: 'aster_0',
    },
    { brandId: 'bells', is24Hours: true },
  ]);
});

test('index letters', () => {
  expect(['aster', '7 Bells', 'éclair', '雪松', ''].map(firstLetter)).toEqual(['A', '#', 'é', '雪', '']);
});

// For T9 no terminal name comes out, yet the comma before it stays; an empty terminal drops the
// comma as well.
test.each([
  ['T1', true, 'Level 6, Terminal 1 \nRestricted area (after security)'],
  ['T9', false, 'Level 6,  \nNon-restricted area (before security)'],
  ['', true, 'Level 6\nRestricted area (after security)'],
  ['', false, 'Level 6'],
])('the address in terminal "%s", restricted: %s', async (terminal, isRestricted, expected) => {
  const { result } = await renderHookInApp(useFormatShopAddress);
  expect(result.current('Level 6', terminal, isRestricted)).toBe(expected);
});
