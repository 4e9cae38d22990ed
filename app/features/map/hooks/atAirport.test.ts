/*
 * Tests the hooks that react to being at the airport, and the rule that limits how often a welcome
 * is sent. Device functions are simulated and their calls logged, while requests go to a sandbox
 * in which an operation can be made to fail. The poll and the map gate get their position from the
 * simulated GPS; the welcome tests set the flag in the global store directly.
 */
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { withFlightRecords } from '@tarvo/core/domains/flights/mergeFlights';
import { permissionCheckAtom } from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { isAtAirportAtom, isMapInitializeAtom } from '@tarvo/core/domains/map/mapAtoms';
import {
  canSendProximityMessage,
  lastProximityMessageSentAtAtom,
} from '@tarvo/core/domains/map/proximityThrottle';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useAirportGpsPolling } from './useAirportGpsPolling';
import { useAirportProximityMessage } from './useAirportProximityMessage';
import { useTriggerPointToMapSdkGate } from './useTriggerPointToMapSdkGate';

const gpsChecks = () => deviceLog('indoorMap.isAtAirportByGps').length;
const setAtAirport = (isInside: boolean) => act(() => globalStore.set(isAtAirportAtom, isInside));

describe('the GPS poll', () => {
  // The async variant also lets promises settle between timers, which the poll needs for its
  // awaited permission and position calls.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  beforeEach(() => {
    // Has to come before the hook is mounted, or the poll would start a real interval that
    // advancing the clock cannot reach.
    jest.useFakeTimers();
    simulatedPermissions.location.set('granted');
    simulatedIndoorMap.isAtAirport.set(true);
  });

  test('waits for the permission check, runs in the foreground only and keeps the flag when a check fails', async () => {
    await renderHookInApp(useAirportGpsPolling);
    await pass(10_000);
    expect(gpsChecks()).toBe(0);

    await act(() => globalStore.set(permissionCheckAtom, true));
    await pass(20_000);
    // One check at the start, one after 10 seconds and one after 20.
    expect(gpsChecks()).toBe(3);

    await act(() => simulatedAppState.set('background'));
    await pass(30_000);
    expect(gpsChecks()).toBe(3);

    // The phone has left the airport, but the check that would tell so fails, so the flag must
    // keep its earlier value.
    simulatedIndoorMap.isAtAirport.set(false);
    failDeviceCall('indoorMap.isAtAirportByGps');
    await act(() => simulatedAppState.set('active'));
    // Advancing by zero lets the check that follows the return to the foreground finish, without
    // reaching the next tick.
    await pass(0);
    expect(globalStore.get(isAtAirportAtom)).toBe(true);

    failDeviceCall('indoorMap.isAtAirportByGps', false);
    await pass(10_000);
    expect(globalStore.get(isAtAirportAtom)).toBe(false);
  });

  test('never runs on iOS', async () => {
    // The other conditions are met, so only the platform can be what holds the poll back.
    globalStore.set(permissionCheckAtom, true);
    await renderHookInApp(useAirportGpsPolling, { os: 'ios' });
    await pass(20_000);
    expect(gpsChecks()).toBe(0);
  });
});

// A missing or unreadable time does not block a welcome. Counted back from 02:00, 23:00 is exactly
// three hours ago and allows another, while 23:01 is a minute short and does not. A time in the
// future blocks as well.
test.each([
  [null, true],
  ['not a date', true],
  [new Date(2031, 0, 2, 0, 5).toISOString(), false],
  [new Date(2031, 0, 1, 23, 1).toISOString(), false],
  [new Date(2031, 0, 1, 23, 0).toISOString(), true],
  [new Date(2031, 0, 5).toISOString(), false],
])('at 02:00, after a welcome at %s, another may be sent: %s', (last, maySend) => {
  expect(canSendProximityMessage(new Date(2031, 0, 2, 2, 0), last)).toBe(maySend);
});

test('a refused welcome is sent at the next arrival, and then no more that day', async () => {
  const creates = () => sandbox.requests('inboxControllerCreateMessage');
  const shown = () => deviceLog('localNotifications.display');
  await startAs('guest');
  // A status of 400 is an answer, so the welcome is known to have been refused, unlike one whose
  // answer is lost.
  sandbox.fault({ operation: 'inboxControllerCreateMessage', status: 400 });
  await renderHookInApp(useAirportProximityMessage);

  await setAtAirport(true);
  await waitFor(() => expect(creates()).toHaveLength(1));
  // The hook records the time before it sends, so this waits for the refusal to put the old value
  // back.
  await waitFor(() => expect(globalStore.get(lastProximityMessageSentAtAtom)).toBeNull());
  expect(shown()).toHaveLength(0);

  sandbox.clearFaults();
  // The hook reacts to a change of the flag, so it has to turn false before true counts as another
  // arrival.
  await setAtAirport(false);
  await setAtAirport(true);
  await waitFor(() => expect(shown()).toHaveLength(1));
  expect(shown()[0]?.detail).toMatchObject({
    title: 'Welcome!',
    data: { type: 'campaign', contentId: expect.any(String) },
  });

  const sentAt = globalStore.get(lastProximityMessageSentAtAtom);
  await setAtAirport(false);
  await setAtAirport(true);
  expect(globalStore.get(lastProximityMessageSentAtAtom)).toBe(sentAt);
  // The refused request and the one that went through; the third arrival adds none.
  expect(creates()).toHaveLength(2);
});

test('a welcome whose answer was lost is not sent again that day', async () => {
  await startAs('guest');
  sandbox.fault({ operation: 'inboxControllerCreateMessage', drop: true });
  await renderHookInApp(useAirportProximityMessage);
  // The second arrival finds the recorded time still in place, so the count stays at one
  // throughout.
  for (const isThere of [true, false, true]) {
    await setAtAirport(isThere);
    await waitFor(() => expect(sandbox.requests('inboxControllerCreateMessage')).toHaveLength(1));
  }
  expect(globalStore.get(lastProximityMessageSentAtAtom)).not.toBeNull();
});

test('at the airport the map starts early only for someone who tracks a flight', async () => {
  simulatedPermissions.location.set('granted');
  simulatedIndoorMap.isAtAirport.set(true);
  await startAs('guest');
  // Both hooks run in one component, so that refetching the bookmarks here also reaches the gate.
  const { result } = await renderHookInApp(() => {
    useTriggerPointToMapSdkGate();
    return useBookmarkApi('flight');
  });
  await waitFor(() => expect(result.current.bookmarkRes).toBeDefined());
  // Shows that the position was asked for, so the map stayed off for want of a tracked flight and
  // not for want of a check.
  expect(gpsChecks()).toBeGreaterThan(0);
  expect(globalStore.get(isMapInitializeAtom)).toBe(false);

  const flightId = 'ZQ012-20310131-D';
  await act(() =>
    globalStore.set(flightsAtom, withFlightRecords(globalStore.get(flightsAtom), [aFlight(flightId)])),
  );
  // Here the fault supplies an answer instead of a failure: a bookmark list with just this flight.
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList: [{ id: flightId }] } });
  await act(() => result.current.bookmarkQuery.refetch());
  await waitFor(() => expect(deviceLog('indoorMap.setMapInitEnabled')).toHaveLength(1));
});
