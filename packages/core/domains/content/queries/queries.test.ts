/*
 * Runs the content hooks against the sandbox backend and counts the requests that reach it. The
 * counts are the point of most cases: they show when a query is retried, shared between readers or
 * left alone. Faults are set before the hook renders or refetches, so that the next request meets
 * them.
 */
import * as operations from '@tarvo/api/operations';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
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
import { useMetaPostRecommendationCarouselQuery } from './recommendations';
import { useMetaContentfulTncQuery } from './terms';

/**
 * Stands in the tests below for an ordinary eager query with the default retry rules.
 */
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
  // One after the other, with the id inside the expectation, so that a failure names the id that
  // has no entry.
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

test('offline, a query fails at once, and is asked again when the line is back', async () => {
  simulatedNetwork.set(false);
  const { result } = await renderHookInApp(useMainTerms);
  await waitFor(() => expect(result.current[1].isError).toBe(true));
  // The third item of the tuple is the waiting function. Offline it has to reject rather than hang
  // until the network returns.
  await act(() => expect(result.current[2]()).rejects.toThrow());

  await act(() => simulatedNetwork.set(true));
  await waitFor(() => expect(result.current[0]).toBeDefined());
  // The single request is the one made after the line came back. Neither the first try nor the
  // wait above reached the sandbox.
  expect(sandbox.requests()).toHaveLength(1);
});

// The last column is the total number of requests: 2 is the first try plus one retry, 1 means no
// retry.
test.each([
  ['a fault is', { status: 500 }, 2],
  ['a lost connection is', { drop: true }, 2],
  ['a time-out on the way is not', { status: 504 }, 1],
  ['a refusal is not', { status: 404 }, 1],
])('%s tried again at once: %j', async (_, fault, requests) => {
  sandbox.fault({ operation: '*', ...fault });
  const { result } = await renderHookInApp(useMainTerms);
  await waitFor(() => expect(result.current[1].isError).toBe(true));
  expect(sandbox.requests()).toHaveLength(requests);
});

test.each<[string, () => unknown]>([
  ['a minute later', () => jest.advanceTimersByTimeAsync(60_000)],
  [
    'when the app comes back',
    () => {
      // Passing through the background first makes `active` a real change of state.
      simulatedAppState.set('background');
      simulatedAppState.set('active');
    },
  ],
])('what nobody answered is asked again %s, and what was refused is not', async (_, happen) => {
  // Set before the render, so that the timers started by the hooks can be moved on by the test.
  jest.useFakeTimers();
  sandbox.fault({ operation: 'contentfulControllerFindPageById', status: 404 });
  // Two faults are used up by the first try and its immediate retry, so the next request gets the
  // terms. The 404 has no such limit.
  sandbox.fault({ operation: 'contentfulControllerFindTermsAndConditionsById', status: 500, times: 2 });
  const { result } = await renderHookInApp(() => ({
    terms: useMainTerms(),
    page: useMetaContentfulPageQuery('taxis')[1],
  }));
  // Both queries must have given up before the event, or a late first attempt could pass for a
  // repeated one.
  await waitFor(() => expect(result.current.terms[1].isError && result.current.page.isError).toBe(true));

  await act(async () => void (await happen()));
  await waitFor(() => expect(result.current.terms[0]).toBeDefined());
  // Still the one request from the render: the refused page was not asked for again.
  expect(sandbox.requests('contentfulControllerFindPageById')).toHaveLength(1);
});

test('a lazy and an eager reader of one configuration share its entry', async () => {
  const { result } = await renderHookInApp(() => {
    // The eager reader causes the only fetch. The lazy reader of LUGGO adds none, and the lazy one
    // of FLIGHT_INFO shows the eager one's answer.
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

  // Only the first check meets this fault. The second gets an answer without a record, which means
  // no maintenance, so both give undefined.
  sandbox.fault({ operation: '*', status: 500, times: 1 });
  expect(await check()).toBeUndefined();
  expect(await check()).toBeUndefined();
  await sandbox.control('maintenance/set', { features: ['Luggo Pro'] });
  expect(await check()).toHaveProperty('title');
  // One request for each of the three checks. A retry after the fault would make it four.
  expect(sandbox.requests()).toHaveLength(3);
});

test('recommendations are traced, and take a new language only at their next fetch', async () => {
  const { result } = await renderHookInApp(() => useMetaPostRecommendationCarouselQuery('hotPicks', null)[1]);
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const trace = { detail: { name: 'Fetch recommendation data', attributes: { carouselType: 'hotPicks' } } };
  // One fetch leaves two trace entries, and both carry the carousel type.
  expect(deviceLog('traces.trace')).toMatchObject([trace, trace]);

  await act(() => switchLanguage('ja'));
  await act(() => result.current.refetch());
  // The switch alone sends nothing, since the key has no language. The second body comes from the
  // `refetch`, which already uses the new one.
  expect(sandbox.requests().map(({ body }) => body)).toEqual([
    { lang: 'en', extension: null },
    { lang: 'ja', extension: null },
  ]);
});
