/*
 * Takes an airline's offer through three checks, in this order: accepted terms, the maintenance
 * gate and the offer's expiry. Only then does it open the wallet flow that saves the document.
 * Without accepted terms the offer goes to the confirmation screen, which calls start again after
 * the traveller accepts; an expired offer leads to the stored documents instead.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { openAirlineReturnSchemeIfAny } from '@tarvo/core/domains/wallet/airlineReturn';
import { getRealDate } from '@tarvo/core/http/serverClock';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { isIdvOfferExpired } from '@tarvo/wallet-core';
import { walletNotInstalledCallbackRegistry } from '@tarvo/wallet-ui';
import { hasAskedForPermissions, popToTop, replaceFocusedRoute, showHome } from './flowNavigation';
import { useDigitalWalletFeatureMaintenance } from './useDigitalWalletFeatureMaintenance';
import { useDigitalWalletLandingFlow } from './useDigitalWalletLandingFlow';
import { debug } from './walletDebug';

type Offer = RouteParams['DigitalWalletSaveTravelDocumentConfirmationScreen'];

interface SaveOptions {
  airline: Offer['airline'];
  didAcceptMostRecentMainTnc: boolean;
  isFeatureMaintenanceCheckingSkipped?: boolean;
}

/**
 * The second argument counts only when the first is false: cancel(false, true) ends on Home,
 * cancel(false, false) on the first-run terms.
 */
function cancel(isBackToAirlineApp: boolean, didAcceptMostRecentMainTnc: boolean) {
  debug('DigitalWalletSaveTravelDocumentFlow: cancel, isBackToAirlineApp=%s', isBackToAirlineApp);
  if (isBackToAirlineApp) {
    void openAirlineReturnSchemeIfAny();
    popToTop();
  } else if (didAcceptMostRecentMainTnc) {
    popToTop();
    showHome();
  } else {
    // The replacement acts on the focused route, so the pop has to come first; the other way round
    // it would drop the terms screen just put there.
    popToTop();
    replaceFocusedRoute('OnboardingStack', { screen: 'PersonaliseJourneyScreen' });
  }
}

const WAYS_OUT = {
  onBackToAirlineApp() {
    void openAirlineReturnSchemeIfAny();
    // The airline's address has been opened already, so cancel gets false, which keeps it from
    // opening a second time and leaves Home showing in this app.
    cancel(false, true);
  },
  onStayExplore: () => cancel(false, true),
};

function askForTerms(params: Offer) {
  const nested = { screen: 'DigitalWalletSaveTravelDocumentConfirmationScreen', params } as const;
  // Where an older offer is waiting for the terms, the new one takes its place.
  const isAsking = navigationRef.getCurrentRoute()?.name === nested.screen;
  // Replacing would take a waiting offer screen off the stack, and its beforeRemove listener can
  // hold that up with the exit question. Navigating does not remove it.
  if (isIOS() && !isAsking) replaceFocusedRoute('GeneralStack', nested);
  else navigationRef.navigate('GeneralStack', nested);
}

/** An airline offers a document that it has verified. */
export function useDigitalWalletSaveTravelDocumentFlow() {
  const isBlocked = useDigitalWalletFeatureMaintenance();
  const landing = useDigitalWalletLandingFlow();

  // A finished flow can go on to the stored documents, whereas onCancel below ends on Home
  // whatever has been asked.
  function done(isBackToAirlineApp: boolean) {
    debug('DigitalWalletSaveTravelDocumentFlow: done, isBackToAirlineApp=%s', isBackToAirlineApp);
    popToTop();
    if (isBackToAirlineApp) void openAirlineReturnSchemeIfAny();
    else if (hasAskedForPermissions()) void landing.start();
    else showHome();
  }

  async function start(idvOfferURL: string, options: SaveOptions) {
    debug('DigitalWalletSaveTravelDocumentFlow: start');
    if (!options.didAcceptMostRecentMainTnc) return askForTerms({ idvOfferURL, airline: options.airline });
    if (!options.isFeatureMaintenanceCheckingSkipped && (await isBlocked(WAYS_OUT))) return;
    // The phone's own clock may be wrong.
    if (isIdvOfferExpired(idvOfferURL, getRealDate()?.valueOf()).isExpired) return landing.start(true);

    const callbackId = walletNotInstalledCallbackRegistry.register({
      onBackToAirline: () => done(true),
      onStayExplore: () => done(false),
      onCancel: () => cancel(false, true),
      onError: (error) => debug('DigitalWalletSaveTravelDocumentFlow: error=%s', error),
    });
    navigationRef.navigate('WalletNotInstalledFlow', { idvOffer: idvOfferURL, callbackId });
  }

  return { start, cancel };
}
