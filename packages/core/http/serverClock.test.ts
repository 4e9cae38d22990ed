/*
 * Tests which answers set the server clock, which header values and small moves it ignores, and
 * when `useRealTime` reads it again. The offset lives in a shared store, so the tests count on
 * starting without one.
 */
import {
  contentfulControllerFindAllPages,
  contentfulControllerFindAppMaintenance,
} from '@tarvo/api/operations';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act } from '@testing-library/react-native';
import { getRealDate, syncTimeFromResponseHeader } from './serverClock';
import { useRealTime } from './useRealTime';

const HOUR = 3_600_000;
const NOON = 'Thu, 17 Dec 2026 12:00:00 GMT';
/**
 * Server time minus device time in milliseconds, or NaN before the first sync.
 */
const offset = () => Number(getRealDate()) - Date.now();

test('only a successful answer of a clock path sets the clock', async () => {
  await sandbox.control('clock', { dateSkewMs: 2 * HOUR });
  // Neither of the next two answers may count: the first is on a clock path but fails, the second
  // succeeds on another path.
  sandbox.fault({ operation: 'contentfulControllerFindAppMaintenance', status: 500, times: 1 });
  await expect(contentfulControllerFindAppMaintenance()).rejects.toThrow();
  await contentfulControllerFindAllPages();
  expect(getRealDate()).toBeUndefined();

  await contentfulControllerFindAppMaintenance();
  // `toBeCloseTo` allows 0.005 hours, or 18 seconds, which covers the header's whole seconds and
  // the time of the call.
  expect(offset() / HOUR).toBeCloseTo(2);
});

// The first three parse to NaN, while the epoch parses to 0, which is refused as well.
test.each([undefined, '', 'soon', 'Thu, 01 Jan 1970 00:00:00 GMT'])('the header %j is ignored', (header) => {
  syncTimeFromResponseHeader(header);
  expect(getRealDate()).toBeUndefined();
});

// The same header 1001 ms later makes the candidate -1001, just over the tolerance. At 1000 ms the
// old offset of 0 stays.
test.each([
  [1000, 0],
  [1001, -1001],
])('a move of %d ms after the first sync leaves the offset at %d', (move, expected) => {
  jest.useFakeTimers({ now: Date.parse(NOON) });
  syncTimeFromResponseHeader(NOON);
  jest.setSystemTime(Date.parse(NOON) + move);
  syncTimeFromResponseHeader(NOON);

  expect(offset()).toBe(expected);
});

test('useRealTime reads again on a sync, on a return to the foreground and on its timer', async () => {
  jest.useFakeTimers({ now: 0 });
  // `Etc/GMT-9` lies nine hours ahead of UTC, so noon reads 21:00.
  const { result } = await renderHookInApp(() => useRealTime('Etc/GMT-9', HOUR)?.format('HH:mm'));
  expect(result.current).toBeUndefined();

  await act(() => syncTimeFromResponseHeader(NOON));
  expect(result.current).toBe('21:00');

  // Half an hour does not reach the hourly timer, so only the return can bring 21:30.
  await act(() => {
    simulatedAppState.set('background');
    jest.advanceTimersByTime(HOUR / 2);
    simulatedAppState.set('active');
  });
  expect(result.current).toBe('21:30');

  await act(() => jest.advanceTimersByTime(HOUR / 2));
  expect(result.current).toBe('22:00');
});
