import { settings } from '@tarvo/settings';
import { parseUrl } from '../../links/parseUrl';

export interface PaymentInfo {
  amount: number;
  orderRef: string;
  /** The backend's signature of the order, passed on untouched. */
  secureHash: string;
}

const { gatewayScheme, gatewayHost, merchantId, currencyCode } = settings.payment;

/** As a web view spells an address, whose host may be set in capitals or with the usual port. */
export const PAYMENT_FORM_URL = new URL(`${gatewayScheme}://${gatewayHost}/b2c2/eng/payment/payForm.jsp`)
  .href;

/** The return addresses are never loaded: they only mark the end of a payment. */
const RETURN_PREFIX = `${PAYMENT_FORM_URL}/payment?`;

type PaymentResultStatus = 'success' | 'failed' | 'canceled';

const returnUrl = (status: PaymentResultStatus) => `${RETURN_PREFIX}status=${status}`;

export const generatePaymentParams = ({ amount, orderRef, secureHash }: PaymentInfo, lang: string) => ({
  merchantId,
  amount,
  orderRef,
  currCode: currencyCode,
  mpsMode: 'NIL',
  successUrl: returnUrl('success'),
  failUrl: returnUrl('failed'),
  cancelUrl: returnUrl('canceled'),
  payType: 'N',
  lang,
  payMethod: 'CC|UPOP',
  secureHash,
});

type PaymentParams = ReturnType<typeof generatePaymentParams>;

/** The gateway takes a whole amount, and values that are not percent-encoded. */
export const getPostPaymentParamString = (params: PaymentParams) =>
  Object.entries({ ...params, amount: Math.round(params.amount) })
    .map(([name, value]) => `${name}=${value}`)
    .join('&');

function decodePair(pair: string) {
  const [name = '', value = ''] = pair.split('=');
  try {
    return [decodeURIComponent(name), decodeURIComponent(value)] as const;
  } catch {
    return [name, value] as const;
  }
}

export function getQueryParams(url: string): Record<string, string> {
  const query = url.split('?')[1];
  return query ? Object.fromEntries(query.split('&').map(decodePair)) : {};
}

/** Nothing for any address but the gateway's return: a card issuer's page may carry a `status` of its own. */
export const paymentStatusOf = (url: string) =>
  (parseUrl(url)?.href.startsWith(RETURN_PREFIX) && getQueryParams(url).status) || undefined;
