import { onWalletLocaleChange } from '@tarvo/core/language/walletLocale';
import { setLocale } from '@tarvo/wallet-ui';
import { useEffect, useState } from 'react';
import { startWallet } from '../../features/wallet/startWallet';

/** True once the wallet's start has ended, well or not. */
export function useWalletStartup() {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    void startWallet().then(() => setIsSettled(true));
    return onWalletLocaleChange(setLocale);
  }, []);

  return isSettled;
}
