/*
 * Holds back navigation that would remove a wallet flow until the user confirms the exit. The
 * listener picks a rule by the route's name, cancels the removal if that rule says to ask, and
 * keeps the cancelled action in the dialog's callback for dispatch after confirmation.
 */
import type { NavigationAction } from '@react-navigation/native';
import { openAirlineReturnSchemeIfAny } from '@tarvo/core/domains/wallet/airlineReturn';
import {
  shouldAlwaysConfirmExit,
  shouldConfirmExit,
  showDigitalWalletExitFlowConfirmation,
} from '@tarvo/core/domains/wallet/exitConfirmation';
import type { Navigation } from '@tarvo/core/navigation/routes';
import type { DIGITAL_WALLET_FLOW_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';

interface Flow {
  navigation: Pick<Navigation, 'getState' | 'dispatch'>;
  route: { key: string; name: keyof typeof DIGITAL_WALLET_FLOW_SCREEN_NAMES };
}

/**
 * Compares names rather than keys, so another instance of the same flow on top counts too. An
 * index without a route gives false.
 */
function isTopRoute({ navigation, route }: Flow) {
  const { routes, index } = navigation.getState();
  return routes[index]?.name === route.name;
}

const wasAskedFor = ({ navigation, route }: Flow) => shouldConfirmExit(navigation, route.key);

const GUARDS: Record<Flow['route']['name'], { shouldAsk(flow: Flow): boolean; returnsToAirline?: true }> = {
  TravelDocumentsFlow: { shouldAsk: (flow) => wasAskedFor(flow) && isTopRoute(flow) },
  WalletWithTravelDocumentFlow: { shouldAsk: wasAskedFor, returnsToAirline: true },
  WalletWithoutTravelDocumentFlow: { shouldAsk: shouldAlwaysConfirmExit, returnsToAirline: true },
  WalletNotInstalledFlow: { shouldAsk: (flow) => shouldAlwaysConfirmExit() && isTopRoute(flow) },
};

/** The route listeners that ask before a wallet flow is left. */
export const walletFlowListeners = (flow: Flow) => ({
  beforeRemove(event: { preventDefault(): void; data: { action: NavigationAction } }) {
    const { shouldAsk, returnsToAirline } = GUARDS[flow.route.name];
    if (!shouldAsk(flow)) return;
    event.preventDefault();
    showDigitalWalletExitFlowConfirmation(() => {
      // This is the very action that was stopped, so a back press or a reset ends as it would have
      // without the dialog.
      flow.navigation.dispatch(event.data.action);
      if (returnsToAirline) void openAirlineReturnSchemeIfAny();
    });
  },
});
