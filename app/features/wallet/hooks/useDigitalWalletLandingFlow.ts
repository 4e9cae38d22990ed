import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useDigitalWalletFeatureMaintenance } from './useDigitalWalletFeatureMaintenance';
import { debug } from './walletDebug';

/** Opens the stored travel documents. */
export function useDigitalWalletLandingFlow() {
  const isBlocked = useDigitalWalletFeatureMaintenance();

  async function start(exitWithConfirmation?: boolean) {
    debug('DigitalWalletLandingFlow: start');
    const page = navigationRef.getCurrentRoute()?.key;
    if (await isBlocked({ onOk: () => debug('DigitalWalletLandingFlow: under maintenance') })) return;
    // A slow check must not pull back a traveller who has gone elsewhere meanwhile.
    if (navigationRef.getCurrentRoute()?.key === page)
      navigationRef.navigate('TravelDocumentsFlow', { exitWithConfirmation });
  }

  return { start };
}
