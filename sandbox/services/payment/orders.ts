import { createHmac, randomBytes } from 'node:crypto';
import { logBreach } from '../../frame/requestLog';
import { defineState } from '../../frame/state';

/** What a service that sells something tells the gateway. */
interface OrderTerms {
  bookRefNo: string;
  /** A whole number: the payment form rounds it. */
  amount: number;
  /** False before the booking's details are stored, and once its hold has lapsed or been replaced. */
  isPayable(): boolean;
  /** Runs before the payer is sent back, unless the gateway is late. Without a payment reference nothing was paid. */
  onResult(paymentRefNo?: string): void;
}

export interface Order extends OrderTerms {
  orderRef: string;
  /** Open while its payment page is, and charged until the booking has heard of it, which may be never. */
  stage: 'placed' | 'open' | 'charged' | 'settled';
}

const SIGNING_KEY = randomBytes(32);

const orders = defineState(() => new Map<string, Order>());

/** What the services have not heard yet, and whether they are kept waiting for all of it. */
const reports = defineState(() => ({ areLate: false, waiting: [] as (() => void)[] }));

export const hashOf = ({ orderRef, amount }: Order) =>
  createHmac('sha256', SIGNING_KEY).update(`${orderRef}|${amount}`).digest('hex');

/** Gives the two fields of a hold's answer that the app passes on to the gateway. Neither when there is nothing to pay. */
export function openOrder(terms: OrderTerms): { refNoForPay?: string; secureHash?: string } {
  if (terms.amount <= 0) return {};
  const order: Order = { ...terms, orderRef: `ORD${700_001 + orders().size}`, stage: 'placed' };
  orders().set(order.orderRef, order);
  return { refNoForPay: order.orderRef, secureHash: hashOf(order) };
}

/** Nothing for an order that has had its outcome, so none is paid twice. */
export function payableOrder(orderRef = '') {
  const order = orders().get(orderRef);
  const isDue = order?.stage === 'placed' || order?.stage === 'open';
  return isDue && order.isPayable() ? order : undefined;
}

const ordersOf = (bookRefNo: string, ...stages: Order['stage'][]) =>
  [...orders().values()].filter((order) => order.bookRefNo === bookRefNo && stages.includes(order.stage));

/** Call before a hold goes or gives way to another: nobody may pay for a space that is no longer held. */
export function checkNobodyPays(bookRefNo: string) {
  for (const order of ordersOf(bookRefNo, 'open', 'charged').filter(({ isPayable }) => isPayable()))
    logBreach(`payment: ${bookRefNo} lost its hold while ${order.orderRef} was ${order.stage}`);
}

export function closeOrder(order: Order, outcome: 'paid' | 'unpaid' | 'unreported') {
  const isCharged = outcome !== 'unpaid';
  if (isCharged && ordersOf(order.bookRefNo, 'charged').length > 0)
    logBreach(`payment: ${order.bookRefNo} was charged twice`);
  order.stage = isCharged ? 'charged' : 'settled';

  function report() {
    order.stage = 'settled';
    if (isCharged) order.onResult(order.orderRef.replace('ORD', 'PAY'));
    // A late refusal must not let go of the hold that has taken the place of its own.
    else if (order.isPayable()) order.onResult();
  }
  if (outcome === 'unreported' || reports().areLate) reports().waiting.push(report);
  else report();
}

/** Keeps the services waiting from now on, or tells them everything that they have not heard. */
export function setLate(areLate: boolean) {
  reports().areLate = areLate;
  if (!areLate) for (const report of reports().waiting.splice(0)) report();
}
