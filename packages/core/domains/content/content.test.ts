/*
 * Checks how content is loaded, merged over English and arranged for display. The loader tests run
 * a hook and then read the global store, where some of them first put held data to see whether it
 * survives a bad answer. The merge and menu tests compare tables of inputs and results.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { atom } from 'jotai';
import type { ReferenceLoader } from '../../startup/useReferenceLoader';
import { globalStore } from '../../storage/globalStore';
import { getMergedDataByFallbackLangData } from './fallbackMerge';
import { CAROUSEL_IDS } from './ids/carousels';
import { PAGE_IDS } from './ids/pages';
import { useInitializeBondedBusAgent, useInitializeCarousel, useInitializePage } from './loaders';
import { withConfiguredRows } from './moreMenu';
import { bondedBusAgentAtom, contentfulCarouselAtom, contentfulPagesAtom } from './stores';
import { useContentfulCarouselData } from './useContentfulCarouselData';
import { useLocaleAtomValueWithFallback } from './useLocaleAtomValue';

/**
 * A loader is read by position: the third element starts the load, and the second turns true when
 * it is done.
 */
async function load(useLoader: () => ReferenceLoader) {
  const { result } = await renderHookInApp(useLoader);
  await act(() => result.current[2](true));
  await waitFor(() => expect(result.current[1]).toBe(true));
}

test('every page and carousel that the app names is served, in the background languages too', async () => {
  await load(useInitializePage);
  await load(useInitializeCarousel);
  const idsOf = (entries?: { id: string }[] | null) => entries?.map(({ id }) => id);
  // `arrayContaining` lets the server send more entries than the app names, but none fewer.
  expect(idsOf(globalStore.get(contentfulPagesAtom).ko)).toEqual(
    expect.arrayContaining(Object.values(PAGE_IDS)),
  );
  expect(idsOf(globalStore.get(contentfulCarouselAtom).ja)).toEqual(
    expect.arrayContaining(Object.values(CAROUSEL_IDS)),
  );
});

test('an answer without its list of carousels leaves the stored ones', async () => {
  const held = { en: [{ id: 'held', title: '', items: [] }] };
  globalStore.set(contentfulCarouselAtom, held);
  // With an empty object as data the request yields undefined instead of a list.
  sandbox.fault({ operation: 'contentfulControllerFindAllCarousel', data: {} });
  const { result } = await renderHookInApp(useInitializeCarousel);
  await act(() => result.current[2](true));
  expect(globalStore.get(contentfulCarouselAtom)).toEqual(held);
});

test('when one of the coach agents’ links is lost, both held ones stay', async () => {
  // BBA2 does get an answer here, so 'Old' would be replaced if the links were stored one by one.
  const held = { BBA1Info: { title: 'Held' }, BBA2Info: { title: 'Old' } };
  globalStore.set(bondedBusAgentAtom, { en: held });
  sandbox.fault({
    operation: 'contentfulControllerFindExternalLinkById',
    query: { id: 'BBA1' },
    status: 503,
  });
  const { result } = await renderHookInApp(useInitializeBondedBusAgent);
  await act(() => result.current[2](true));
  expect(globalStore.get(bondedBusAgentAtom).en).toEqual(held);
});

test('a carousel holds only the cards that are active', async () => {
  // Both dates lie far from the present, so the result does not depend on the day of the run.
  const [past, future] = ['2001-01-01T00:00Z', '2201-01-01T00:00Z'];
  // 'endless' starts in the future and is still expected: a start without an end does not hold a
  // card back.
  const items = [
    { identifier: 'running', activeFrom: past, activeUntil: future },
    { identifier: 'over', activeUntil: past },
    { identifier: 'not yet', activeFrom: future, activeUntil: future },
    { identifier: 'endless', activeFrom: future },
  ];
  globalStore.set(contentfulCarouselAtom, { en: [{ id: 'tips', title: '', items }] });
  const { result } = await renderHookInApp(useContentfulCarouselData);
  expect(result.current.findCarouselById('tips')?.items.map((card) => card.identifier)).toEqual([
    'running',
    'endless',
  ]);
});

// Each row gives the Japanese value, the English one and the result. In the first, the blank `c`
// is filled and the absent `b` is added, while `a` stays 1. Lists of three and two are not paired,
// so the Japanese one stands. In the lists of equal length the two nulls at the first position
// drop out, and the objects at the second are merged.
test.each<[unknown, unknown, unknown]>([
  [
    { a: 1, c: '' },
    { a: 2, b: 3, c: 'x' },
    { a: 1, b: 3, c: 'x' },
  ],
  [
    [1, 2, 3],
    [4, 5],
    [1, 2, 3],
  ],
  [null, [4], [4]],
  [[null, { x: 1 }], [null, { y: 2 }], [{ x: 1, y: 2 }]],
  [null, null, null],
])('%j over the English %j gives %j', async (ja, en, merged) => {
  const map = atom({ ja, en });
  const { result } = await renderHookInApp(() => useLocaleAtomValueWithFallback(map), { language: 'ja' });
  expect(result.current).toEqual(merged);
});

// The blank `desc` becomes 'Hot', `closed` is not carried over from English, and `ko` remains
// null.
test('English fills blank fields, but adds no entry and no language', () => {
  const en = { kept: { title: 'Tea', desc: 'Hot' }, closed: { title: 'Gone', desc: '' } };
  const map = { en, ja: { kept: { title: '茶', desc: '' } }, ko: null };
  expect(getMergedDataByFallbackLangData<object | null>(map)).toEqual({
    ...map,
    ja: { kept: { title: '茶', desc: 'Hot' } },
  });
});

// Rows go in by ascending position. For [3, 2], row 1 goes in first and gives A1BC, then row 0
// lands at index 2: A10BC. For equal positions the later row ends up in front. 99 runs past the
// end and -1 is raised to the start.
test.each([
  [[3, 2], 'A10BC'],
  [[2, 2], 'A10BC'],
  [[99, -1], '1ABC0'],
])('menu rows configured at %j give %s', (positions, order) => {
  const configured = positions.map((position, index) => ({ position, row: String(index) }));
  expect(withConfiguredRows(['A', 'B', 'C'], configured).join('')).toBe(order);
});
