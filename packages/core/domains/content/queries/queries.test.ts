import * as operations from '@tarvo/api/operations';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { switchLanguage } from '@tarvo/testing/language';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { CONFIG_IDS } from '../ids/configs';
import { EXTERNAL_LINK_IDS, EXTERNAL_LINK_TITLES } from '../ids/externalLinks';
import { TNC_IDS } from '../ids/terms';
import { useMetaContentfulConfigLazyQuery, useMetaContentfulFlightInfoConfigQuery } from './configs';
import { useMetaContentfulFeatureMaintenanceLazyQuery } from './maintenance';
import { useMetaContentfulPageQuery } from './pages';
import { useContentfulGetExploreNearbyQuery } from './promotions';
import { useMetaPostRecommendationCarouselQuery } from './recommendations';
import { useMetaContentfulTncQuery } from './terms';

const useMainTerms = () => useMetaContentfulTncQuery(TNC_IDS.MAIN);

test.each([
  ['terms', TNC_IDS, operations.contentfulControllerFindTermsAndConditionsById],
  ['configuration', CONFIG_IDS, operations.contentfulControllerFindRemoteConfigById],
  [
    'link',
    { ...EXTERNAL_LINK_IDS, ...EXTERNAL_LINK_TITLES },
    operations.contentfulControllerFindExternalLinkById,
  ],
])('the sandbox has an entry for every %s id', async (_, ids, find) => {
  for (const id of Object.values(ids)) {
    const { status } = await find({ query: { id, lang: 'ja' } });
    expect([id, status]).toEqual([id, 200]);
  }
});

test('content follows the language', async () => {
  const { result } = await renderHookInApp(useMainTerms);
  await waitFor(() => expect(result.current[0]?.body).toContain('Agreement'));

  await act(() => switchLanguage('ko'));
  await waitFor(() => expect(result.current[0]?.body).toContain('동의'));
});

test('offline, a query tries once and then waits, with whoever waits for its payload', async () => {
  simulatedNetwork.set(false);
  const { result } = await renderHookInApp(useMainTerms);
  await waitFor(() => expect(result.current[1].fetchStatus).toBe('paused'));
  const payload = result.current[2]();

  await act(() => simulatedNetwork.set(true));
  await waitFor(() => expect(result.current[0]).toBeDefined());
  expect(await payload).toBe(result.current[0]);
  expect(sandbox.requests()).toHaveLength(1);
});

test.each<[string, string, number, () => readonly [unknown, { status: string }, ...unknown[]]]>([
  ['a page', 'success', 1, () => useMetaContentfulPageQuery('taxis')],
  ['terms', 'error', 4, useMainTerms],
  ['nearby places', 'error', 1, useContentfulGetExploreNearbyQuery],
])('a server error on %s ends in %s after %d requests', async (_, status, requests, useContent) => {
  sandbox.fault({ operation: '*', status: 500 });
  const { result } = await renderHookInApp(useContent);

  await waitFor(() => expect(result.current[1].status).toBe(status));
  expect(result.current[0]).toBeUndefined();
  expect(sandbox.requests()).toHaveLength(requests);
});

test('a lazy and an eager reader of one configuration share its entry', async () => {
  const { result } = await renderHookInApp(() => {
    useMetaContentfulFlightInfoConfigQuery();
    useMetaContentfulConfigLazyQuery(CONFIG_IDS.LUGGO);
    return useMetaContentfulConfigLazyQuery(CONFIG_IDS.FLIGHT_INFO)[0];
  });

  await waitFor(() => expect(result.current?.json?.flightCard?.isBookmarkButtonEnabled).toBe(true));
  expect(sandbox.requests()).toHaveLength(1);
});

test('a maintenance check asks anew each time, and a failed one is not repeated', async () => {
  const { result } = await renderHookInApp(
    () => useMetaContentfulFeatureMaintenanceLazyQuery('Luggo Pro')[1].refetch,
  );
  const check = async () => (await act(() => result.current())).data?.data;

  sandbox.fault({ operation: '*', status: 500, times: 1 });
  expect(await check()).toBeUndefined();
  expect(await check()).toBeUndefined();
  await sandbox.control('maintenance/set', { features: ['Luggo Pro'] });
  expect(await check()).toHaveProperty('title');
  expect(sandbox.requests()).toHaveLength(3);
});

test('recommendations are traced, and take a new language only at their next fetch', async () => {
  sandbox.fault({ operation: '*', status: 200 });
  const { result } = await renderHookInApp(() => useMetaPostRecommendationCarouselQuery('hotPicks', null)[1]);
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const trace = { detail: { name: 'Fetch recommendation data', attributes: { carouselType: 'hotPicks' } } };
  expect(deviceLog('traces.trace')).toMatchObject([trace, trace]);

  await act(() => switchLanguage('ja'));
  await act(() => result.current.refetch());
  expect(sandbox.requests().map(({ body }) => body)).toEqual([
    { lang: 'en', extension: null },
    { lang: 'ja', extension: null },
  ]);
});
