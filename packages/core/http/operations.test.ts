/*
 * Checks the generated operations and factories against the API description, then what the
 * operations send and how they fail. Where a test needs a certain answer, it sets a sandbox fault
 * before the call, then reads the recorded requests or the rejection. The later tests put the same
 * operations behind a query client, where a failure has to arrive as a rejection and not as a
 * result that carries an error.
 */
import { MutationObserver } from '@tanstack/react-query';
import description from '@tarvo/api/generated/openapi.json';
import * as operations from '@tarvo/api/operations';
import * as factories from '@tarvo/api/queries';
import type { PushEndpoint } from '@tarvo/api/records';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import type { Fault } from '@tarvo/sandbox/frame/faults';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { sandbox } from '@tarvo/testing/sandbox';
import { type Refusal, refusalOf } from './failure';

const HEALTH = 'appControllerHealthcheck';

test('every operation has exactly the factories of its method', () => {
  // The method is read from the operation's source text, by the first call such as `.get(` in it.
  // Without a match it is undefined, and the name is then expected to have just a `Mutation`
  // factory.
  const methodOf = (operation: object) => String(operation).match(/\.(get|post|put|patch|delete)\(/)?.[1];
  // A GET gives `QueryKey` and `Options`, a POST these two and `Mutation`, a DELETE `Mutation`
  // alone. The two paged operations are known by the end of their names and add the infinite pair.
  const expected = Object.entries(operations).flatMap(([name, operation]) =>
    [
      ...(['get', 'post'].includes(methodOf(operation) ?? '') ? ['QueryKey', 'Options'] : []),
      ...(methodOf(operation) === 'get' ? [] : ['Mutation']),
      ...(/GetMember(StoresOffer|RewardsHistory)$/.test(name) ? ['InfiniteQueryKey', 'InfiniteOptions'] : []),
    ].map((suffix) => name + suffix),
  );

  const described = Object.values(description.paths).flatMap((path) =>
    Object.values(path).map(({ operationId }) => operationId),
  );
  // Both sides are sorted, so the order of exports does not matter, but one name too many or too
  // few fails.
  expect(Object.keys(operations).sort()).toEqual(described.sort());
  expect(Object.keys(factories).sort()).toEqual(expected.sort());
});

test('path values, odd ids, lists and the body of a DELETE reach the backend', async () => {
  const body: PushEndpoint = { endpoint: 'token', platform: 'APNS', payloadTypes: [] };
  // One payload has to serve four different operations, since an answer without usable data
  // rejects, as the table further down shows.
  sandbox.fault({ operation: '*', data: { tags: [], body: 'Terms', activeSince: '2026-01-01' } });
  await operations.luggoControllerDeleteFlightLink({
    path: { tagId: 'a/b', identifier: 'ZQ1', viaAirport: 'QVX' },
  });
  await operations.contentfulControllerFindTermsAndConditionsById({ query: { id: 'T&C /DW' } });
  await operations.userControllerDeleteEndpoints({ body });
  const { config } = await operations.luggoControllerGetAllTagsByDeviceName({
    query: { deviceNames: ['a', 'b'] },
  });

  // Unescaped, the slash in `a/b` would split the tag into two path segments. The fourth call is
  // left out here and checked by its URL.
  expect(sandbox.requests().slice(0, 3)).toMatchObject([
    { method: 'DELETE', path: '/api/luggo/luggos/a%2Fb/flight-links/ZQ1/QVX' },
    { query: { id: 'T&C /DW' } },
    { method: 'DELETE', body },
  ]);
  // The list must go out as a repeated key, without the brackets that axios adds to arrays by
  // default.
  expect(config.url).toMatch(/\?deviceNames=a&deviceNames=b$/);
});

const TERMS = 'contentfulControllerFindTermsAndConditionsById';

test.each<[string, Partial<Fault> | 'offline', Refusal | undefined]>([
  [
    'a refusal',
    { status: 404, code: 4041, message: 'Gone' },
    { httpStatus: 404, code: 4041, message: 'Gone' },
  ],
  ['a page of the gateway', { status: 404, isGateway: true }, undefined],
  ['a question for members only', { status: 401 }, undefined],
  ['a server’s fault', { status: 500 }, undefined],
  ['too many requests', { status: 429 }, undefined],
  ['an answer without its data', { status: 200 }, undefined],
  ['an answer with useless data', { data: { body: null } }, undefined],
  ['a lost connection', { drop: true }, undefined],
  ['no line', 'offline', undefined],
])('%s rejects, and only a refusal says why', async (_, fault, refusal) => {
  if (fault === 'offline') simulatedNetwork.set(false);
  else sandbox.fault({ operation: TERMS, ...fault });
  // An answer becomes 'answered', which equals no expected value. Without that, a call that
  // wrongly succeeds could pass for a failure with no refusal.
  const failure = await operations
    .contentfulControllerFindTermsAndConditionsById({ query: { id: 'tc_main' } })
    .then(() => 'answered', refusalOf);
  expect(failure).toEqual(refusal);
});

test('a factory rejects on failure whatever its caller says, and keys hold only the parameters', async () => {
  sandbox.fault({ operation: HEALTH, status: 500 });
  // If the caller's `false` won, the query would store the failure as if it were data.
  const options = factories.appControllerHealthcheckOptions({ throwOnError: false });

  await expect(testQueryClient().fetchQuery(options)).rejects.toMatchObject({ status: 500 });
  // `toEqual` admits no further defined property, so `throwOnError` in the key would fail here.
  expect(options.queryKey).toEqual([{ _id: HEALTH, baseURL: expect.stringContaining('//api.') }]);
});

test('a paged query lays the page over the parameters of its key', async () => {
  sandbox.fault({ operation: '*', data: {} });
  await testQueryClient().fetchInfiniteQuery({
    ...factories.issControllerGetMemberStoresOfferInfiniteOptions({
      query: { memberNumber: '7', size: 100 },
    }),
    initialPageParam: 3,
  });

  // The key has no page. The page parameter 3 is added to the request, and numbers arrive as text
  // because they travel in the query string.
  expect(sandbox.requests()[0]?.query).toEqual({ memberNumber: '7', size: '100', page: '3' });
});

test.each([{ status: 500 }, { drop: true }])(
  'a mutation whose result carries an error fails once: %j',
  async (fault) => {
    sandbox.fault({ operation: HEALTH, ...fault });
    const [onError, onSuccess] = [jest.fn(), jest.fn()];
    const mutation = new MutationObserver(testQueryClient(), {
      mutationFn: () => operations.appControllerHealthcheck(),
      onError,
      onSuccess,
    });

    // The operation is called without `throwOnError` here, so this also covers what it does by
    // default.
    await expect(mutation.mutate(undefined)).rejects.toBeDefined();
    expect(onError).toHaveBeenCalledTimes(1);
    expect(onSuccess).not.toHaveBeenCalled();
  },
);
