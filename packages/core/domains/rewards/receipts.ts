import { parseUrl } from '../../links/parseUrl';

const ANSWERED_RESULTS = ['success', 'registered', 'cancelled', 'expired'] as const;

export type ReceiptScanResult = (typeof ANSWERED_RESULTS)[number] | 'failed' | 'invalid' | 'unanswered';

/** A receipt's code is an address that ends in its id. Any other code gives the empty text. */
export const getEarnNowIdFromBarcode = (text: string) => parseUrl(text)?.href.match(/\/([^/]*)$/)?.[1] ?? '';

export const receiptScanResultOf = (status?: string): ReceiptScanResult =>
  ANSWERED_RESULTS.find((result) => result === status) ?? 'failed';
