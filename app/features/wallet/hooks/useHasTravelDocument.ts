import { hasTravelDocument } from '@tarvo/wallet-core';
import { useCallback, useEffect, useState } from 'react';
import { startWallet } from '../startWallet';
import { debug } from './walletDebug';

async function askWallet() {
  // A link that launched the app asks before the wallet has started.
  await startWallet();
  return hasTravelDocument().catch((error: unknown) => {
    debug('useHasTravelDocument: refreshHasTravelDocumentResult: error=%s', error);
    return null;
  });
}

/** The result is null while it is unknown, and after a failure. The refresh keeps its identity. */
export function useHasTravelDocument() {
  const [hasTravelDocumentResult, setResult] = useState<{ hasTravelDocument: boolean } | null>(null);

  const refreshHasTravelDocumentResult = useCallback(async () => {
    const result = await askWallet();
    setResult(result);
    return result;
  }, []);

  useEffect(() => {
    void refreshHasTravelDocumentResult();
  }, [refreshHasTravelDocumentResult]);

  return { hasTravelDocumentResult, refreshHasTravelDocumentResult };
}
