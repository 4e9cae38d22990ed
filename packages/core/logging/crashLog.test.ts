/*
 * Runs the logging functions against the simulated device and reads back what reached its crash
 * log, while a spy on the debug library catches what would be printed.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import createDebug from 'debug';
import { logError, logUserAction } from './crashLog';

test('puts the source, if there is one, before an action', () => {
  logUserAction('Pressed edit', 'Profile');
  logUserAction('Logged out', '');
  expect(deviceDetails('crashLog.log')).toEqual(['Profile: Pressed edit', 'Logged out']);
});

test('reports a failed request without printing its token', () => {
  const print = jest.spyOn(createDebug, 'log').mockImplementation();
  // The loggers are silent until enabled, and the spy would then see no calls at all.
  createDebug.enable('tarvo:*');
  logError(Object.assign(new Error('Request failed'), { headers: { Authorization: 'Bearer secret' } }));
  createDebug.disable();

  expect(deviceLog('crashLog.recordError')).toHaveLength(1);
  expect(JSON.stringify(print.mock.calls)).toContain('Request failed');
  expect(JSON.stringify(print.mock.calls)).not.toContain('secret');
});
