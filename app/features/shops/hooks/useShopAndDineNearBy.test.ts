/*
 * Runs the nearby hook against a simulated map, simulated permissions and a sandboxed server.
 * Before each test the clock is set, the shops are stored, and the map, the carousel group and the
 * bookmarks get their answers; a test then changes only what it is about. State shared with the
 * app goes through globalStore, so the tests set atoms there before rendering and read them
 * afterwards.
 */
import { isAtAirportAtom, isMapInitializeAtom } from '@tarvo/core/domains/map/mapAtoms';
import {
  preserveNearbySelectionAtom,
  shopAndDineInitialLoadingAtom,
} from '@tarvo/core/domains/shops/nearby/nearbyAtoms';
import type { NearbySection } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { lateInTheEvening, storeShops } from '@tarvo/testing/shops';
import { passTime } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { useShopAndDineNearBy } from './useShopAndDineNearBy';

const GROUP = 'contentfulControllerFindNearbyShopDineCarouselGroup';
/**
 * Five minutes is 300 seconds, the limit that the walking times set in beforeEach lie around.
 */
const CAROUSEL = {
  id: 'nearby_shop',
  title: 'Shops',
  carouselItemType: 'Shop',
  maxWalkingDistanceInMinutes: 5,
};

const titles = (rows: NearbySection[]) => rows.flatMap(({ items }) => items.map(({ title }) => title));

/**
 * Sets the map's answer from place ids and walking times in seconds. It is stored as JSON text,
 * the form that the broken-answer cases below replace with '<error>' and 'null'. The answer stands
 * until it is set again.
 */
function placesAt(seconds: Record<string, number>) {
  const places = Object.entries(seconds).map(([externalId, walkingDurationInSeconds]) => ({
    externalId,
    walkingDurationInSeconds,
  }));
  simulatedIndoorMap.placesAnswer.set(JSON.stringify(places));
}

/**
 * A bookmarked flight at 23:00. A test needs to pass a date only for a flight of another day.
 */
function tracked(number: string, gate: string, displayDate = '2031-05-14') {
  const fields = { operatingAirlineFlightNumber: number, gate, displayDate, displayTime: '23:00' };
  return { id: number, flight: aFlight(number, fields) };
}

/**
 * Grants the location permission as well, so a test that wants another permission must set it
 * after this call.
 */
function standInTheAirport() {
  simulatedPermissions.location.set('granted');
  globalStore.set(isAtAirportAtom, true);
  globalStore.set(isMapInitializeAtom, true);
}

/**
 * Returns once the first load is over and the bookmarks have arrived: three options are the first
 * place and the gates of Q71 and Q72. The promise of a choice is discarded inside act, so choose
 * does not wait for the places, and a test can still see the skeleton.
 */
async function openSection() {
  const { result } = await renderHookInApp(() => useShopAndDineNearBy({}));
  await waitFor(() => expect(result.current.exploreNearbyRenderMode).not.toBe('skeleton'));
  await waitFor(() => expect(result.current.options).toHaveLength(3));
  const choose = (value: string) => act(async () => void result.current.handleLocationOptionSelected(value));
  return { result, choose };
}

beforeEach(() => {
  lateInTheEvening();
  storeShops();
  placesAt({ dome_0: 300, cedar_0: 299, basil_0: 200, aster_0: 120 });
  sandbox.fault({ operation: GROUP, data: { nearbyCarousels: [CAROUSEL] } });
  // Q73 has an empty gate and Q74 is a day older than the others, so neither gives an option.
  const bookmarkList = [
    tracked('Q71', 'G5'),
    tracked('Q72', '201'),
    tracked('Q73', ''),
    tracked('Q74', '9', '2031-05-13'),
  ];
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList } });
});

test('away from the airport, a gate starts the map and then lists the open places within reach', async () => {
  const { result, choose } = await openSection();
  expect(result.current.options.map(({ label }) => label)).toEqual([
    'Nearby Airport',
    'Gate of Q71',
    'Gate of Q72',
  ]);
  // Away from the airport, the first load must not have called the map at all.
  expect(deviceLog('indoorMap')).toEqual([]);

  await choose('gate_G5');
  expect(result.current.exploreNearbyRenderMode).toBe('skeleton');
  await passTime(5000);
  // The option speaks of G5, while the map is asked for the place id gate_005.
  expect(deviceLog('indoorMap.getKDXPoisWithFlightGate')[0]?.detail).toEqual({
    placeType: 'Shop',
    gatePlaceId: 'gate_005',
  });
  // Aster at 120 seconds and Cedar at 299 come nearest first, though the map lists them the other
  // way round. Dome, at exactly 300, is missing. Basil's 200 seconds are within reach, so distance
  // is not what keeps it out.
  expect(titles(result.current.poiSections)).toEqual(['Aster', 'Cedar']);
});

test.each([
  ['granted', 'your_location', 'nearbyYourLocation'],
  ['blocked', 'nearby_airport', 'nearbyDefault'],
] as const)('in the airport with location %s it starts on %s', async (permission, value, mode) => {
  standInTheAirport();
  // Replaces the 'granted' that standInTheAirport has just set, so the order of these two lines
  // matters.
  simulatedPermissions.location.set(permission);
  const { result } = await openSection();
  expect(result.current).toMatchObject({ selectedNearbyOption: { value }, exploreNearbyRenderMode: mode });
});

