import type { NavigationState } from '@react-navigation/native';
import { alerts } from '@tarvo/platform/alerts';
import { translate } from '../../language/engine';
import { rememberPage } from '../../navigation/front';

let isSuspended = false;

/** For a flow that leaves by itself, and so must not be asked about it. */
export function withoutExitConfirmation(leave: () => void) {
  const wasSuspended = isSuspended;
  isSuspended = true;
  try {
    leave();
  } finally {
    isSuspended = wasSuspended;
  }
}

export const shouldAlwaysConfirmExit = () => !isSuspended;

export function shouldConfirmExit(
  navigation: { getState(): Pick<NavigationState, 'routes'> },
  routeKey: string,
) {
  const params = navigation.getState().routes.find(({ key }) => key === routeKey)?.params ?? {};
  return !isSuspended && 'exitWithConfirmation' in params && params.exitWithConfirmation === true;
}

/** The phone leaves an alert open over what a link opens meanwhile, and leaving the flow would close that too. */
export function showDigitalWalletExitFlowConfirmation(onConfirm: () => void) {
  const isStillThere = rememberPage();
  alerts.show({
    title: translate('digital_wallet_exit_flow_confirmation_title'),
    message: translate('digital_wallet_exit_flow_confirmation_message'),
    buttons: [
      { text: translate('generic_cancel'), style: 'cancel' },
      { text: translate('generic_confirm'), style: 'default', onPress: () => isStillThere() && onConfirm() },
    ],
  });
}
