/*
 * Renders the rewards screens against a sandbox backend and checks what the member sees and which
 * requests go out. A fault makes a named operation answer with a given status, and the loyalty
 * module is spied on where a test needs its calls or has to set its answers. The tests share a
 * start as the member mira. Much of the attention goes to requests sent twice, to failures blamed
 * on the wrong cause and to lists that have gone stale.
 */
import { CommonActions } from '@react-navigation/native';
import { getUserCredentialsStore, storedMemberIdAtom } from '@tarvo/core/auth/credentials';
import { memberNumberAtom } from '@tarvo/core/auth/loginState';
import { useProfileGetMemberRewardsHistoryLazyQuery } from '@tarvo/core/domains/member/rewardQueries';
import { useProfileManualRedeemPromoCodeMutation } from '@tarvo/core/domains/rewards/redemptions';
import { useCoupons } from '@tarvo/core/domains/rewards/useCoupons';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { startAs } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderHookInApp, renderScreen } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers, press, pressButton } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { CouponRedeemScreen } from './CouponRedeemScreen/CouponRedeemScreen';
import { useCouponCheckout } from './CouponRedeemScreen/useCouponCheckout';
import { GiftVerificationScreen } from './GiftVerificationScreen/GiftVerificationScreen';
import { MyRewardScreen } from './MyRewardScreen/MyRewardScreen';
import { RedeemConfirmScreen } from './RedeemConfirmScreen/RedeemConfirmScreen';
import { UseRewardCodeScreen } from './UseRewardCodeScreen/UseRewardCodeScreen';

beforeEach(() => startAs('mira'));

test('each press of Confirm sends one redemption, and shows that one’s outcome', async () => {
  const operation = 'issControllerRedeemMemberStoresOffer';
  // The price is more than the member has, which makes the first answer a shortage of points.
  const rewardOfferData = {
    id: 'cash-2000',
    rewardStoreId: 'vairo-store',
    point: 20_000,
    offerDetails: { title: 'Cash' },
  };
  await renderScreen('RedeemConfirmScreen', RedeemConfirmScreen, { params: { rewardOfferData } });
  await press('Confirm');
  await screen.findByText('Insufficient points');
  await fireEvent.press(screen.getByTestId('sheet-backdrop'));

  // A server error does not tell whether the points were spent, so the text may not call it a
  // refusal. Two requests for two presses show that the failed one was not sent again by itself.
  sandbox.fault({ operation, status: 500 });
  await press('Confirm');
  await screen.findByText('We could not confirm your redemption');
  expect(sandbox.requests().filter((request) => request.operation === operation)).toHaveLength(2);
});

test('only a refused reward code is called wrong, and it stays in the field', async () => {
  // The fault is used up by the first press. The second press gets the sandbox's own refusal of
  // 'coffee', and the third is accepted in capitals. Finding the field by its value proves that
  // the text outlived both failures.
  sandbox.fault({ operation: 'issControllerRedeemPromoCode', status: 500, times: 1 });
  await renderScreen('UseRewardCodeScreen', UseRewardCodeScreen);
  await fireEvent.changeText(screen.getByLabelText('Reward Code'), 'coffee');
  await press('Use');
  await screen.findByText('An error occurred. Please try again.');
  await press('Use');
  await screen.findByText('The code inputted is invalid, expired or redeemed');
  await fireEvent.changeText(screen.getByDisplayValue('coffee'), 'COFFEE');
  await press('Use');
  expect(await screen.findByText('Successful')).toBeOnTheScreen();
});

// Each row names the tab, the operation that fails, an item that the tab should list once it
// works, and the text that would wrongly call it empty.
test.each([
  ['COUPON', 'loyalty', 'Beauty Coupon', 'You don’t have any coupons'],
  ['GIFT', 'issControllerGetMemberRewardsHistory', 'Three-Hour Lounge Pass', "You don't have any gift"],
] as const)(
  'a %s list that %s does not answer is not called empty',
  async (tabType, operation, item, denial) => {
    sandbox.fault({ operation, status: 503 });
    await renderScreen('MyRewardScreen', MyRewardScreen, { params: { tabType } });
    // More than one such button may be on the screen, and the first will do. The search fails when
    // there is none, so the condition further down serves the type only.
    const [tryAgain] = await screen.findAllByRole('button', { name: 'Try Again' }, { timeout: 5_000 });
    expect(screen.queryByText(denial)).toBeNull();
    sandbox.clearFaults();
    if (tryAgain) await fireEvent.press(tryAgain);
    expect(await screen.findByText(item)).toBeOnTheScreen();
  },
);

