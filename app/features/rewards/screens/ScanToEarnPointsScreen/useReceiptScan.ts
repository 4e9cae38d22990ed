/*
 * Takes one receipt code at a time: the first code read pauses the scanner, its id is registered
 * and the result is shown. Scanning starts again only through resume.
 */
import {
  getEarnNowIdFromBarcode,
  type ReceiptScanResult,
  receiptScanResultOf,
} from '@tarvo/core/domains/rewards/receipts';
import { useProfileCreatePurchaseMutation } from '@tarvo/core/domains/rewards/redemptions';
import { refusalOf } from '@tarvo/core/http/failure';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import type { ScannedCode } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useRef, useState } from 'react';

export function useReceiptScan() {
  const [, { mutateAsync }] = useProfileCreatePurchaseMutation();
  const [isScanning, setIsScanning] = useState(true);
  const [result, setResult] = useState<ReceiptScanResult>('invalid');
  const [isResultShown, showResult, hideResult] = useCustomBottomSheetModal();
  // The camera reports further frames before it has been drawn as inactive.
  const isPaused = useRef(false);

  // Errors become results here. A rejection would end onScan early, with the scanner paused and no
  // sheet to resume it from.
  const register = (earnNowId: string) =>
    mutateAsync({ body: { earnNowId } }).then(
      ({ data }) => receiptScanResultOf(data?.status),
      (error): ReceiptScanResult => (refusalOf(error) ? 'invalid' : 'unanswered'),
    );

  async function onScan([code]: ScannedCode[]) {
    if (!code || isPaused.current) return;
    // The ref counts at once, whereas the state changes only with the next render.
    isPaused.current = true;
    setIsScanning(false);
    const earnNowId = getEarnNowIdFromBarcode(code.value);
    // A code without an id is not sent. The result is set before the sheet opens, so the previous
    // one is not shown.
    setResult(earnNowId ? await register(earnNowId) : 'invalid');
    showResult();
  }

  function resume() {
    hideResult();
    isPaused.current = false;
    setIsScanning(true);
  }

  return { isScanning, onScan, result, isResultShown, hideResult, resume };
}
