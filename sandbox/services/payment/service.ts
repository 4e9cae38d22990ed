/*
 * Plays the card gateway: it takes the app's payment form, shows a card page, settles the order by
 * the card chosen and sends the payer back. A form must pass its checks before it is kept, and the
 * later steps need that kept form for their language and return addresses. The order's stage,
 * shared with the orders module, stops it from being paid again.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { settings } from '@tarvo/settings';
import { Hono } from 'hono';
import { envelope } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { SAMPLE_CARDS, sampleCardOf } from './cards';
import { closeOrder, hashOf, type Order, payableOrder, setLate } from './orders';
import { cardPage, issuerPage, leavingPage, refusalPage } from './pages';

const FORM_PATH = '/b2c2/eng/payment/payForm.jsp';
/**
 * Any other letter, or a missing form, falls back to English.
 */
const LANGUAGE_LETTERS: Partial<Record<string, LanguageCode>> = { C: 'zh-Hant', X: 'zh-Hans', J: 'ja' };
const NOT_PAYABLE = 'The order is unknown, has lapsed or is already settled.';

type Form = Partial<Record<string, string>>;

/** The form that opened each order's payment. */
const postedForms = defineState(() => new Map<string, Form>());

const languageOf = (form?: Form) => LANGUAGE_LETTERS[form?.lang ?? ''] ?? 'en';

function faultOf(form: Form, order: Order) {
  // Other schemes can have the same path, so http or https is asked for as well. A missing address
  // counts as wrong.
  const isReturnUrl = (url = '') =>
    URL.parse(url)?.pathname === `${FORM_PATH}/payment` && /^https?:/.test(url);
  // The first check that fails gives its key to the message, as in "The amount is wrong." Amounts
  // are compared as text, so 480.0 does not pass for 480.
  const checks = {
    merchant: form.merchantId === settings.payment.merchantId,
    currency: form.currCode === settings.payment.currencyCode,
    amount: form.amount === String(order.amount),
    signature: form.secureHash === hashOf(order),
    'return address': [form.successUrl, form.failUrl, form.cancelUrl].every(isReturnUrl),
  };
  return Object.entries(checks).find(([, isRight]) => !isRight)?.[0];
}

const gateway = new Hono()
  .post(FORM_PATH, async (context) => {
    const form: Form = Object.fromEntries(new URLSearchParams(await context.req.text()));
    const order = payableOrder(form.orderRef);
    if (!order) return context.html(refusalPage(NOT_PAYABLE, languageOf(form)), 400);
    const fault = faultOf(form, order);
    if (fault) return context.html(refusalPage(`The ${fault} is wrong.`, languageOf(form)), 400);

    postedForms().set(order.orderRef, form);
    // From here on, losing the hold is logged as a breach. The form may be posted again while the
    // order is open, and then replaces the one before.
    order.stage = 'open';
    return context.html(cardPage(order, languageOf(form)));
  })
  .post('/b2c2/orders/:orderRef', async (context) => {
    const { orderRef } = context.req.param();
    const [order, form] = [payableOrder(orderRef), postedForms().get(orderRef)];
    if (!order || !form) return context.html(refusalPage(NOT_PAYABLE, languageOf(form)), 400);

    const { choice, card: typed } = Object.fromEntries(new URLSearchParams(await context.req.text()));
    // Only paying looks at the card. Declining, cancelling and an unknown number all end up
    // unpaid.
    const card = choice === 'pay' ? sampleCardOf(typed) : undefined;
    const outcome = card?.outcome ?? 'unpaid';
    closeOrder(order, outcome);

    const unpaidUrl = choice === 'cancel' ? form.cancelUrl : form.failUrl;
    // Joined with an ampersand, so the address must already have a query. An unreported payment
    // returns by the success address too, since the card was charged.
    const returnUrl = `${outcome === 'unpaid' ? unpaidUrl : form.successUrl}&Ref=${orderRef}`;
    // False or undefined for a card without the check, so the payer then goes straight to the
    // return address.
    const issuerUrl = card && 'hasIssuerCheck' in card && `/issuer/${orderRef}?status=verified`;
    return context.html(leavingPage(issuerUrl || returnUrl, languageOf(form)));
  })
  .get('/issuer/:orderRef', (context) => {
    // Looks up the form, not the order, because the order is closed by the time the payer arrives
    // here.
    const form = postedForms().get(context.req.param('orderRef'));
    return form?.successUrl
      ? context.html(issuerPage(form.successUrl, languageOf(form)))
      : context.notFound();
  });

export default defineService({
  sites: { pay: gateway },
  controls: new Hono()
    .get('/forms', (context) => context.json([...postedForms().values()]))
    .post('/set', async ({ req }) => {
      // Anything but a literal true ends the delay and delivers the waiting reports.
      setLate((await req.json<{ isLate?: boolean }>()).isLate === true);
      return envelope(200);
    }),
  sampleTopic: 'Payment cards',
  samples: () => SAMPLE_CARDS.map(({ number, label }) => ({ label: `Card: ${label}`, value: number })),
});
