/*
 * Tests the shared trace registry and the component hook against a simulated device, whose call
 * log shows which traces were started and stopped.
 */
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderHook, waitFor } from '@testing-library/react-native';
import {
  registerPerformanceTrace,
  stopPerformanceTrace,
  stopPerformanceTraceByTraceRecord,
} from './traceRegistry';
import { PERFORMANCE_TRACES } from './traces';
import { useFirebasePerformanceTrace } from './useFirebasePerformanceTrace';

const { SCREEN_NAVIGATION, APP_STARTUP } = PERFORMANCE_TRACES;
const stopped = () => deviceDetails('traces.trace.stop');

test('the registry holds one trace per name and attributes, until it is stopped', () => {
  const attributes = { screenName: 'Flights', from: '' };
  expect(registerPerformanceTrace(SCREEN_NAVIGATION, attributes)).toBeDefined();
  // A copy has the same content and so the same key, which is still taken.
  expect(registerPerformanceTrace(SCREEN_NAVIGATION, { ...attributes })).toBeUndefined();
  // Registering creates a trace but leaves starting it to the caller.
  expect(deviceLog('traces.trace.start')).toEqual([]);

  // Other attributes make another key, so the 'Flights' trace stays registered.
  stopPerformanceTrace(SCREEN_NAVIGATION, { screenName: 'Home' });
  expect(stopped()).toEqual([]);
  stopPerformanceTrace(SCREEN_NAVIGATION, attributes);
  expect(stopped()).toEqual([{ name: SCREEN_NAVIGATION, attributes: { screenName: 'Flights' } }]);
  expect(registerPerformanceTrace(SCREEN_NAVIGATION, attributes)).toBeDefined();
});

test("a component's trace is stopped once, and keeps attributes that are empty but set", async () => {
  const [start, stop] = (await renderHook(() => useFirebasePerformanceTrace(APP_STARTUP))).result.current;
  // Nothing is running yet, so this stop must be harmless.
  stop();
  // The hook filters out undefined only, whereas the registry drops every falsy value.
  await start({ empty: '', missing: undefined });
  stop();
  // The previous stop cleared the running trace, so this one must not reach the device.
  stop();
  expect(stopped()).toEqual([{ name: APP_STARTUP, attributes: { empty: '' } }]);
});

test('a stop that fails is logged rather than left as a rejection', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  failDeviceCall('traces');
  stopPerformanceTraceByTraceRecord(registerPerformanceTrace(SCREEN_NAVIGATION, {}));
  // The failed stop is not awaited by its caller, so the error is logged only later.
  await waitFor(() => expect(logged).toHaveBeenCalledWith(new Error('traces.trace.stop failed')));
});
