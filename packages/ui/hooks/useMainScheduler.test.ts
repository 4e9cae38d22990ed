/*
 * Drives the scheduler with fake time, a simulated network and app state, and a sandbox server
 * that records requests. Time is stepped to just short of a period, and `waitFor` then lets the
 * rest pass. The tests judge by the number of requests and by which days hold flights afterwards.
 */
import { flightSourceAtom, flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { withFlightRecords } from '@tarvo/core/domains/flights/mergeFlights';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { useMainScheduler } from './useMainScheduler';

const NEARBY = 'contentfulControllerFindNearbyShopDineCarouselGroup';
const flightRequests = () => sandbox.requests('operatingFlightSegmentControllerGetFlightListByFilter');
/**
 * Ten flights or more make a day count as filled. The sandbox gives 20 a day, so a synced day
 * passes, while a lone flight added by a test would not.
 */
const filledDays = () =>
  Object.entries(globalStore.get(flightsAtom).byDate ?? {}).flatMap(([date, ids]) =>
    ids.length > 9 ? date : [],
  );

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2031-05-10T10:00+08:00') });
  await sandbox.control('flights/set', { flightsPerDay: 20 });
  // The days are held but empty, so that a sync alone can fill them.
  const byDate = { '2031-05-08': [], '2031-05-09': [], '2031-05-10': [] };
  globalStore.set(flightsAtom, (store) => ({ ...store, byDate }));
});

test('held days from yesterday on are synced a period after the lists last changed', async () => {
  await renderHookInApp(useMainScheduler);
  await passTime(60_000);
  // The copy has the same content but a new identity, which is enough to restart the period: the
  // sync moves from 121 s to 60 + 121 = 181 s.
  await act(() => globalStore.set(flightsAtom, (store) => ({ ...store, byDate: { ...store.byDate } })));
  await passTime(60_000);
  // As the page of a single flight does.
  await act(() => globalStore.set(flightsAtom, (store) => withFlightRecords(store, [aFlight('a')])));
  // The clock now stands at 180.9 s. Had the single flight's record at 120 s restarted the period
  // too, the sync would come at 241 s, too late for the wait below.
  await passTime(60_900);
  expect(flightRequests()).toHaveLength(0);
  // The 8th is held as well but stays empty, being older than yesterday.
  await waitFor(() => expect(filledDays()).toEqual(['2031-05-09', '2031-05-10']));
});

test('an app that started with the fallback source notices that the usual one is back', async () => {
  globalStore.set(flightSourceAtom, 'VOTA');
  globalStore.set(flightsAtom, (store) => ({ ...store, byDate: null }));
  await renderHookInApp(useMainScheduler);
  await passTime(121_000);
  await waitFor(() => expect(globalStore.get(flightSourceAtom)).toBe('ASI'));
  expect(filledDays()).toEqual(['2031-05-10']);
});

test('a reconnection syncs today alone, and drops a sync that overlaps it', async () => {
  const { result } = await renderHookInApp(useMainScheduler);
  await act(() => simulatedNetwork.set(false));
  // The reconnection and the manual call fall together. A sync without dates would fill the 9th
  // too, so the filled days tell which of the two ran.
  await act(() => {
    simulatedNetwork.set(true);
    void result.current.manualSync();
  });
  await waitFor(() => expect(filledDays()).toEqual(['2031-05-10']));
  expect(flightRequests()).toHaveLength(1);
});

test('content and nearby places are reloaded every ten minutes', async () => {
  await renderHookInApp(useMainScheduler);
  await passTime(599_000);
  expect(sandbox.requests('contentfulControllerFindAllPages')).toHaveLength(0);
  await waitFor(() => expect(sandbox.requests('contentfulControllerFindAllPages')).toHaveLength(5));
  expect(sandbox.requests('contentfulControllerFindAllCarousel')).toHaveLength(5);
  // One request comes from the first render and one from the reload.
  expect(sandbox.requests(NEARBY)).toHaveLength(2);
});

test.each([
  ['in the background', () => simulatedAppState.set('background')],
  ['offline', () => simulatedNetwork.set(false)],
])('nothing is requested %s', async (_, leave) => {
  await renderHookInApp(useMainScheduler);
  // The request made on mount must be counted before leaving, or the total of one below would
  // prove nothing.
  await waitFor(() => expect(sandbox.requests(NEARBY)).toHaveLength(1));
  await act(leave);
  // Longer than both periods, 121 s for flights and 600 s for content, so each timer has had its
  // chance.
  await passTime(700_000);
  expect(sandbox.requests()).toHaveLength(1);
});