test.each([
  ['the map rejects', () => failDeviceCall('indoorMap')],
  ['the map answers no JSON', () => simulatedIndoorMap.placesAnswer.set('<error>')],
  ['the map answers null', () => simulatedIndoorMap.placesAnswer.set('null')],
])('when %s there are no places, and nothing stays loading', async (_, breakMap) => {
  standInTheAirport();
  breakMap();
  const { result, choose } = await openSection();
  // The flag of the first load must be cleared even though the map gave nothing usable.
  expect(globalStore.get(shopAndDineInitialLoadingAtom).near).toBe(false);

  await choose('gate_G5');
  await waitFor(() =>
    expect(result.current).toMatchObject({ exploreNearbyRenderMode: 'nearGate', poiSections: [] }),
  );
});

test('a map that never answers keeps neither the section nor a gate loading', async () => {
  standInTheAirport();
  // An hour, far beyond the ten seconds that the test lets pass twice.
  simulatedIndoorMap.placesDelayMs.set(3_600_000);
  const { result } = await renderHookInApp(() => useShopAndDineNearBy({}));
  // Waits until the map has been asked, so that the ten seconds count from the question.
  // openSection would not do here, since it first waits for the skeleton to go.
  await waitFor(() => expect(deviceLog('indoorMap')).toHaveLength(1));
  await passTime(10_000);
  expect(result.current.exploreNearbyRenderMode).toBe('nearbyDefault');

  await act(async () => void result.current.handleLocationOptionSelected('gate_G5'));
  await passTime(10_000);
  // The gate stays selected although its places never came.
  expect(result.current.exploreNearbyRenderMode).toBe('nearGate');
});

test.each([
  [
    'a failed request',
    () => {
      // Removes the group's answer set in beforeEach, so that only the failure is left. The
      // bookmarks' answer goes with it.
      sandbox.clearFaults();
      sandbox.fault({ operation: GROUP, status: 500 });
    },
  ],
  ['a selection that another copy preserved', () => globalStore.set(preserveNearbySelectionAtom, true)],
])('the first load ends despite %s', async (_, prepare) => {
  prepare();
  const { result } = await renderHookInApp(() => useShopAndDineNearBy({}));
  await waitFor(() => expect(result.current.exploreNearbyRenderMode).toBe('nearbyDefault'));
});

test('a refresh looks again for the places around the selected gate, and keeps the old ones in sight', async () => {
  standInTheAirport();
  const { result, choose } = await openSection();
  await choose('gate_G5');
  await waitFor(() => expect(titles(result.current.poiSections)).toEqual(['Aster', 'Cedar']));

  // The new answer takes a second, which leaves time to check the old list while the refresh is
  // still running.
  placesAt({ aster_0: 10 });
  simulatedIndoorMap.placesDelayMs.set(1000);
  let isOver = false;
  // The refresh is started but not awaited; isOver tells when its promise has resolved.
  await act(async () => void result.current.nearbyContentRefreshed().then(() => (isOver = true)));
  expect(titles(result.current.poiSections)).toEqual(['Aster', 'Cedar']);
  await waitFor(() => expect(isOver).toBe(true), { timeout: 3000 });
  expect(titles(result.current.poiSections)).toEqual(['Aster']);
});

test('a late answer for an earlier gate is dropped', async () => {
  standInTheAirport();
  const { result, choose } = await openSection();
  // The delay applies to G5 only. It is back at zero before 201 is chosen, so the later question
  // is answered first.
  simulatedIndoorMap.placesDelayMs.set(60_000);
  await choose('gate_G5');
  simulatedIndoorMap.placesDelayMs.set(0);
  await choose('gate_201');

  // From here the map's answer holds only Dome, so finding the same two places after a full minute
  // shows that nothing has replaced the list of gate 201.
  placesAt({ dome_0: 10 });
  await passTime(60_000);
  expect(result.current.selectedNearbyOption.value).toBe('gate_201');
  expect(titles(result.current.poiSections)).toEqual(['Aster', 'Cedar']);
});

test('the more arrow finds a renamed carousel by its id, and goes nowhere without one', async () => {
  // Makes the phone's own place the selection. With the airport option the arrow returns early,
  // whatever row it is given.
  standInTheAirport();
  const { result } = await openSection();
  // The test's navigator has no such screen, so the flag that goes with the move stands for it.
  jest.spyOn(console, 'error').mockImplementation();

  // Neither the id nor the title matches a carousel, so the flag must stay down. The next call has
  // the same old title but a known id.
  await act(async () => result.current.moreButtonClicked({ id: 'gone', title: 'Old', items: [] }));
  expect(globalStore.get(preserveNearbySelectionAtom)).toBe(false);
  await act(async () => result.current.moreButtonClicked({ id: 'nearby_shop', title: 'Old', items: [] }));
  expect(globalStore.get(preserveNearbySelectionAtom)).toBe(true);
});
