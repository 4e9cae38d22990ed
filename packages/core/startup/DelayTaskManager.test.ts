/*
 * Runs tasks on a fake clock that begins at 0, so a task that returns Date.now() reports when it
 * started.
 */
import { DelayTaskManager } from './DelayTaskManager';

beforeEach(() => jest.useFakeTimers({ now: 0 }));

test('a task starts after the delays of those that still wait, whatever became of the others', async () => {
  const manager = new DelayTaskManager('test');
  const failure = manager.runTask(() => Promise.reject(new Error('down'))).catch(String);
  const second = manager.runTask(Date.now);
  manager.unregisterTask(manager.registerTask(() => 'cancelled'));
  await jest.advanceTimersByTimeAsync(300);
  // At 300 ms the second task still waits with a delay of 1000, so this one starts at 300 + 1000 +
  // 500 = 1800.
  const later = manager.runTask(Date.now);
  await jest.advanceTimersByTimeAsync(1700);
  const onIdleQueue = manager.runTask(Date.now);
  await jest.runAllTimersAsync();

  expect(await Promise.all([failure, second, later, onIdleQueue])).toEqual(['Error: down', 1000, 1800, 2500]);
});
