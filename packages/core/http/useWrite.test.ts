import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useProfileRedeemPromoCodeMutation } from '../profile/rewardQueries';

const REDEEM = 'issControllerRedeemPromoCode';

test('two presses without a gap send a code once, and a later one sends it again', async () => {
  sandbox.fault({ operation: REDEEM, status: 500 });
  sandbox.fault({ operation: REDEEM, status: 200, times: 1 });
  const { result } = await renderHookInApp(() => useProfileRedeemPromoCodeMutation()[1]);
  const { mutate } = result.current;
  await act(() => {
    result.current.mutate('COFFEE');
    result.current.mutate('COFFEE');
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(sandbox.requests(REDEEM)).toHaveLength(1);
  expect(result.current.mutate).toBe(mutate);

  await act(() => result.current.mutate('COFFEE'));
  await waitFor(() => expect(result.current.isError).toBe(true));
});