test('a selection survives a look at the other tabs', async () => {
  await renderScreen('MyRewardScreen', MyRewardScreen);
  await press('Gift');
  await screen.findByText('Three-Hour Lounge Pass');
  expect(screen.queryByText('Cabin Suitcase')).toBeNull();

  await press('Coupon');
  await fireEvent.press(await screen.findByTestId('myRewards_couponCard_active_1_selectButton'));
  await press('Used');
  await press('Active');
  // The label names the coupon that was selected before the visit to Used, so a lost selection
  // would make this fail.
  expect(screen.getByText('Use VMC$150 Coupon')).toBeOnTheScreen();
});

test('a gift that was just redeemed shows on the screen that was left at the coupons', async () => {
  await renderScreen('MyRewardScreen', MyRewardScreen);
  await screen.findByText('Beauty Coupon');
  await press('Used');
  // The params change on a screen that is already mounted, so a tab type read only as initial
  // state would leave the coupons showing.
  await act(() =>
    navigationRef.dispatch(CommonActions.setParams({ tabType: 'GIFT', successfulConfirm: true })),
  );
  expect(await screen.findByText('Three-Hour Lounge Pass')).toBeOnTheScreen();
  expect(screen.queryByText('Beauty Coupon')).toBeNull();
});

test('the code for the till names the member before the profile has arrived', async () => {
  // The profile request stays open until answer is called, so the member number can come only from
  // the login state set below.
  const answer = sandbox.hold({ operation: 'userControllerGetProfile' });
  const memberId = globalStore.get(storedMemberIdAtom) ?? '';
  globalStore.set(memberNumberAtom, { memberId, memberNumber: 'VR80412267' });
  const getCode = jest.spyOn(LoyaltyModule, 'getCouponQRCode');
  await renderScreen('CouponRedeemScreen', CouponRedeemScreen, { params: { info: {} } });
  // The empty info names no coupons, hence the empty list.
  expect(getCode).toHaveBeenCalledWith('VR80412267', []);
  answer();
  await drawAnswers();
});

// An expired access token can be renewed, so the coupons load and the login stays. With the
// sessions expired there is nothing to renew it with, so the member is asked to log in and the
// stored token goes.
test.each([
  ['expire-access-tokens', 'Beauty Coupon', true],
  ['expire-sessions', 'Please log in again', false],
])('after %s the coupon list shows %s, and the login stays: %s', async (control, text, isLoggedIn) => {
  await sandbox.control(`identity/${control}`);
  // The loyalty service alone finds out.
  sandbox.fault({ operation: 'userControllerGetProfile', status: 500 });
  await renderScreen('MyRewardScreen', MyRewardScreen);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  // The credentials are read asynchronously, so they are read again until they match.
  await waitFor(async () => expect(Boolean((await getUserCredentialsStore())?.accessToken)).toBe(isLoggedIn));
  await drawAnswers();
});

test('a code for the till that fails to load is asked for again', async () => {
  // Only the first call is rejected. Later ones reach what the spy wraps, so the picture can
  // appear only after a second request.
  jest.spyOn(LoyaltyModule, 'getCouponQRCode').mockRejectedValueOnce(new Error('loyaltySDKError'));
  await renderScreen('CouponRedeemScreen', CouponRedeemScreen, { params: { info: {} } });
  expect(await screen.findByTestId('couponRedeem_qrCodeImage', {}, { timeout: 5_000 })).toBeOnTheScreen();
});

