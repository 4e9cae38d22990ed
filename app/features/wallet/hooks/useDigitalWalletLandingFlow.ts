/*
 * Puts the maintenance gate in front of the stored documents. During maintenance the alert has a
 * single button that only logs, so the traveller stays on the screen they came from.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useDigitalWalletFeatureMaintenance } from './useDigitalWalletFeatureMaintenance';
import { debug } from './walletDebug';

/** Opens the stored travel documents. */
export function useDigitalWalletLandingFlow() {
  const isBlocked = useDigitalWalletFeatureMaintenance();

  async function start(exitWithConfirmation?: boolean) {
    debug('DigitalWalletLandingFlow: start');
    if (await isBlocked({ onOk: () => debug('DigitalWalletLandingFlow: under maintenance') })) return;
    navigationRef.navigate('TravelDocumentsFlow', { exitWithConfirmation });
  }

  return { start };
}
