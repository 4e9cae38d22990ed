import { createHmac, randomBytes } from 'node:crypto';
import { defineState } from '../../frame/state';

/** What a service that sells something tells the gateway. */
interface OrderTerms {
  /** A whole number: the payment form rounds it. */
  amount: number;
  /** False before the booking's details are stored, and once its hold has lapsed or been replaced. */
  isPayable(): boolean;
  /** Runs before the payer is sent back. The payment reference is absent when nothing was paid. */
  onResult(paymentRefNo?: string): void;
}

export interface Order extends OrderTerms {
  orderRef: string;
  isClosed: boolean;
}

const SIGNING_KEY = randomBytes(32);

const orders = defineState(() => new Map<string, Order>());

export const hashOf = ({ orderRef, amount }: Order) =>
  createHmac('sha256', SIGNING_KEY).update(`${orderRef}|${amount}`).digest('hex');

/** Gives the two fields of a hold's answer that the app passes on to the gateway. Neither when there is nothing to pay. */
export function openOrder(terms: OrderTerms): { refNoForPay?: string; secureHash?: string } {
  if (terms.amount <= 0) return {};
  const order = { ...terms, orderRef: `ORD${700_001 + orders().size}`, isClosed: false };
  orders().set(order.orderRef, order);
  return { refNoForPay: order.orderRef, secureHash: hashOf(order) };
}

/** Nothing for an order that has had its outcome, so none is paid twice. */
export function payableOrder(orderRef = '') {
  const order = orders().get(orderRef);
  return order && !order.isClosed && order.isPayable() ? order : undefined;
}

export function closeOrder(order: Order, outcome: 'paid' | 'unpaid' | 'unreported') {
  order.isClosed = true;
  if (outcome === 'paid') order.onResult(order.orderRef.replace('ORD', 'PAY'));
  if (outcome === 'unpaid') order.onResult();
}
