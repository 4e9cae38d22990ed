import { sandbox } from '@tarvo/testing/sandbox';

const HEALTH = 'api/bookmark/healthcheck';

test('answers in the envelope, with a Date header that the web build may read', async () => {
  await sandbox.control('clock', { time: '2026-12-17T12:00:00Z' });
  const response = await sandbox.call(HEALTH);

  expect(await response.json()).toEqual({ status: { code: 200, message: 'OK' } });
  expect(response.headers.get('Date')).toMatch(/^Thu, 17 Dec 2026 12:00/);
  expect(response.headers.get('Access-Control-Expose-Headers')).toContain('Date');
});

test('refuses a request outside the description, and notes the breach', async () => {
  const response = await sandbox.call(`${HEALTH}?surprise=1`);

  expect(response.status).toBe(400);
  expect(sandbox.takeBreaches()).toEqual([expect.stringContaining('appControllerHealthcheck')]);
});

test('a fault hits only as often as it was told to', async () => {
  sandbox.fault({ operation: 'appControllerHealthcheck', status: 401, code: 4013, times: 1 });

  expect(await (await sandbox.call(HEALTH)).json()).toMatchObject({ status: { code: 4013 } });
  await sandbox.call(HEALTH);
  expect(sandbox.requests('appControllerHealthcheck').map(({ status }) => status)).toEqual([401, 200]);
});
