import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { openAirlineReturnSchemeIfAny } from '@tarvo/core/domains/wallet/airlineReturn';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { AlertButton } from '@tarvo/platform/alerts/types';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { rememberFlow } from './flowNavigation';

type WaysOut = { onBackToAirlineApp(): void; onStayExplore(): void } | { onOk(): void };

/** Gives the gate in front of a flow, which answers true when the flow must not go on, or nobody waits for it any more. */
export function useDigitalWalletFeatureMaintenance() {
  const { t } = useSprintfTranslation();
  const [check] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.DIGITAL_WALLET);

  /** The phone leaves the alert open over what a link opens meanwhile, and the ways out would close that too. */
  function buttonsFor(ways: WaysOut, isStillThere: () => boolean): AlertButton[] {
    if ('onOk' in ways) return [{ text: t('generic_ok'), style: 'cancel', onPress: ways.onOk }];
    return [
      {
        text: t('digital_wallet_back_to_airline_button') || 'Back to airline app',
        style: 'cancel',
        onPress: () => (isStillThere() ? ways.onBackToAirlineApp() : void openAirlineReturnSchemeIfAny()),
      },
      {
        text: t('digital_wallet_continue_explore_button') || 'Continue on Tarvo',
        style: 'default',
        onPress: () => isStillThere() && ways.onStayExplore(),
      },
    ];
  }

  return async (ways: WaysOut) => {
    const { isStillThere, isAwaited } = rememberFlow();
    return (await check({ buttons: buttonsFor(ways, isStillThere), isStillThere })) || !isAwaited();
  };
}
