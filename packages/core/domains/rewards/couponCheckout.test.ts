import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { createCouponCheckout } from './couponCheckout';

const answer = (status: string) => JSON.stringify({ data: { status, transactionId: 't' } });
const after = <T>(ms: number, value: T) => new Promise<T>((resolve) => setTimeout(resolve, ms, value));
const timeOut = () => Promise.reject(new Error('loyaltySDKError'));

function open(...answers: (() => Promise<string>)[]) {
  const polls = jest
    .spyOn(LoyaltyModule, 'getCouponBurnConfirmations')
    .mockImplementation(() => (answers.shift() ?? timeOut)());
  const accepts = jest.spyOn(LoyaltyModule, 'acceptCouponBurn').mockImplementation(() => after(500, ''));
  const listeners = {
    onUnauthorized: jest.fn(),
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
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the fourth failure times out, whatever was answered in between', async () => {
  const { polls, onError, onTimeOut } = open(timeOut, async () => answer('Invalid'));
  await jest.advanceTimersByTimeAsync(8_999);
  expect(onTimeOut).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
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

test('an acceptance that was already sent is reported after closing', async () => {
  const { close, onBurnt } = open(async () => answer('New'));
  await jest.advanceTimersByTimeAsync(100);
  close();
  await jest.advanceTimersByTimeAsync(500);
  expect(onBurnt.mock.calls).toEqual([[false]]);
});

test('a refused token is reported, and ends the polling', async () => {
  const { polls, onUnauthorized } = open(async () => '{"error_code":"A401"}');
  await jest.advanceTimersByTimeAsync(60_000);
  expect([polls, onUnauthorized].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
