/*
 * Plays scripted service answers to a coupon checkout under fake timers, then checks which
 * listeners were called and how many requests went out. `open` mocks both service calls, starts
 * the first poll and hands back the checkout with its listeners and spies. The tests then move the
 * clock past the retry delays of three seconds.
 */
import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { createCouponCheckout } from './couponCheckout';

const answer = (status: string) => JSON.stringify({ data: { status, transactionId: 't' } });
const after = <T>(ms: number, value: T) => new Promise<T>((resolve) => setTimeout(resolve, ms, value));
const timeOut = () => Promise.reject(new Error('loyaltySDKError'));

/**
 * Every poll uses up one answer. Once they run out, polls fail, so an open checkout reaches its
 * time-out without further script.
 */
function open(...answers: (() => Promise<string>)[]) {
  const polls = jest
    .spyOn(LoyaltyModule, 'getCouponBurnConfirmations')
    .mockImplementation(() => (answers.shift() ?? timeOut)());
  // Acceptances take half a second unless a test replaces this.
  const accepts = jest.spyOn(LoyaltyModule, 'acceptCouponBurn').mockImplementation(() => after(500, ''));
  const listeners = {
    onScanned: jest.fn(),
    onError: jest.fn(),
    onTimeOut: jest.fn(),
    onBurnt: jest.fn(),
  };
  const checkout = createCouponCheckout(['a'], listeners);
  void checkout.poll();
  return { ...checkout, ...listeners, polls, accepts };
}

beforeEach(() => jest.useFakeTimers());

test('the fourth failure times out, whatever was answered in between', async () => {
  const { polls, onError, onTimeOut } = open(timeOut, async () => answer('Invalid'));
  await jest.advanceTimersByTimeAsync(8_999);
  expect(onTimeOut).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  // Polls fail at 0 s, then the one at 3 s is answered "Invalid" and leads straight to another,
  // which fails too. Those at 6 s and 9 s also fail. That makes five polls, and the fourth failure
  // falls at 9 s because the answer in between does not reset the count.
  expect([polls, onError, onTimeOut].map(({ mock }) => mock.calls.length)).toEqual([5, 1, 1]);
});

test.each([
  ['a poll', () => after(1_000, answer('New'))],
  ['a retry', timeOut],
])('closing during %s burns nothing and asks no more', async (_, firstAnswer) => {
  const { close, polls, accepts } = open(firstAnswer, async () => answer('New'));
  await jest.advanceTimersByTimeAsync(100);
  close();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(polls).toHaveBeenCalledTimes(1);
  expect(accepts).not.toHaveBeenCalled();
});

test('an acceptance that was already sent is reported after closing, though its first answer is lost', async () => {
  // The first acceptance fails at once and its retry is due at 3 s. Closing at 0.1 s leaves that
  // timer running, so the success arrives at 3.5 s, with false for a closed checkout.
  const { accepts, close, onBurnt } = open(async () => answer('New'));
  accepts.mockImplementationOnce(timeOut);
  await jest.advanceTimersByTimeAsync(100);
  close();
  await jest.advanceTimersByTimeAsync(4_000);
  expect(onBurnt.mock.calls).toEqual([[false]]);
});

test('a guest whom the service refuses is not asked about again', async () => {
  const { polls } = open(async () => '{"error_code":"A401"}');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(polls).toHaveBeenCalledTimes(1);
});

test.each([
  ['that follows our own acceptance is the success', [async () => answer('New')], 1, 0],
  ['without one is an error', [], 0, 1],
])('a confirmation %s', async (_, before, burnt, errors) => {
  const { accepts, onBurnt, onError, poll, onTimeOut } = open(...before, async () => answer('Confirm'));
  accepts.mockRejectedValue(new Error('loyaltySDKError'));
  await jest.advanceTimersByTimeAsync(9_500);
  // With the acceptance failing four times, the time-out comes at 9 s, and the "Confirm" is still
  // unread until this poll by hand.
  if (onTimeOut.mock.calls.length > 0) await poll();
  expect([onBurnt, onError].map(({ mock }) => mock.calls.length)).toEqual([burnt, errors]);
});
