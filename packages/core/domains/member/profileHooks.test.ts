/*
 * Runs the member, reward and end-point hooks inside the app against a simulated backend, and
 * checks both what the hooks give and which requests were made. Faults set before a call make it
 * fail, get lost or lose its answer, which brings out when a hook sends again and how it
 * recognises what has already happened. Where a rule depends on time, the test replaces Date.now.
 */
import { issControllerCreatePurchase, issControllerRedeemPromoCode } from '@tarvo/api/operations';
import type { PushEndpoint } from '@tarvo/api/records';
import { DROPPED } from '@tarvo/sandbox/frame/faults';
import { switchLanguage } from '@tarvo/testing/language';
import { startAs, storeSessionOf } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { useAuth } from '../../auth/authContext';
import {
  useProfileCreateEndPointsMutation,
  useProfileDeleteEndPointsMutation,
} from '../notifications/endPointQueries';
import {
  useProfileCreatePurchaseMutation,
  useProfileRedeemMemberStoresOfferLazyQuery,
  useProfileRedeemPromoCodeMutation,
} from '../rewards/redemptions';
import {
  useProfileGenerateGoogleMembershipCardQuery,
  useProfileUserGenerateMembershipCardQuery,
} from './passQueries';
import {
  useProfileGetMemberRewardsProgressQuery,
  useProfileGetMemberTierQuery,
  useProfileGetPointBalanceQuery,
} from './rewardQueries';

/**
 * Twenty seconds, where waitFor by itself gives up after one.
 */
const PATIENTLY = { timeout: 20_000 };

test("a member's figures load, and the tier follows the language", async () => {
  await startAs('mira');
  const { result } = await renderHookInApp(() => ({
    name: useAuth().userProfile?.firstname,
    tier: useProfileGetMemberTierQuery()[0]?.tierName,
    points: useProfileGetPointBalanceQuery('VR80412267')[0]?.totalPoint,
    percentage: useProfileGetMemberRewardsProgressQuery()[0]?.progress?.percentage,
  }));
  await waitFor(
    () => expect(result.current).toEqual({ name: 'Mira', tier: 'Gold', points: 12_480, percentage: 65 }),
    PATIENTLY,
  );
  // The language is part of the tier's query, so the switch leads to a new request without a
  // remount.
  await act(() => switchLanguage('ko'));
  await waitFor(() => expect(result.current.tier).toBe('골드'), PATIENTLY);
});

// Each kind counts from its own last accepted call. The create at 9,999 ms comes one millisecond
// too early and the one at 10,000 passes, while the remove at 10,000 is only 9,999 ms after the
// one accepted at 1.
test('an end-point call is refused for ten seconds after the last accepted one of its kind', async () => {
  const { result } = await renderHookInApp(() => ({
    create: useProfileCreateEndPointsMutation()[1],
    remove: useProfileDeleteEndPointsMutation()[1],
  }));
  const body: PushEndpoint = { endpoint: 'token', platform: 'FCM', payloadTypes: ['notification'] };
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const outcomes: string[] = [];
  for (const [kind, ms] of [
    ['create', 0],
    ['remove', 1],
    ['create', 9_999],
    ['create', 10_000],
    ['remove', 10_000],
  ] as const) {
    clock.mockReturnValue(start + ms);
    // A refusal is turned into its message, so that it can be compared in order with the calls
    // that were sent.
    outcomes.push(
      await act(() =>
        result.current[kind].mutateAsync({ body }).then(
          () => 'sent',
          ({ message }) => message,
        ),
      ),
    );
  }
  clock.mockRestore();
  const refused = 'Please wait before trying again.';
  expect(outcomes).toEqual(['sent', 'sent', refused, 'sent', refused]);
  // Five calls make three requests: a refused one never leaves the app.
  expect(sandbox.requests()).toHaveLength(3);
  await drawAnswers();
});

test.each([{ status: 500 }, { drop: true }])(
  'a redemption that ends in %j is sent only once',
  async (fault) => {
    sandbox.fault({ operation: 'issControllerRedeemMemberStoresOffer', ...fault });
    const { result } = await renderHookInApp(() =>
      useProfileRedeemMemberStoresOfferLazyQuery('store', 'offer'),
    );
    await act(() => expect(result.current[1].mutateAsync()).rejects.toThrow());
    // Dropped requests are listed too, so a silent second try would show here as a length of two.
    expect(sandbox.requests('issControllerRedeemMemberStoresOffer')).toHaveLength(1);
  },
);

