/*
 * Drives the payment gateway through its pages, with forms made by the app's own code, and checks
 * what the seller is told and which breaches are logged. Each test opens its orders through a
 * helper, posts the form and then pays. The expected numbers start at 700001, so every test needs
 * a state without earlier orders.
 */
import {
  generatePaymentParams,
  getPostPaymentParamString,
  PAYMENT_FORM_URL,
} from '@tarvo/core/domains/booking/payment';
import { sandbox, sendToSandbox } from '@tarvo/testing/sandbox';
import { APPROVED_CARD, SAMPLE_CARDS } from './cards';
import { checkNobodyPays, openOrder, setLate } from './orders';

/**
 * A full address passes through unchanged, and a bare path lands on the payment form's host.
 */
const post = async (path: string, body: string) =>
  (await sendToSandbox(new Request(new URL(path, PAYMENT_FORM_URL).href, { method: 'POST', body }))).status;

/**
 * Stands in for a seller whose hold can lapse. The order is signed for 480, so a changed field no
 * longer agrees with it.
 */
function order(isHeld = true) {
  const onResult = jest.fn();
  const { refNoForPay: orderRef = '', secureHash = '' } = openOrder({
    bookRefNo: 'CP1',
    amount: 480,
    // Reads the variable at each call, so a later lapse counts for an order that is already open.
    isPayable: () => isHeld,
    onResult,
  });
  const params = generatePaymentParams({ amount: 480, orderRef, secureHash }, 'E');
  return {
    onResult,
    lapse: () => (isHeld = false),
    postForm: (changes = {}) => post(PAYMENT_FORM_URL, getPostPaymentParamString({ ...params, ...changes })),
    pay: (card: string = APPROVED_CARD) => post(`/b2c2/orders/${orderRef}`, `choice=pay&card=${card}`),
  };
}

test('an order is paid once', async () => {
  const { postForm, pay, onResult } = order();
  expect([await postForm(), await pay(), await pay(), await postForm()]).toEqual([200, 200, 400, 400]);
  expect(onResult.mock.calls).toEqual([['PAY700001']]);
});

// The first four rows spoil one field each, and the last sends a right form for an order that is
// not payable. Paying fails as well, because a refused form is not kept.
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

test.each([true, false])(
  'a refusal that is told late ends only its own hold, if that still stands: %s',
  async (isHeld) => {
    // The word "declined" has no digits and so matches no card, which makes the outcome unpaid.
    const { postForm, pay, lapse, onResult } = order();
    setLate(true);
    await postForm();
    await pay('declined');
    expect(onResult).not.toHaveBeenCalled();
    if (!isHeld) lapse();
    setLate(false);
    expect(onResult).toHaveBeenCalledTimes(isHeld ? 1 : 0);
  },
);

// An order that is merely placed logs nothing. The unreported card leaves the first order charged,
// so paying the second for the same booking counts as a second charge.
test('the books show a hold that goes while someone pays for it, and a second charge', async () => {
  const unreported = SAMPLE_CARDS.find(({ outcome }) => outcome === 'unreported')?.number;
  const [first, second] = [order(), order()];
  checkNobodyPays('CP1');
  expect(sandbox.takeBreaches()).toEqual([]);
  await first.postForm();
  checkNobodyPays('CP1');
  await first.pay(unreported);
  checkNobodyPays('CP1');
  await second.postForm();
  await second.pay();
  expect(sandbox.takeBreaches()).toEqual([
    'payment: CP1 lost its hold while ORD700001 was open',
    'payment: CP1 lost its hold while ORD700001 was charged',
    'payment: CP1 was charged twice',
  ]);
});
