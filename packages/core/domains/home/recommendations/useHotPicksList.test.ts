/*
 * Checks that the hook ends up with the service's pick when there is one, and with the content's
 * carousel when the answer is empty, under maintenance or failed. The expected identifier also
 * decides the expected flag.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { globalStore } from '../../../storage/globalStore';
import { contentfulCarouselAtom } from '../../content/stores';
import { useHotPicksList } from './useHotPicksList';

const operation = 'recommendationEngineControllerGetCarouselRecommendations';
const PICKS = [{ identifier: 'picked', type: 'shops' }];

test.each([
  ['picks', { data: { carouselItems: PICKS, isMaintenance: false } }, 'picked'],
  ['nothing', { data: { carouselItems: [], isMaintenance: false } }, 'fallback'],
  ['maintenance', { data: { carouselItems: PICKS, isMaintenance: true } }, 'fallback'],
  ['a failure', { status: 500 }, 'fallback'],
])('when the service answers with %s, the list is settled', async (_name, answer, identifier) => {
  // The id has to equal the one that the hook looks up, or no fallback would be found.
  globalStore.set(contentfulCarouselAtom, {
    en: [{ id: 'hot_picks_default_list', title: 'Hot', items: [{ identifier: 'fallback' }] }],
  });
  sandbox.fault({ operation, ...answer });
  const { result } = await renderHookInApp(() => useHotPicksList(null));
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  // The title comes from the content's carousel even when the items are the service's.
  expect(result.current.hotPicksData).toMatchObject({ title: 'Hot', items: [{ identifier }] });
  expect(result.current.isFromContentful).toBe(identifier === 'fallback');
  // Without tracked flights the extension is sent as null.
  expect(sandbox.requests(operation)[0]).toMatchObject({ body: { lang: 'en', extension: null } });
});
