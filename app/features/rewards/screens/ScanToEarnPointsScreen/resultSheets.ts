/*
 * Describes, as plain data, the sheet that belongs to each outcome of a receipt scan. Texts are
 * translation keys and buttons only name an action, so the screen that shows the sheet translates
 * the keys and supplies the behaviour.
 */
import type { ReceiptScanResult } from '@tarvo/core/domains/rewards/receipts';
import type { TranslationKey } from '@tarvo/i18n/keys';

export type ReceiptScanAction =
  'checkPointBalance' | 'scanMoreReceipts' | 'uploadReceipt' | 'conciergeLocation';

interface ResultSheet {
  title: TranslationKey;
  message?: TranslationKey;
  buttons: [label: TranslationKey, action: ReceiptScanAction][];
}

/**
 * Both reasons offer the same three ways on and differ only in their keys: 'failed' gives
 * receipt_register_failed_dialog_title. The narrow type of the reason lets the compiler check the
 * built keys.
 */
const unreadReceipt = (reason: 'failed' | 'invalid'): ResultSheet => ({
  title: `receipt_register_${reason}_dialog_title`,
  message: `receipt_register_${reason}_dialog_desc`,
  buttons: [
    [`receipt_register_${reason}_dialog_upload_receipt_btn`, 'uploadReceipt'],
    [`receipt_register_${reason}_dialog_concierge_location_btn`, 'conciergeLocation'],
    [`receipt_register_${reason}_dialog_cancel_btn`, 'scanMoreReceipts'],
  ],
});

/**
 * A new ReceiptScanResult needs a sheet here before this compiles. Two buttons may share an
 * action, as in success, where scanning more and returning both resume the scanner.
 */
export const RESULT_SHEETS: Record<ReceiptScanResult, ResultSheet> = {
  success: {
    title: 'receipt_success_dialog_title',
    buttons: [
      ['receipt_success_dialog_check_point_btn', 'checkPointBalance'],
      ['receipt_success_dialog_scan_more_btn', 'scanMoreReceipts'],
      ['receipt_success_dialog_return_btn', 'scanMoreReceipts'],
    ],
  },
  registered: {
    title: 'receipt_register_already_dialog_title',
    buttons: [
      ['receipt_register_already_dialog_check_point_btn', 'checkPointBalance'],
      ['receipt_register_already_dialog_scan_more_btn', 'scanMoreReceipts'],
    ],
  },
  cancelled: {
    title: 'receipt_register_cancelled_dialog_title',
    buttons: [['receipt_register_cancelled_dialog_ok_btn', 'scanMoreReceipts']],
  },
  expired: {
    title: 'receipt_register_expired_dialog_title',
    message: 'receipt_register_expired_dialog_desc',
    buttons: [['receipt_register_expired_dialog_ok_btn', 'scanMoreReceipts']],
  },
  failed: unreadReceipt('failed'),
  invalid: unreadReceipt('invalid'),
  unanswered: {
    title: 'generic_error_occurred_try_again',
    buttons: [['generic_try_again', 'scanMoreReceipts']],
  },
};
