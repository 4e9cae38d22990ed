/*
 * Tests how a screen's query is renewed when the app comes back, and what must not be renewed or
 * overwritten. Most tests open a page with a member's points, clear the record of what it drew,
 * let fake time pass and compare what was drawn since. The fake timers have to be in place before
 * the page opens, for ages and pauses are measured by them.
 */
import { issControllerGetMemberBalances } from '@tarvo/api/operations';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { startAs } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { leaveAndReturn, passTime } from '@tarvo/testing/steps';
import { act } from '@testing-library/react-native';
import { useProfileGetPointBalanceQuery } from '../domains/member/rewardQueries';
import { renewTags } from '../domains/tags/tagCache';
import { useLuggoGetAllTagsByDeviceNamesQuery } from '../domains/tags/tagQueries';
import { useScreenQuery } from './useScreenQuery';
import { useWrite } from './useWrite';

const BALANCE = 'issControllerGetMemberBalances';

/** Everything that the page has drawn: the points, and whether it loads. */
async function openPoints() {
  jest.useFakeTimers();
  await startAs('mira');
  const drawn: unknown[] = [];
  await renderHookInApp(() => {
    const [balance, { isFetching, error }] = useProfileGetPointBalanceQuery(memberNamed('mira').id);
    drawn.push(error ? 'refused' : [balance?.totalPoint, isFetching]);
  });
  await passTime(1000);
  // The first load is over and forgotten, so `drawn` holds just what follows. The changed points
  // below then tell a renewed answer from the cached one.
  drawn.length = 0;
  memberNamed('mira').points = 5;
  return drawn;
}

// An answer counts as old after 60,000 ms, and the two ages lie on either side of that.
test.each([
  ['an old answer is renewed, and the page does not load', 61_000, [[5, false]]],
  ['after a glance at another app nothing is asked again', 59_000, []],
])('when the app comes back, %s', async (_, ageMs, expected) => {
  const drawn = await openPoints();
  // `openPoints` has already let 1000 ms pass.
  await passTime(ageMs - 1000);
  await leaveAndReturn();
  await passTime(1000);
  // A plain refetch would first draw the old points with `isFetching` true. The renewal runs under
  // a key of its own, so one draw with the new points is all.
  expect(drawn).toEqual(expected);
});

test('the page hears of a refusal, which is not repeated each minute', async () => {
  const drawn = await openPoints();
  sandbox.fault({ operation: BALANCE, status: 404 });
  await passTime(61_000);
  await leaveAndReturn();
  await passTime(1000);
  // The renewal fails aside, unseen by the page, so `renew` then lets the query itself ask and
  // take up the error.
  expect(drawn.at(-1)).toBe('refused');

  const { length } = sandbox.requests(BALANCE);
  // Five minutes would bring several more tries if a refusal counted as unanswered.
  await passTime(300_000);
  expect(sandbox.requests(BALANCE)).toHaveLength(length);
});

test('a renewal that comes late does not undo a newer change', async () => {
  const drawn = await openPoints();
  sandbox.fault({ operation: BALANCE, delayMs: 2000 });
  await passTime(61_000);
  await leaveAndReturn();
  // The renewal is still under way for 2000 ms. Its answer of 5 points finds the query's state
  // changed and is dropped, so 7 stays.
  testQueryClient().setQueriesData({ queryKey: [{ _id: BALANCE }] }, { data: { totalPoint: 7 } });
  await passTime(5000);
  expect(drawn).toEqual([[7, false]]);
});

test('what has never been asked is not renewed, since it may lack what it is to ask for', async () => {
  jest.useFakeTimers();
  await startAs('mira');
  // Without device names the query has never fetched, and `renew` stops at that.
  await renderHookInApp(() => useLuggoGetAllTagsByDeviceNamesQuery([]));
  renewTags(testQueryClient());
  await passTime(1000);
  expect(sandbox.requests('luggoControllerGetAllTagsByDeviceName')).toEqual([]);
});

test('a question that waits for the line does not wait for a parked write too', async () => {
  jest.useFakeTimers();
  await startAs('mira');
  // The first try fails while the line is up, which earns a retry after 1000 ms. The line goes
  // down at 500 ms, so the retry finds none and pauses.
  sandbox.fault({ operation: BALANCE, drop: true, times: 1 });
  const { result } = await renderHookInApp(() => {
    // This write overrides the client's `always` so that it can be parked, and its promise never
    // settles: whatever awaited it would hang.
    const write = useWrite({ networkMode: 'online', mutationFn: () => new Promise<void>(() => {}) });
    const ask = () => issControllerGetMemberBalances({ query: { memberNumber: '', lang: 'en' } });
    return { write, points: useScreenQuery({ queryKey: ['points'], queryFn: ask, retryDelay: 1000 }) };
  });
  await passTime(500);
  await act(async () => simulatedNetwork.set(false));
  await act(async () => result.current.write.mutate());
  await passTime(5000);
  expect(result.current.points.fetchStatus).toBe('paused');
  expect(result.current.write.isPaused).toBe(true);

  await act(async () => simulatedNetwork.set(true));
  await passTime(1000);
  expect(result.current.points.isSuccess).toBe(true);
});
