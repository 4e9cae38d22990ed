import type { PaymentInfo } from './payment';
import { HoldSpaceResultCode } from './statuses';

export interface Hold {
  resultCode: number;
  /** The gateway's order and its signature, where there is something to pay. */
  refNoForPay?: string;
  secureHash?: string;
}

const { NewBooking, Refund, ExtraPayment, NoPayment } = HoldSpaceResultCode;
const PAID: number[] = [NewBooking, ExtraPayment];
const FREE: number[] = [Refund, NoPayment];

/** Otherwise the booking is complete once its details are stored. */
export const isPaidFor = ({ resultCode }: Hold) => PAID.includes(resultCode);

const leadsOn = (hold: Hold) =>
  FREE.includes(hold.resultCode) || (isPaidFor(hold) && !!hold.refNoForPay && !!hold.secureHash);

/** The answer without a hold that leads nowhere, so that no driver fills in the details for it. */
export const withUsableHold = <AnyHold extends Hold>({ data }: { data?: AnyHold }) => ({
  data: data && leadsOn(data) ? data : undefined,
});

export const paymentInfoOf = ({ refNoForPay = '', secureHash = '' }: Hold, amount: number): PaymentInfo => ({
  amount,
  orderRef: refNoForPay,
  secureHash,
});
