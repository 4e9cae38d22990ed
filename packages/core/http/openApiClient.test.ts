/*
 * Sends generated operations through the connected client to a simulated backend, to pin down
 * which headers go out, what counts as an answer and how an expired access token is handled.
 * Faults decide what the sandbox replies, and the tests compare the requests it recorded with the
 * stored credentials and the open dialogs. Among faults that match a request the one added last
 * answers first, and an earlier one takes over when its `times` are used up, so the order of the
 * fault calls matters.
 */
import { client } from '@tarvo/api/client';
import {
  appControllerHealthcheck,
  contentfulControllerFindTermsAndConditionsById,
  contentVisitsControllerPostContentVisits,
  inboxControllerGetMessages,
} from '@tarvo/api/operations';
import { keychain } from '@tarvo/platform/keychain';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { sandbox } from '@tarvo/testing/sandbox';
import { getUserCredentialsStore, setUserCredentialsStore } from '../auth/credentials';
import { handleRefreshAccessTokenError } from '../domains/member/login/loginExpiredAlert';
import { logoutUser } from '../domains/member/login/logoutUser';
import { initializeOpenApiClient, REQUEST_TIMEOUT_MS } from './openApiClient';

const REFRESH = 'issControllerRefreshAccessToken';
const INBOX = 'inboxControllerGetMessages';
const TERMS = 'contentfulControllerFindTermsAndConditionsById';
const VISIT = 'contentVisitsControllerPostContentVisits';
const EXPIRED = { status: 401, code: 4013 };
const RENEWED = { status: 201, data: { accessToken: 'new', refreshToken: 'ignored' } };
const EXPIRED_ERROR = { response: { data: { status: { code: 4013 } } } };

const getTerms = () =>
  contentfulControllerFindTermsAndConditionsById({ query: { id: 'tc_main' }, throwOnError: true });
const getInbox = () => inboxControllerGetMessages({ throwOnError: true });
const logIn = () => setUserCredentialsStore('old', 'refresh', 'member');

/** Runs `change` after a request to the path has been given its headers and before its answer is handled. */
function whileInFlight(path: string, change: () => Promise<unknown>) {
  const { adapter } = client.getConfig();
  if (typeof adapter !== 'function') throw new Error('The client is not connected to the sandbox');
  client.setConfig({
    async adapter(request) {
      if (request.url?.includes(path)) {
        // The original adapter is put back before `change` runs, so `change` happens once, and
        // neither its own requests nor the one sent again are caught here.
        client.setConfig({ adapter });
        await change();
      }
      return adapter(request);
    },
  });
}

describe('a request', () => {
  test('of a guest carries the common headers, over the caller’s, and none of a member', async () => {
    await appControllerHealthcheck({ headers: { 'app-version': 'mine' } });
    const headers = sandbox.requests()[0]?.headers;

    // The common headers are set with overwriting on, so 'mine' is lost. The trace id has the form
    // of a version 4 UUID: 8 + 1 + 4 + 1 characters, the digit 4 and 21 more make 36.
    expect(headers).toMatchObject({
      'app-version': '2.2.0 (1)',
      platform: 'tarvo@android',
      'client-id': expect.stringMatching(/./),
      'user-agent': expect.stringMatching(/./),
      'x-trace-id': expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f-]{21}$/),
    });
    expect(headers).not.toHaveProperty('authorization');
    expect(headers).not.toHaveProperty('salesforce-id');
  });

  test('is measured once, and succeeds even if its metric cannot be stopped', async () => {
    // The initializer clears the interceptors before it adds its own. Without that, connecting
    // again would start a second metric for the same request.
    initializeOpenApiClient(handleRefreshAccessTokenError);
    await getTerms();
    const traceId = sandbox.requests()[0]?.headers['x-trace-id'];

    expect(deviceLog('traces.httpMetric')).toMatchObject([
      { call: 'traces.httpMetric.start' },
      {
        detail: {
          url: expect.stringMatching(/^http:.*\/api\/meta\/contentful\/tnc\/id\?id=tc_main$/),
          method: 'GET',
          code: 200,
          attributes: { traceId },
        },
      },
    ]);

    jest.spyOn(console, 'error').mockImplementation();
    failDeviceCall('traces.httpMetric.stop');
    // A stop that rejects ends in the metric's own catch, and the response does not wait for it.
    await expect(getTerms()).resolves.toMatchObject({ status: 200 });
  });

  test('has an answer even if its success has no body', async () => {
    const answer = await appControllerHealthcheck({
      // This adapter replaces the sandbox for one call. Its empty body becomes {} before the
      // answer is mended, so the caller can read fields from it.
      adapter: async (config) => ({ status: 204, statusText: '', headers: {}, config, data: '' }),
    });
    expect(answer.data).toEqual({});
  });

  test('is answered while the content service is silent, which each caller hears of after one time-out', async () => {
    jest.useFakeTimers();
    sandbox.fault({ operation: TERMS, delayMs: 600_000 });
    const codes: unknown[] = [];
    // Content requests share four turns, so of these six, four reach the sandbox and two wait for
    // a turn. The health check is not content and needs none.
    for (let asked = 0; asked < 6; asked++) getTerms().catch(({ code }) => codes.push(code));
    await jest.advanceTimersByTimeAsync(1000);
    expect(sandbox.requests(TERMS)).toHaveLength(4);
    await expect(appControllerHealthcheck()).resolves.toMatchObject({ status: 200 });

    await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS);
    // Four run out of time while they are being sent and two while they wait for a turn, but
    // callers see the same code. The wait counts towards the 30 s, so nobody waits for two
    // time-outs in a row.
    expect(codes).toEqual(Array(6).fill('ECONNABORTED'));
    sandbox.clearFaults();
    // This gets through only if the turns were given back, including those that came to the two
    // callers who had already given up.
    await expect(getTerms()).resolves.toMatchObject({ status: 200 });
  });
});

