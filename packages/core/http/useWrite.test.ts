/*
 * Tests that a write goes out once however quickly it is pressed, and that one whose outcome is
 * unknown is looked up before it is sent again. Presses that belong together share one `act`, so
 * no render comes between them and a disabled button could not help.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useProfileRedeemPromoCodeMutation } from '../domains/rewards/redemptions';
import { useLuggoBatchPostFlightLinksMutation } from '../domains/tags/linkMutations';
import { useParkingValetParkingHoldSpaceMutation } from '../domains/valet/valetQueries';
import { useWrite } from './useWrite';

const REDEEM = 'issControllerRedeemPromoCode';

test('two presses without a gap send a code once, and a later one sends it again', async () => {
  sandbox.fault({ operation: REDEEM, status: 500 });
  // The single 200 answers first and is then used up, so a later send meets the 500. That makes
  // the second real send visible as an error.
  sandbox.fault({ operation: REDEEM, status: 200, times: 1 });
  const { result } = await renderHookInApp(() => useProfileRedeemPromoCodeMutation()[1]);
  const { mutate } = result.current;
  await act(() => {
    result.current.mutate('COFFEE');
    result.current.mutate('COFFEE');
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(sandbox.requests(REDEEM)).toHaveLength(1);
  // The function has to stay the same across renders.
  expect(result.current.mutate).toBe(mutate);

  await act(() => result.current.mutate('COFFEE'));
  await waitFor(() => expect(result.current.isError).toBe(true));
});

const stay = { entryDateTime: '202701011200', exitDateTime: '202701021200', carWash: false };

test.each([
  [
    'valetParkingControllerHoldSpace',
    () => {
      const [, { mutate, isError }] = useParkingValetParkingHoldSpaceMutation();
      return { press: () => mutate(stay), isError };
    },
  ],
  [
    'luggoControllerPostFlightLinks',
    () => {
      const [, { mutate, isError }] = useLuggoBatchPostFlightLinksMutation(['tag']);
      return { press: () => mutate({ identifier: 'flight', viaAirport: 'QVX' }), isError };
    },
  ],
])('two presses call %s once', async (operation, useButton) => {
  // The failure gives `isError` as the sign that the write is over, after which the requests can
  // be counted.
  sandbox.fault({ operation, status: 500 });
  const { result } = await renderHookInApp(useButton);
  await act(() => {
    result.current.press();
    result.current.press();
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(sandbox.requests(operation)).toHaveLength(1);
});

test('what was not answered is looked up before it is sent again, and never sent while nobody knows', async () => {
  const send = jest.fn().mockRejectedValueOnce(new Error('silence')).mockResolvedValue('sent');
  // The queued rejections come first: two lookups fail, and from the third on the answer is
  // undefined, meaning that nothing was done.
  const findOut = jest
    .fn()
    .mockResolvedValue(undefined)
    .mockRejectedValueOnce(new Error('silence'))
    .mockRejectedValueOnce(new Error('still silence'));
  const { result } = await renderHookInApp(() =>
    useWrite({ mutationFn: () => send(), findOut: () => findOut() }),
  );
  // A rejection becomes its message, so failed and successful presses can be compared alike.
  const press = () => act(() => result.current.mutateAsync().catch(({ message }) => message));

  // The first press sends and stays unanswered, with its lookup failing too. The second fails at
  // its lookup, so `send` still stands at one call.
  expect([await press(), await press()]).toEqual(['silence', 'still silence']);
  expect(send).toHaveBeenCalledTimes(1);
  expect(await press()).toBe('sent');
  // The third lookup belongs to the last press, and finding nothing it clears the way for the
  // second send.
  expect(findOut).toHaveBeenCalledTimes(3);
});
