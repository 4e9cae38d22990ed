/*
 * Checks the sandbox's common behaviour through its cheapest operation, the health check: the
 * envelope and headers, who may use the controls, the refusal of requests outside the description,
 * and faults made to order.
 */
import { sandbox, sendToSandbox } from '@tarvo/testing/sandbox';
import { siteOrigin } from './frame/sites';

const HEALTH = 'api/bookmark/healthcheck';

test('answers in the envelope, with a Date header that the web build may read', async () => {
  await sandbox.control('clock', { time: '2026-12-17T12:00:00Z' });
  const response = await sandbox.call(HEALTH);

  expect(await response.json()).toEqual({ status: { code: 200, message: 'OK' } });
  // Stops at the minute, so the test holds even if the clock runs on from the time set.
  expect(response.headers.get('Date')).toMatch(/^Thu, 17 Dec 2026 12:00/);
  expect(response.headers.get('Access-Control-Expose-Headers')).toContain('Date');
});

// Host and origin must both be the sandbox's own. The third case has the right host but a page of
// another of its sites, and the last has a foreign host and no origin at all.
test.each([
  ['http://127.0.0.1:8080', undefined, 200],
  [siteOrigin('app'), siteOrigin('app'), 200],
  [siteOrigin('app'), siteOrigin('rewards'), 403],
  ['http://localhost:8080', 'https://evil.test', 403],
  ['http://evil.test:8080', undefined, 403],
])('a control asked for at %s by a page of %s answers %i', async (site, origin, status) => {
  const request = new Request(`${site}/__control/faults`, { method: 'DELETE' });
  if (origin) request.headers.set('Origin', origin);
  expect((await sendToSandbox(request)).status).toBe(status);
});

test('refuses a request outside the description, and notes the breach', async () => {
  const response = await sandbox.call(`${HEALTH}?surprise=1`);

  expect(response.status).toBe(400);
  // Exactly one breach is expected, and it must name the operation whose path was called.
  expect(sandbox.takeBreaches()).toEqual([expect.stringContaining('appControllerHealthcheck')]);
});

test('a fault hits only as often as it was told to', async () => {
  // 401 is the HTTP status that the log shows, while 4013 is the code inside the envelope.
  sandbox.fault({ operation: 'appControllerHealthcheck', status: 401, code: 4013, times: 1 });

  expect(await (await sandbox.call(HEALTH)).json()).toMatchObject({ status: { code: 4013 } });
  await sandbox.call(HEALTH);
  // Both calls are logged: the first used up the fault, so the second is answered normally.
  expect(sandbox.requests('appControllerHealthcheck').map(({ status }) => status)).toEqual([401, 200]);
});