describe('an expired token', () => {
  beforeEach(logIn);

  test('is refreshed once for all waiting requests, and each is sent again unchanged, whatever the keychain does', async () => {
    // The keychain write never settles, so the requests can succeed only if nothing waits for it.
    jest.spyOn(keychain, 'set').mockReturnValue(new Promise(() => {}));
    const body = { contentId: 'taxis', type: 'CONTENT_PAGE' } as const;
    sandbox.fault({ operation: '*', status: 200, data: { body: 'Terms', activeSince: '2026-01-01' } });
    // The first two requests, terms and visit, use up these refusals. Their second attempts then
    // fall through to the 200 above.
    sandbox.fault({ operation: '*', ...EXPIRED, times: 2 });
    sandbox.fault({ operation: REFRESH, ...RENEWED, delayMs: 50 });
    // Refused only when the others have a new token already.
    sandbox.fault({ operation: INBOX, data: { messages: [] } });
    sandbox.fault({ operation: INBOX, ...EXPIRED, delayMs: 300, times: 1 });

    const results = await Promise.all([
      getTerms(),
      contentVisitsControllerPostContentVisits({ body }),
      getInbox(),
    ]);

    const headers = { authorization: 'Bearer new', 'salesforce-id': 'member' };
    expect(results).toMatchObject(Array(3).fill({ status: 200 }));
    expect(results[0].config.url).toMatch(/id\?id=tc_main$/);
    // The inbox is refused after 300 ms, long after the refresh of 50 ms, and still must not start
    // another.
    expect(sandbox.requests(REFRESH)).toMatchObject([
      { body: { accessToken: 'old', refreshToken: 'refresh' } },
    ]);
    expect(sandbox.requests(TERMS)).toMatchObject([{ status: 401 }, { headers }]);
    expect(sandbox.requests(VISIT)).toMatchObject([{ status: 401 }, { headers, body }]);
    // Three requests sent twice and one refresh make seven. A request that is sent again passes
    // the request interceptor again and gets a new trace id.
    expect(new Set(sandbox.requests().map((request) => request.headers['x-trace-id'])).size).toBe(7);
    expect(await getUserCredentialsStore()).toEqual({
      accessToken: 'new',
      refreshToken: 'refresh',
      salesforceId: 'member',
    });
  });

  // Each row gives the refresh's answer, the failure that both callers see, and the token left
  // afterwards. Only a plain 401 or the expired code ends the login. A lost connection, a 503, a
  // gateway page, a 429 or an unusable success says nothing about the login, so the old token
  // stays. In the last row the refresh works but the inbox refuses the new token as well, which
  // must not lead to a second refresh.
  test.each([
    [{ status: 401 }, EXPIRED_ERROR, undefined],
    [EXPIRED, EXPIRED_ERROR, undefined],
    [{ drop: true }, { message: 'Network Error' }, 'old'],
    [{ status: 503 }, { response: { status: 503 } }, 'old'],
    [{ status: 404, isGateway: true }, { response: { status: 404 } }, 'old'],
    [{ status: 429 }, { response: { status: 429 } }, 'old'],
    [{ ...RENEWED, status: 200 }, { message: 'Failed to refresh access token' }, 'old'],
    [{ status: 201 }, { message: 'No access token in refresh token response' }, 'old'],
    [RENEWED, EXPIRED_ERROR, 'new'],
  ])(
    'that stays refused after the refresh answers %j fails with %j, leaving the token %s',
    async (answer, reason, token) => {
      sandbox.fault({ operation: INBOX, ...EXPIRED });
      sandbox.fault({ operation: REFRESH, ...answer, delayMs: 50 });

      // Both are refused while the delayed refresh is still running, so they share it and its
      // outcome.
      expect(await Promise.allSettled([getInbox(), getInbox()])).toMatchObject([{ reason }, { reason }]);
      expect(sandbox.requests(REFRESH)).toHaveLength(1);
      expect((await getUserCredentialsStore())?.accessToken).toBe(token);
      expect(openDialogs.get().map(({ title }) => title)).toEqual(token ? [] : ['Login expired']);
    },
  );

  test('is no matter for what a guest may ask, however the refresh goes', async () => {
    jest.useFakeTimers();
    // The refresh fails, stays silent or is refused. In each case the terms must be fetched again
    // without any identity. Faults pile up between rounds, hence the clearing.
    for (const answer of [{ status: 503 }, { delayMs: 600_000 }, { status: 401 }]) {
      await logIn();
      sandbox.clearFaults();
      sandbox.fault({ operation: TERMS, ...EXPIRED, times: 1 });
      sandbox.fault({ operation: REFRESH, ...answer });
      const terms = getTerms();
      // Far less than the 600 s of the silent refresh and the client's own 30 s, so the request
      // must stop waiting for the refresh by itself.
      await jest.advanceTimersByTimeAsync(5000);
      await expect(terms).resolves.toMatchObject({ status: 200 });
      const headers = sandbox.requests(TERMS).at(-1)?.headers;
      expect(headers).not.toHaveProperty('authorization');
      expect(headers).not.toHaveProperty('salesforce-id');
    }
  });

  test('leaves a refresh that nobody answers alone, longer each time', async () => {
    jest.useFakeTimers();
    sandbox.fault({ operation: INBOX, ...EXPIRED });
    sandbox.fault({ operation: REFRESH, status: 503 });
    // One request a second for four minutes gives 240 refusals, which may cause fewer than 15
    // refreshes. The rejection is awaited together with the clock, as the request needs the timers
    // to move.
    for (let second = 0; second < 240; second++)
      await Promise.all([expect(getInbox()).rejects.toThrow(), jest.advanceTimersByTimeAsync(1000)]);
    expect(sandbox.requests(REFRESH).length).toBeLessThan(15);

    // By now the pause between attempts must be over, so the next refusal may refresh again.
    await jest.advanceTimersByTimeAsync(30_000);
    sandbox.fault({ operation: INBOX, data: { messages: [] } });
    sandbox.fault({ operation: INBOX, ...EXPIRED, times: 1 });
    sandbox.fault({ operation: REFRESH, ...RENEWED });
    await expect(getInbox()).resolves.toMatchObject({ status: 200 });
  });

  test('starts no refresh when it comes with a success', async () => {
    // The code alone is not enough: it is looked at only when the request failed.
    sandbox.fault({ operation: '*', status: 200, code: 4013, times: 1 });
    await expect(appControllerHealthcheck()).resolves.toMatchObject({ data: { status: { code: 4013 } } });
    expect(sandbox.requests(REFRESH)).toEqual([]);
  });

  test('of a login that came without a refresh token ends that login, and says so', async () => {
    await setUserCredentialsStore('old', '');
    sandbox.fault({ operation: TERMS, ...EXPIRED });
    await expect(getTerms()).rejects.toMatchObject(EXPIRED_ERROR);
    expect(await getUserCredentialsStore()).toEqual({});
    expect(openDialogs.get()).toMatchObject([{ title: 'Login expired' }]);
  });

  test('of a login that its member has replaced during the refresh leaves the new one alone', async () => {
    sandbox.fault({ operation: INBOX, data: { messages: [] } });
    sandbox.fault({ operation: INBOX, ...EXPIRED, times: 1 });
    sandbox.fault({ operation: REFRESH, status: 401 });
    // The same member logs in again while the old token is being refused. The request is then sent
    // again under the newer login, and the refusal must not end that one.
    whileInFlight('/iss/refresh', () => setUserCredentialsStore('newer', 'newer refresh', 'member'));

    await expect(getInbox()).resolves.toMatchObject({ status: 200 });
    expect((await getUserCredentialsStore())?.accessToken).toBe('newer');
    expect(openDialogs.get()).toEqual([]);
  });

  // Another Salesforce id makes this a different member, unlike the renewed login above, so the
  // waiting request may not be repeated in their name.
  const switchMember = () => setUserCredentialsStore('theirs', 'their refresh', 'other member');

  test.each([
    ['a logout during the refresh', '/iss/refresh', logoutUser, RENEWED, undefined],
    ['a new member during the refresh', '/iss/refresh', switchMember, RENEWED, 'theirs'],
    ['a new member during a failing refresh', '/iss/refresh', switchMember, { status: 401 }, 'theirs'],
    ['a new member during the request', '/meta/inbox', switchMember, RENEWED, 'theirs'],
  ])('does not undo %s', async (_, path, change, answer, token) => {
    sandbox.fault({ operation: INBOX, ...EXPIRED });
    sandbox.fault({ operation: REFRESH, ...answer });
    whileInFlight(path, change);

    await expect(getInbox()).rejects.toMatchObject(EXPIRED_ERROR);
    expect((await getUserCredentialsStore())?.accessToken).toBe(token);
    // Sent once: the caller gets the original refusal, since the identity it was asked under is
    // gone.
    expect(sandbox.requests(INBOX)).toHaveLength(1);
    expect(openDialogs.get()).toEqual([]);
  });
});
