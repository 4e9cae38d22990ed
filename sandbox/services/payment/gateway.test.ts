import {
  generatePaymentParams,
  getPostPaymentParamString,
  PAYMENT_FORM_URL,
} from '@tarvo/core/domains/booking/payment';
import { sendToSandbox } from '@tarvo/testing/sandbox';
import { APPROVED_CARD } from './cards';
import { openOrder } from './orders';

const post = async (path: string, body: string) =>
  (await sendToSandbox(new Request(new URL(path, PAYMENT_FORM_URL).href, { method: 'POST', body }))).status;

function order(isPayable = true) {
  const onResult = jest.fn();
  const { refNoForPay: orderRef = '', secureHash = '' } = openOrder({
    amount: 480,
    isPayable: () => isPayable,
    onResult,
  });
  const params = generatePaymentParams({ amount: 480, orderRef, secureHash }, 'E');
  return {
    onResult,
    postForm: (changes = {}) => post(PAYMENT_FORM_URL, getPostPaymentParamString({ ...params, ...changes })),
    pay: () => post(`/b2c2/orders/${orderRef}`, `choice=pay&card=${APPROVED_CARD}`),
  };
}

test('an order is paid once', async () => {
  const { postForm, pay, onResult } = order();
  expect([await postForm(), await pay(), await pay(), await postForm()]).toEqual([200, 200, 400, 400]);
  expect(onResult.mock.calls).toEqual([['PAY700001']]);
});

test.each([
  [{ amount: 1 }, true],
  [{ secureHash: 'forged' }, true],
  [{ merchantId: '00000000' }, true],
  [{ successUrl: 'javascript:alert(1)' }, true],
  [{}, false],
])('a form with %j is refused (order payable: %s)', async (changes, isPayable) => {
  const { postForm, pay, onResult } = order(isPayable);
  expect([await postForm(changes), await pay()]).toEqual([400, 400]);
  expect(onResult).not.toHaveBeenCalled();
});
