/*
 * Pins down which link an opened notification leads to, and when a failing link is tried again.
 * The tests run on fake timers and read the simulator's device log instead of opening anything.
 */
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { processNotification } from './routing';

/**
 * Entries of 'links.open' come first, whatever the real order was. That does no harm while a case
 * opens one kind of link.
 */
const opened = () => [...deviceLog('links.open'), ...deviceLog('urlOpener.open')].map(({ detail }) => detail);

beforeEach(() => jest.useFakeTimers());

test.each([
  [{ type: 'feedback', deepLink: 'tarvo://home' }, []],
  [{ type: 'feedback', contentId: '7', deepLink: 'tarvo://home' }, ['tarvo://inbox-message/feedback/7']],
  [{ type: 'announcement', id: '12', deepLink: 'tarvo://home' }, ['tarvo://announcement/12']],
  [{ type: 'announcement', contentId: '7' }, []],
  [{ type: 'flight', contentId: '7', deepLink: 'tarvo://home' }, ['tarvo://home']],
  [{ type: 'flight', contentId: '7', deepLink: 'https://evil.test' }, ['tarvo://inbox-message/flight/7']],
  [{ deepLink: 'https://evil.test' }, []],
  [{ type: '../me', contentId: 'a?b=1#c' }, ['tarvo://inbox-message/..%2Fme/a%3Fb%3D1%23c']],
  [{ type: 'announcement', id: '1/2' }, ['tarvo://announcement/1%2F2']],
])('%j opens %j', async (data, links) => {
  // Not awaited here: it may wait on a fake timer, which moves only with the next line.
  void processNotification({ data });
  await jest.runAllTimersAsync();
  expect(opened()).toEqual(links);
});

test('a link that fails is tried after 300, 800 and 1,300 ms, and then dropped', async () => {
  failDeviceCall('urlOpener.open');
  const processing = processNotification({ data: { deepLink: 'tarvo://home' } });
  const attempts = [];
  // The steps add up to 299, 300, 799, 800, 1,300 and 6,300 ms, so the first two attempts are
  // checked from just before, and the long last wait shows that no fourth one follows.
  for (const ms of [299, 1, 499, 1, 500, 5000]) {
    await jest.advanceTimersByTimeAsync(ms);
    attempts.push(opened().length);
  }
  expect(attempts).toEqual([0, 1, 1, 2, 3, 3]);
  await expect(processing).resolves.toBeUndefined();
});
