/*
 * Takes the link with which an airline asks for a document past the terms and the maintenance gate
 * into one of two wallet flows, depending on whether the traveller has a document stored. The
 * route carries only the id of the registered callbacks, through which the wallet reports how the
 * flow ended. Success, a return to the airline and a confirmed cancel all go through leave, which
 * empties the stack first.
 */
import { openAirlineReturnSchemeIfAny } from '@tarvo/core/domains/wallet/airlineReturn';
import { showDigitalWalletExitFlowConfirmation } from '@tarvo/core/domains/wallet/exitConfirmation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { settings } from '@tarvo/settings';
import {
  walletWithoutTravelDocumentCallbackRegistry,
  walletWithTravelDocumentCallbackRegistry,
} from '@tarvo/wallet-ui';
import {
  clearExitFlag,
  hasAskedForPermissions,
  popToTop,
  replaceFocusedRoute,
  showHome,
} from './flowNavigation';
import { useDigitalWalletFeatureMaintenance } from './useDigitalWalletFeatureMaintenance';
import { useDigitalWalletLandingFlow } from './useDigitalWalletLandingFlow';
import { debug } from './walletDebug';

interface ImportOptions {
  /** Whether to open the airline's own address after sharing, or the link to open in its place. */
  followRedirectUri?: boolean | string | null;
  /**
   * Left out, it counts as not accepted, and the terms come first.
   */
  didAcceptMostRecentMainTnc?: boolean;
  isFeatureMaintenanceCheckingSkipped?: boolean;
  /**
   * Left out, it counts as having none.
   */
  hasTravelDocument?: boolean;
}

function leave(isBackToAirlineApp: boolean) {
  debug('DigitalWalletImportTravelDocumentFlow: leave, isBackToAirlineApp=%s', isBackToAirlineApp);
  // This changes the params of the focused route, so it must run before the pop, after which it
  // would reach the bottom route instead.
  clearExitFlag();
  popToTop();
  if (isBackToAirlineApp) void openAirlineReturnSchemeIfAny();
}

const WAYS_OUT = { onBackToAirlineApp: () => leave(true), onStayExplore: () => leave(false) };

/** An airline asks the traveller to share a document. */
export function useDigitalWalletImportTravelDocumentFlow() {
  const isBlocked = useDigitalWalletFeatureMaintenance();
  const landing = useDigitalWalletLandingFlow();

  const callbacks = {
    onSuccess() {
      debug('DigitalWalletImportTravelDocumentFlow: onSuccess');
      leave(false);
      // landing.start passes the maintenance gate again, this time with its own single button.
      if (hasAskedForPermissions()) void landing.start();
      else showHome();
    },
    onBackToAirline: () => leave(true),
    onError: (error: unknown) => debug('DigitalWalletImportTravelDocumentFlow: onError: error=%s', error),
  };

  // The default stands in for undefined only. A null gets through: the first flow swaps it for the
  // default airline scheme, the second passes it on. A false stays false in both.
  function open(url: string, { hasTravelDocument, followRedirectUri = true }: ImportOptions) {
    debug('DigitalWalletImportTravelDocumentFlow: open, hasTravelDocument=%s', hasTravelDocument);
    if (hasTravelDocument) {
      navigationRef.navigate('WalletWithTravelDocumentFlow', {
        url,
        followRedirectUri: followRedirectUri ?? settings.wallet.defaultAirlineScheme,
        exitWithConfirmation: true,
        callbackId: walletWithTravelDocumentCallbackRegistry.register({
          ...callbacks,
          // With a document, a confirmed cancel keeps the traveller in the app; without one,
          // below, it opens the airline's app.
          onCancel: () => showDigitalWalletExitFlowConfirmation(() => leave(false)),
        }),
      });
      return;
    }
    navigationRef.navigate('WalletWithoutTravelDocumentFlow', {
      url,
      followRedirectUri,
      callbackId: walletWithoutTravelDocumentCallbackRegistry.register({
        ...callbacks,
        onCancel: () => showDigitalWalletExitFlowConfirmation(() => leave(true)),
        onContinueCheckIn: () => leave(false),
      }),
    });
  }

  async function start(url: string, options: ImportOptions = {}) {
    debug('DigitalWalletImportTravelDocumentFlow: start');
    // A function, because asking the gate marks a new flow as the latest and may show an alert,
    // which must not happen before it is known whether the terms come first.
    const checkGate = async () => !options.isFeatureMaintenanceCheckingSkipped && isBlocked(WAYS_OUT);

    function onAccept() {
      void checkGate();
      // The terms screen first replaces itself with Home, over which the flow is to open.
      setTimeout(() => open(url, options));
      return false;
    }

    if (!options.didAcceptMostRecentMainTnc) {
      replaceFocusedRoute('OnboardingStack', { screen: 'PersonaliseJourneyScreen', params: { onAccept } });
      return;
    }
    if (!(await checkGate())) open(url, options);
  }

  return { start, cancel: leave };
}
