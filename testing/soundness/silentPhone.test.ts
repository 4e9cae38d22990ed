/*
 * Checks that the start of the app does not hang on a part of the phone that gives no answer. Each
 * test sets up a returning user, ends that run, silences one part and launches again, then expects
 * the weather on Home within a time limit. The silenced calls neither succeed nor fail, so error
 * handling alone cannot get past them; the start has to go on without them.
 */
import { analytics } from '@tarvo/platform/analytics';
import { cloudMessaging } from '@tarvo/platform/cloudMessaging';
import { crashLog } from '@tarvo/platform/crashLog';
import { device } from '@tarvo/platform/device';
import { keychain } from '@tarvo/platform/keychain';
import { localNotifications } from '@tarvo/platform/localNotifications';
import { permissions } from '@tarvo/platform/permissions';
import { secureLocalStorage } from '@tarvo/platform/secureLocalStorage';
import { traces } from '@tarvo/platform/traces';
import { setUpReturningUser } from './returningUser';
import { see } from './steps';
import { launch, quit } from './wholeApp';

/**
 * Measured on the fake clock. launch takes 1000 ms and see looks after 0, 400, 1000, 2000, 4000,
 * 6000 and 8000 ms more, so the last look in time is at 9000; the next, at 11,000, is too late.
 */
const PATIENCE_MS = 10_000;

/**
 * Its promise never settles, so whatever awaits it stays there for good.
 */
const never = () => new Promise<never>(() => {});

/**
 * Kept from before the spies are placed. The mocks below build on the real results, and calling
 * through traces there would lead them back into themselves without end.
 */
const { createHttpMetric, createTrace } = traces;

/** Everything that the start asks of the phone, but for the id without which no request leaves. */
const SILENCES: Record<string, () => unknown> = {
  'the analytics': () => jest.spyOn(analytics, 'logEvent').mockImplementation(never),
  'the crash log': () => jest.spyOn(crashLog, 'setUserId').mockImplementation(never),
  'the keychain': () => jest.spyOn(keychain, 'get').mockImplementation(never),
  'the measuring of requests': () =>
    jest.spyOn(traces, 'createHttpMetric').mockImplementation((...request) => ({
      ...createHttpMetric(...request),
      start: never,
      stop: never,
    })),
  'the measuring of steps': () =>
    jest
      .spyOn(traces, 'createTrace')
      .mockImplementation((name) => ({ ...createTrace(name), start: never, stop: never })),
  'the notifications': () => jest.spyOn(localNotifications, 'createChannel').mockImplementation(never),
  'the old secure store': () => jest.spyOn(secureLocalStorage, 'getItem').mockImplementation(never),
  'the permissions': () => jest.spyOn(permissions, 'check').mockImplementation(never),
  'the push service': () => jest.spyOn(cloudMessaging, 'initialMessage').mockImplementation(never),
  'the user agent': () => jest.spyOn(device, 'userAgent').mockImplementation(never),
};

// The silence falls between the two runs: earlier, it could hold up the set-up; later, the launch
// would already have had its answers.
test.each(Object.keys(SILENCES))('%s may keep silent: Home comes, with the weather', async (name) => {
  await setUpReturningUser();
  await quit();
  SILENCES[name]?.();
  const startedAt = Date.now();
  await launch();
  await see('27˚C');
  expect(Date.now() - startedAt).toBeLessThan(PATIENCE_MS);
});
