/*
 * Tests the filter through the rendered hooks, fed with stored shops and sandbox answers, and its
 * editing and reporting functions without rendering. `listWith` puts a filter into the shared
 * store, renders both hooks together and hands back the result with a reader for the listed names.
 */
import { switchLanguage } from '@tarvo/testing/language';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { aBrand, FIVE_BRANDS, lateInTheEvening, storeShops } from '@tarvo/testing/shops';
import { drawAnswers } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { globalStore } from '../../../storage/globalStore';
import { describeFilter, selectedLabels, withOptionToggled } from './editFilter';
import { DEFAULT_SHOP_FILTER, type FilterSectionId, type ShopFilter, shopFilterAtom } from './shopFilter';
import { useFilterData } from './useFilterData';
import { useShopFilter } from './useShopFilter';

const VISITS = 'contentVisitsControllerGetContentVisits';

async function listWith(filter: Partial<ShopFilter>) {
  // Set before rendering, and on top of the defaults, so no choice of an earlier case carries
  // over.
  globalStore.set(shopFilterAtom, { ...DEFAULT_SHOP_FILTER, ...filter });
  const { result } = await renderHookInApp(() => ({ ...useShopFilter(), sections: useFilterData() }));
  await drawAnswers();
  // The names are a function because the list can change after the first render, as when the
  // visits arrive; each call reads the latest result.
  return { result, names: () => result.current.filteredShops.map(({ name }) => name).join(', ') };
}

beforeEach(() => {
  lateInTheEvening();
  storeShops();
});

// With `dutyf` alone only Aster goes, since the dining choice is still the default; adding the
// dining option removes Cedar too. The unknown area `t9` lists nothing. In the order `open`, Basil
// comes last as the one closed brand.
test.each<[Partial<ShopFilter>, string]>([
  [{}, '7 Bells, Aster, Basil, Cedar, Dome'],
  [{ brandCategory: 'dining' }, 'Basil, Cedar'],
  [{ shoppingCategory: ['dutyf'] }, '7 Bells, Basil, Cedar, Dome'],
  [{ shoppingCategory: ['dutyf'], diningCategory: ['Food pre-ordering'] }, '7 Bells, Basil, Dome'],
  [{ location: ['t2'] }, 'Aster, Basil'],
  [{ location: ['ra'] }, 'Aster'],
  [{ location: ['t9'] }, ''],
  [{ queryString: 'AST ' }, 'Aster'],
  [{ queryString: 'シー' }, 'Cedar'],
  [{ sortBy: ['open'] }, '7 Bells, Aster, Cedar, Dome, Basil'],
  [{ sortBy: ['new'] }, 'Basil, Cedar, Dome, Aster, 7 Bells'],
])('the filter %j lists "%s"', async (filter, expected) => {
  // Gives Cedar a Japanese name, which the query in katakana must find although the list shows the
  // English one.
  storeShops({ cedar: aBrand('シーダー', 'dining', [{}]) }, 'ja');
  expect((await listWith(filter)).names()).toBe(expected);
});

test('popularity follows the visits of shops, then the alphabet', async () => {
  const contentVisits = [
    { type: 'SHOP', contentId: 'cedar_0', visitsCount: 5 },
    { type: 'ART_CULTURE', contentId: 'dome_0', visitsCount: 9 },
  ];
  // Dome's 9 visits are of another type. Were they counted, Dome would come before Cedar with its
  // 5; the brands left at 0 follow by name.
  sandbox.fault({ operation: VISITS, data: { contentVisits } });
  const { names } = await listWith({ sortBy: ['popularity'] });
  await waitFor(() => expect(names()).toBe('Cedar, 7 Bells, Aster, Basil, Dome'));
});

test('without the visits, popularity keeps the order of the data', async () => {
  sandbox.fault({ operation: VISITS, status: 500 });
  const { names } = await listWith({ sortBy: ['popularity'] });
  // Waits until the query has really been sent, so that the order is checked with a request made
  // and not before it.
  await waitFor(() => expect(sandbox.requests(VISITS)).not.toHaveLength(0));
  expect(names()).toBe('Dome, Cedar, Basil, Aster, 7 Bells');
});

test('a chosen extra option survives a change of language', async () => {
  storeShops(FIVE_BRANDS, 'ja');
  const { result, names } = await listWith({
    brandCategory: 'dining',
    diningCategory: ['Food pre-ordering'],
  });
  // The stored choice is still the English label. The hook has to translate it on the next render,
  // or it would match neither a shop nor an option.
  await act(async () => switchLanguage('ja'));

  const { shopFilter, sections } = result.current;
  const [label] = shopFilter.diningCategory;
  expect(names()).toBe('Basil');
  expect(label).not.toBe('Food pre-ordering');
  expect(sections.map((section) => selectedLabels(shopFilter, section))[1]).toBe(label);
});

// Elm's category is written `Dining`, with a capital, and still counts. `brunch` keeps its code as
// label and sorts among the others regardless of case.
test('options are sorted by label, and an unknown code stands for itself', async () => {
  storeShops({ ...FIVE_BRANDS, elm: aBrand('Elm', 'Dining', [{}], { cat: ['brunch', 'asian'] }) });
  const { sections } = (await listWith({})).result.current;
  expect(sections[1]?.options.map(({ label }) => label)).toEqual([
    'All',
    'Asian',
    'brunch',
    'Food pre-ordering',
    'Western',
  ]);
});

test.each<[FilterSectionId, string[], string[]]>([
  ['diningCategory', ['asian', 'weste'], ['asian', 'weste']],
  ['diningCategory', ['asian', 'weste', 'asian'], ['weste']],
  ['diningCategory', ['asian', 'asian'], ['default']],
  ['diningCategory', ['asian', 'weste', 'default'], ['default']],
  ['location', ['t1', 't2'], ['t2']],
  ['sortBy', ['new', 'open'], ['open']],
  ['sortBy', ['new', 'new'], ['default']],
])('in %s, pressing %j chooses %j', (section, presses, expected) => {
  // Each press works on the filter left by the one before, beginning with the defaults.
  const filter = presses.reduce((draft, id) => withOptionToggled(draft, section, id), DEFAULT_SHOP_FILTER);
  expect(filter[section]).toEqual(expected);
});

// Only the bare text is reported as `A to Z`. The same value inside a list is dropped like any
// other default.
test.each<[ShopFilter['sortBy'], string]>([
  ['default', 'asian,t1,A to Z'],
  [['default'], 'asian,t1'],
  [['popularity'], 'asian,t1,popularity'],
])('the order %j is reported as %s', (sortBy, expected) => {
  expect(
    describeFilter({ ...DEFAULT_SHOP_FILTER, diningCategory: ['asian'], location: ['t1'], sortBy }),
  ).toBe(expected);
});