test.each([
  ['a press beside it', () => fireEvent.press(screen.getByTestId('sheet-backdrop'))],
  ['its button', () => press('Got it')],
])('the till is awaited again, once, when %s has closed the time-out sheet', async (_, close) => {
  // The fake clock also advances with real time, which keeps waits that are not stepped by hand
  // from hanging.
  jest.useFakeTimers({ advanceTimers: true });
  const polls = jest
    .spyOn(LoyaltyModule, 'getCouponBurnConfirmations')
    .mockRejectedValue(new Error('loyaltySDKError'));
  await renderScreen('CouponRedeemScreen', CouponRedeemScreen, { params: { info: {} } });
  // Ten seconds take the polling past its time-out. The calls made so far are then cleared, so the
  // one counted below comes after the closing. A second would show that closing the sheet had
  // started the polling twice.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  polls.mockClear();
  await close();
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(polls).toHaveBeenCalledTimes(1);
});

test('what the till refuses is looked up afresh, since another phone may have used it', async () => {
  const refusal = JSON.stringify({ data: { status: 'Invalid' } });
  // The first poll gets the refusal, whichever order the two mocks are set in. Later polls get a
  // promise that does not settle, so they cannot cause further lookups.
  jest
    .spyOn(LoyaltyModule, 'getCouponBurnConfirmations')
    .mockReturnValue(new Promise(() => {}))
    .mockResolvedValueOnce(refusal);
  const lists = jest.spyOn(LoyaltyModule, 'getCouponList');
  await renderHookInApp(() => {
    useCoupons(true);
    useCouponCheckout({}, { onScanned: noop, onBurnt: noop, onTimeOut: noop });
  });
  // The first request is the list's own loading, and the second follows from the refusal.
  await waitFor(() => expect(lists).toHaveBeenCalledTimes(2));
});

test('a gift that the backend refuses is looked up afresh for the same reason', async () => {
  const operation = 'issControllerGetMemberRewardsHistory';
  sandbox.fault({ operation: 'issControllerManualRedeemPromoCode', status: 400 });
  // The history query is mounted beside the mutation, so that there is a list in use to be fetched
  // again.
  const { result } = await renderHookInApp(() => {
    useProfileGetMemberRewardsHistoryLazyQuery('active', true);
    return useProfileManualRedeemPromoCodeMutation()[1];
  });
  // The first loading has to be over before the mutation starts, so that the second request
  // counted below is a new one.
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
  await act(async () => result.current.mutate({ body: { userOfferId: 'G1' } }));
  await waitFor(() => expect(sandbox.requests(operation)).toHaveLength(2));
});

test('a gift with a long code can be collected', async () => {
  const gift = { userOfferId: 'G1', title: 'Tea', passcode: '48213907' } as const;
  await renderScreen('GiftVerificationScreen', GiftVerificationScreen, { params: { gift } });
  // The input has a space and nine digits. The space goes and the ninth digit is cut, which leaves
  // eight, as many as the passcode has.
  await fireEvent.changeText(screen.getByLabelText('Verification code'), '4821 39071');
  expect(screen.getByLabelText('Verification code')).toHaveDisplayValue('48213907');
});

test('a gift that was just used is not refused on the page that it left behind', async () => {
  const gift = { userOfferId: 'G1', title: 'Tea', passcode: '4821' } as const;
  // Here the fault supplies a success, and only once. A second redemption would get the sandbox's
  // own answer instead.
  sandbox.fault({ operation: 'issControllerManualRedeemPromoCode', status: 200, times: 1 });
  await renderInStack('GiftVerificationScreen', GiftVerificationScreen, {
    params: { gift },
    leadsTo: ['GeneralStack'],
  });
  const isNextPageOpen = () => expect(navigationRef.getCurrentRoute()?.name).toBe('GeneralStack');

  await fireEvent.changeText(screen.getByLabelText('Verification code'), '4821');
  await pressButton('Confirm');
  await waitFor(isNextPageOpen);
  // Going back shows the page of the gift already used. Confirm has to lead on to the next page
  // again instead of reporting a refusal.
  await act(() => navigationRef.goBack());
  await pressButton('Confirm');
  isNextPageOpen();
});
