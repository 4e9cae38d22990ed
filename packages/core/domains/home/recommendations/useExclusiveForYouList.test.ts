/*
 * Feeds the hook four answers of the recommendation service and checks which items come out and
 * whether they count as the content's own. The identifier 'card' exists only in the content's
 * carousel, so its appearance shows that the fallback was used.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { globalStore } from '../../../storage/globalStore';
import { CAROUSEL_IDS } from '../../content/ids/carousels';
import { contentfulCarouselAtom } from '../../content/stores';
import { useExclusiveForYouList } from './useExclusiveForYouList';

const carouselItems = [{ identifier: 'pick', type: 'shops' }];

test.each([
  ['picks', { data: { carouselItems, isMaintenance: false } }, ['pick']],
  ['an empty answer', { data: { carouselItems: [], isMaintenance: false } }, ['card']],
  ['maintenance', { data: { carouselItems, isMaintenance: true } }, []],
  ['a failure', { status: 500 }, []],
])('%s', async (_, answer, shown) => {
  const fallback = { id: CAROUSEL_IDS.EXCLUSIVE_FOR_YOU, title: 'For you', items: [{ identifier: 'card' }] };
  globalStore.set(contentfulCarouselAtom, (carousels) => ({ ...carousels, en: [fallback] }));
  // Set before the hook renders, so that its first request already meets this answer.
  sandbox.fault({ operation: 'recommendationEngineControllerGetCarouselRecommendations', ...answer });
  const { result } = await renderHookInApp(() => useExclusiveForYouList());
  await waitFor(() => expect(result.current.isFetched).toBe(true));

  expect(result.current.exclusiveForYouData.items.map((item) => item.identifier)).toEqual(shown);
  // Maintenance and a failure expect an empty list, whose first item is undefined, so the flag
  // must be false for them.
  expect(result.current.isFromContentful).toBe(shown[0] === 'card');
});