test('a redemption whose answer was lost is known by its reward, dated to the second', async () => {
  await storeSessionOf('mira');
  const second = Math.floor(Date.now() / 1000) * 1000;
  // The clock stands 900 ms into the second at whose start the reward is dated. Compared to the
  // millisecond, the reward would seem older than the redemption and would not be taken for its
  // result.
  jest.spyOn(Date, 'now').mockReturnValue(second + 900);
  const gift = { userOfferId: 'gift', acquireDate: new Date(second).toISOString() };
  sandbox.fault({ operation: 'issControllerRedeemMemberStoresOffer', drop: true });
  sandbox.fault({ operation: 'issControllerGetMemberRewardsHistory', data: { content: [gift] } });
  const { result } = await renderHookInApp(() =>
    useProfileRedeemMemberStoresOfferLazyQuery('store', 'offer'),
  );
  const answer = await act(() => result.current[1].mutateAsync());
  expect(answer.data?.status).toBe('success');
});

// The fault hits one request only, so a further one gets through. A receipt sent again after a
// drop is a success, unless it had been registered before the hook was used.
test.each([
  ['loseAnswer', false, 'success'],
  ['drop', false, 'success'],
  ['drop', true, 'registered'],
])('after %s a receipt (registered before: %s) is called a %s', async (fault, isOld, status) => {
  await startAs('mira');
  const body = { earnNowId: 'R1001' };
  // Registered before the fault is set, which leaves the single fault for the hook's own request.
  if (isOld) await issControllerCreatePurchase({ body });
  sandbox.fault({ operation: 'issControllerCreatePurchase', [fault]: true, times: 1 });
  const { result } = await renderHookInApp(useProfileCreatePurchaseMutation);
  const answer = await act(() => result.current[1].mutateAsync({ body }));
  expect(answer.data?.status).toBe(status);
});

test('a reward code that never arrived is sent again, whatever else the member has been given', async () => {
  const operation = 'issControllerRedeemPromoCode';
  await startAs('mira');
  const { result } = await renderHookInApp(useProfileRedeemPromoCodeMutation);
  // With the clock stopped, the reward for WELCOME50 falls in the same moment as the try with
  // COFFEE. It must still not be taken as proof that COFFEE arrived.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await issControllerRedeemPromoCode({ body: { promoCode: 'WELCOME50' } });
  sandbox.fault({ operation, drop: true, times: 1 });
  await act(() => result.current[1].mutateAsync('COFFEE'));
  // In order: WELCOME50, the lost COFFEE, and COFFEE sent again.
  expect(sandbox.requests(operation).map(({ status }) => status)).toEqual([200, DROPPED, 200]);
});

test.each([
  ['ios', 'userControllerGenerateMembershipCard'],
  ['android', 'userControllerGenerateGoogleMembershipCard'],
] as const)('%s asks only for its own kind of pass', async (os, operation) => {
  await storeSessionOf('mira');
  const { result } = await renderHookInApp(
    () => [
      useProfileUserGenerateMembershipCardQuery()[0]?.byteLength,
      useProfileGenerateGoogleMembershipCardQuery()[0]?.token,
    ],
    { os },
  );
  // Both hooks are mounted on either system, and the one for the other system has to stay empty.
  await waitFor(() => expect(result.current.filter(Boolean)).toHaveLength(1), PATIENTLY);
  // An array must match in length too, so a request for the other kind of pass would fail here.
  expect(sandbox.requests()).toMatchObject([{ operation }]);
});

test('an error answer is never handed out as a pass', async () => {
  sandbox.fault({ operation: 'userControllerGenerateMembershipCard', status: 500 });
  const { result } = await renderHookInApp(useProfileUserGenerateMembershipCardQuery, { os: 'ios' });
  await waitFor(() => expect(result.current[1].isError).toBe(true), PATIENTLY);
  expect(result.current[0]).toBeUndefined();
});
